import { DeepLinkScheme } from '@/config/constants/screens';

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

/** Links of ours come back to us, as the system would hand them over. */
const ours = `${DeepLinkScheme.Consumer}:`;
const listeners = new Set<(address: string) => void>();

function arrive(address: string) {
  for (const listener of listeners) listener(address);
}

// The page around this one stands for the system.
window.addEventListener('message', ({ origin, data }) => {
  if (origin === window.location.origin && data?.type === 'link' && typeof data.url === 'string') arrive(data.url);
});

const schemeOf = (address: string) => (URL.canParse(address) ? new URL(address).protocol : '');

export const links: Links = {
  async open(address) {
    const scheme = schemeOf(address);
    if (scheme === ours) {
      arrive(address);
      return true;
    }
    if (!known.has(scheme)) return false;
    opened.push(address);
    if (pages.includes(scheme)) window.open(address, '_blank', 'noopener');
    return true;
  },
  async openSettings() {
    opened.push('app-settings:');
    return true;
  },
  startLink: async () => new URLSearchParams(window.location.search).get('link'),
  listen(listener) {
    listeners.add(listener);
    return () => listeners.delete(listener);
  },
};
