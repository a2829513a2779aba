/*
 * Runs the storage service against the device's key-value store and checks what later reads find.
 * A restart is played by loading the module anew, so that its memory starts empty while the device
 * keeps its values. Reads come from memory alone, so what an earlier run wrote shows only after
 * `cloneToCache`. The remaining cases cover failing writes, values that can't become JSON, and the
 * division between plain and secret storage.
 */
import Storage from 'expo-sqlite/kv-store';

import { accessToken } from './accessToken';
import { StorageService } from './StorageService';

type Module = typeof import('./StorageService');

/** The service of the next run, on the same device. */
function restart() {
  // Without this the registry would hand back the loaded module, with its filled copy and its set
  // of changed keys.
  jest.resetModules();
  return jest.requireActual<Module>('./StorageService').StorageService;
}

// Empties the device only: the `StorageService` imported above keeps its copy in memory from test
// to test.
beforeEach(() => Storage.clear());

test('values outlive a restart with their types, once the copy in memory is filled', async () => {
  const first = restart();
  await first.setLocalItem('firstTimeInstall', 'true');
  await first.setLocalItem('storeSelector', true);
  await first.setLocalItem('lockTime501', 2);
  await first.setLocalItem('lockTime501', null); // nothing to write: the old value stays
  await first.setLocalItem('RecentSearch', ['cola']);
  await first.removeLocalItem('RecentSearch');
  await Storage.setItem('persist:root:user', '{}');
  // The fill copies this text as it is; only the read fails to parse it and gives null.
  await Storage.setItem('description', 'not JSON');

  const second = restart();
  expect(second.getLocalItem('storeSelector')).toBeNull();
  await second.cloneToCache();
  expect(second.getLocalItem('firstTimeInstall')).toBe('true');
  expect(second.getLocalItem('storeSelector')).toBe(true);
  expect(second.getLocalItem('lockTime501')).toBe(2);
  for (const key of ['RecentSearch', 'description'] as const) expect(second.getLocalItem(key)).toBeNull();
});

test('what this run writes or removes wins over what the fill finds on the device', async () => {
  const first = restart();
  await first.setLocalItem('rememberMe.mobile', 'old');
  await first.setLocalItem('rememberMe.email', 'old');

  const second = restart();
  // Removed before the fill starts: the key counts as changed and has no text, so the fill drops
  // the 'old' it reads.
  second.removeLocalItem('rememberMe.email');
  // Not awaited, so that the next two writes reach memory while the device is still being read.
  const filling = second.cloneToCache();
  second.setLocalItem('rememberMe.mobile', 'new');
  second.setLocalItem('storeSelector', true);
  await filling;
  expect(second.getLocalItem('rememberMe.mobile')).toBe('new');
  expect(second.getLocalItem('rememberMe.email')).toBeNull();
  expect(second.getLocalItem('storeSelector')).toBe(true);
});

test('a device that fails is noticed by nobody', async () => {
  jest.spyOn(Storage, 'setItem').mockRejectedValueOnce(new Error('disk full'));
  await StorageService.setLocalItem('storeSelector', true);
  expect(StorageService.getLocalItem('storeSelector')).toBe(true);
  expect(await Storage.getAllKeys()).toEqual([]);
});

test('no secret is in plain storage, and clearing takes them all', async () => {
  await StorageService.setLocalItem('rememberMe.mobile', '501');
  await StorageService.setEncryptedItem('rememberMe.password', 'pass-word');
  await accessToken.set('to-ken');
  // @ts-expect-error the plain store takes no token
  const slip = () => StorageService.setLocalItem('accessToken', 'to-ken');
  expect(slip).toBeDefined();

  // The quotes belong to the stored text: '501' is kept as JSON.
  expect(await Storage.multiGet(await Storage.getAllKeys())).toEqual([['rememberMe.mobile', '"501"']]);
  expect((await StorageService.getEncryptedItem('rememberMe.password')).value).toBe('pass-word');

  await StorageService.clearEncryptedStorage();
  expect(await StorageService.getEncryptedItem('rememberMe.password')).toEqual({ kind: 'absent' });
  expect(accessToken.get()).toBeNull();
});

test("a value that can't become JSON leaves the old one, and nothing throws", async () => {
  const fail = () => {
    throw new Error('Circular');
  };
  // `JSON.stringify` calls `toJSON`, so the error arises inside the service, before memory or
  // device is touched.
  const unwritable = <Value extends object>(value: Value) => Object.assign(value, { toJSON: fail });
  const storage = restart();
  await storage.setLocalItem('RecentSearch', ['cola']);
  await storage.setLocalItem('RecentSearch', unwritable(['crisps']));
  await storage.setEncryptedItem('rememberMe.password', unwritable(Object('secret')));
  expect(storage.getLocalItem('RecentSearch')).toEqual(['cola']);
});
