import type { ConsentManager } from './types';

interface ConsentDesk {
  /** The domains that the window was opened for since the start. */
  opened: string[];
  consent: Readonly<Record<string, unknown>> | null;
}

declare global {
  /** Stands for the consent manager and a user who agrees to everything; may be changed at any time. */
  var consentDesk: ConsentDesk | undefined;
}

const desk: ConsentDesk = { opened: [], consent: null };
globalThis.consentDesk = desk;

const listeners = new Set<() => void>();

export const consentManager: ConsentManager = {
  getConsentData: async () => desk.consent,
  openCM(domain) {
    desk.opened.push(domain);
    setTimeout(() => {
      desk.consent = { required: true, functional: true, advertising: true };
      for (const listener of listeners) listener();
    });
  },
  listen(listener) {
    listeners.add(listener);
    return () => listeners.delete(listener);
  },
};
