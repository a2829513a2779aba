/*
 * Without the native module, reading the consent rejects, while opening the window swallows the
 * error.
 */
import { consentManager } from './consentManager';

test('in a build without the kit the button for the cookie settings does nothing', async () => {
  await expect(consentManager.getConsentData()).rejects.toThrow('ConsentManager');
  expect(() => consentManager.openCM('shop.test')).not.toThrow();
});
