/*
 * Addresses go to the system from here, and a refused or failed opening resolves to false instead
 * of rejecting.
 */
import { Linking } from 'react-native';

import { isScript } from './schemes';
import type { Links } from './types';

const succeeds = (opening: Promise<unknown>) =>
  opening.then(
    () => true,
    () => false,
  );

export const links: Links = {
  // A script is refused before the system hears of it.
  open: async address => !isScript(address) && succeeds(Linking.openURL(address)),
  openSettings: () => succeeds(Linking.openSettings()),
  startLink: () => Linking.getInitialURL(),
  listen(listener) {
    const subscription = Linking.addEventListener('url', ({ url }) => listener(url));
    return () => subscription.remove();
  },
};
