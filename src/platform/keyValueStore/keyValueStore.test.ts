/*
 * These tests make single writes slow or failing, and then check through `getMany` that the queue
 * keeps the order and goes on after a failure.
 */
import Storage from 'expo-sqlite/kv-store';

import { keyValueStore } from './keyValueStore';

test('a slow write does not overtake what was written or removed after it', async () => {
  // Taken before the spy replaces it, or the delayed write would call the spy.
  const setItem = Storage.setItem.bind(Storage);
  jest.spyOn(Storage, 'setItem').mockImplementationOnce(async (key, value) => {
    await new Promise(resolve => setTimeout(resolve, 20));
    await setItem(key, value);
  });
  keyValueStore.set('a', 'old');
  await keyValueStore.set('a', 'new');
  // The read waits in the same queue, so it sees both writes done.
  expect(await keyValueStore.getMany(['a', 'b'])).toEqual(['new', null]);
});

test('what can not be written leaves the rest its turn', async () => {
  jest.spyOn(Storage, 'setItem').mockRejectedValueOnce(new Error('database or disk is full'));
  const entries = [
    ['texts', 'long'],
    ['basket', 'empty'],
  ] as const;
  await expect(keyValueStore.setMany(entries)).rejects.toThrow('full');
  expect(await keyValueStore.getMany(['texts', 'basket'])).toEqual([null, 'empty']);
});
