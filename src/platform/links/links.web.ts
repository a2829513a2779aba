import type { Links } from './types';

declare global {
  /** All that the system was asked to open since the start. */
  var openedAddresses: string[] | undefined;
}

const opened: string[] = [];
globalThis.openedAddresses = opened;

const pages = ['http:', 'https:'];
/** The rest would run as a script here, or belongs to an app that this "phone" does not have. */
const known = new Set([...pages, 'mailto:', 'tel:']);

const schemeOf = (address: string) => (URL.canParse(address) ? new URL(address).protocol : '');

export const links: Links = {
  canOpen: async address => known.has(schemeOf(address)),
  async open(address) {
    const scheme = schemeOf(address);
    if (!known.has(scheme)) return false;
    opened.push(address);
    if (pages.includes(scheme)) window.open(address, '_blank', 'noopener');
    return true;
  },
  async openSettings() {
    opened.push('app-settings:');
    return true;
  },
};
