import { clear, createStore, del, getMany, keys, promisifyRequest, type UseStore } from 'idb-keyval';

import { useEnv } from '@/config/build';

import type { Entry, KeyValueStore } from './types';

let opened: UseStore | undefined;

/** An indexed database, because a stored catalogue overflows local storage. One browser stands for a phone of each market. */
function database(): UseStore {
  opened ??= createStore(`keyValueStore.${useEnv().API_SITE_ID}`, 'values');
  return opened;
}

const write = async (entries: readonly Entry[]) =>
  database()('readwrite', values => {
    for (const [key, value] of entries) values.put(value, key);
    // A page that closes drops what is not committed, and the last values are written as it closes.
    values.transaction.commit();
    return promisifyRequest(values.transaction);
  });

export const keyValueStore: KeyValueStore = {
  getMany: async names => (await getMany<string>([...names], database())).map(value => value ?? null),
  getAllKeys: async () => keys<string>(database()),
  set: (key, value) => write([[key, value]]),
  setMany: write,
  remove: async key => del(key, database()),
  clear: async () => clear(database()),
};
