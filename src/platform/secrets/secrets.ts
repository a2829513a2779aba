import { deleteItemAsync, getItemAsync, setItemAsync } from 'expo-secure-store';

import { type Secrets, secretNames } from './types';

export const secrets: Secrets = {
  read: name => getItemAsync(name),
  write: (name, value) => setItemAsync(name, value),
  remove: name => deleteItemAsync(name),
  clear: async () => {
    await Promise.all(secretNames.map(name => deleteItemAsync(name)));
  },
};
