import { requireNativeModule } from 'expo';

import type { ConsentManager } from './types';

/** The vendor's kit comes with a licence: in a build without it there is no such module. */
interface Kit extends Omit<ConsentManager, 'listen'> {
  addListener(event: 'onConsentChanged', listener: () => void): { remove(): void };
}

const kit = () => requireNativeModule<Kit>('ConsentManager');

export const consentManager: ConsentManager = {
  getConsentData: async () => kit().getConsentData(),
  openCM(domain) {
    try {
      kit().openCM(domain);
    } catch {
      // The press of a button must not end the app.
    }
  },
  listen(listener) {
    const subscription = kit().addListener('onConsentChanged', listener);
    return () => subscription.remove();
  },
};
