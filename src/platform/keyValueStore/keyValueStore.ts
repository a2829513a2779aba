import Storage from 'expo-sqlite/kv-store';

import { createQueue } from '@/platform/createQueue';

import type { KeyValueStore } from './types';

// The database runs its calls side by side: without a queue an older value could be the last one written.
const inTurn = createQueue();

export const keyValueStore: KeyValueStore = {
  getMany: keys => inTurn(async () => (await Storage.multiGet([...keys])).map(([, value]) => value)),
  getAllKeys: () => inTurn(() => Storage.getAllKeys()),
  set: (key, value) => inTurn(() => Storage.setItem(key, value)),
  // On a nearly full phone a long text finds no room, and a shorter one after it does.
  setMany: entries =>
    inTurn(async () => {
      const failures: unknown[] = [];
      for (const [key, value] of entries) await Storage.setItem(key, value).catch(failure => failures.push(failure));
      if (failures.length > 0) throw failures[0];
    }),
  remove: key => inTurn(() => Storage.removeItem(key)),
  clear: () => inTurn(() => Storage.clear()),
};
