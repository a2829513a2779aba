import Storage from 'expo-sqlite/kv-store';

import { createQueue } from '@/platform/createQueue';

import type { KeyValueStore } from './types';

// The database runs its calls side by side: without a queue an older value could be the last one written.
const inTurn = createQueue();

export const keyValueStore: KeyValueStore = {
  getMany: keys => inTurn(async () => (await Storage.multiGet([...keys])).map(([, value]) => value)),
  getAllKeys: () => inTurn(() => Storage.getAllKeys()),
  set: (key, value) => inTurn(() => Storage.setItem(key, value)),
  setMany: entries =>
    inTurn(async () => {
      for (const [key, value] of entries) await Storage.setItem(key, value);
    }),
  remove: key => inTurn(() => Storage.removeItem(key)),
  clear: () => inTurn(() => Storage.clear()),
};
