import Storage from 'expo-sqlite/kv-store';

import { keyValueStore } from './keyValueStore';

test('a slow write does not overtake what was written or removed after it', async () => {
  const setItem = Storage.setItem.bind(Storage);
  jest.spyOn(Storage, 'setItem').mockImplementationOnce(async (key, value) => {
    await new Promise(resolve => setTimeout(resolve, 20));
    await setItem(key, value);
  });
  keyValueStore.set('a', 'old');
  await keyValueStore.set('a', 'new');
  expect(await keyValueStore.getMany(['a', 'b'])).toEqual(['new', null]);
});
