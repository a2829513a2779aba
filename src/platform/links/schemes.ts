import { DeepLinkScheme } from '@/config/constants/screens';

/** In lower case, '' without one. As browsers read it: blanks and control characters hide nothing. */
export const schemeOf = (address: string): string =>
  /^([a-z][a-z\d+.-]*):/.exec(address.replace(/[^!-~]/g, '').toLowerCase())?.[1] ?? '';

const scripts = new Set(['javascript', 'vbscript', 'data', 'blob']);

/** Such an address runs something or carries a page of its own, so it is never opened. */
export const isScript = (address: string): boolean => scripts.has(schemeOf(address));

const chatApps = ['whatsapp', 'line', 'tg', 'viber'];
const ofMarkup = new Set(['http', 'https', 'tel', 'mailto', ...chatApps, DeepLinkScheme.Consumer]);

/** Whether a link in markup from outside may lead there. */
export const mayOpenFromMarkup = (address: string): boolean => ofMarkup.has(schemeOf(address));
