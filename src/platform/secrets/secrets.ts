import { AFTER_FIRST_UNLOCK, deleteItemAsync, getItemAsync, setItemAsync } from 'expo-secure-store';

import { foundBy } from './foundBy';
import { type Secrets, secretNames } from './types';

// An iPhone that is locked again while the app still works would refuse it the rest.
const options = { keychainAccessible: AFTER_FIRST_UNLOCK };

export const secrets: Secrets = {
  read: name => foundBy(() => getItemAsync(name)),
  write: (name, value) => setItemAsync(name, value, options),
  remove: name => deleteItemAsync(name),
  clear: async () => {
    await Promise.all(secretNames.map(name => deleteItemAsync(name)));
  },
};
