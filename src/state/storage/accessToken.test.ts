/**
 * Plays several runs of the app one after another: each `restart` loads the owner module afresh,
 * so its token, flag and listeners start over, and only what was stored on the device can reach
 * the next run, through `load`.
 */
type Module = typeof import('./accessToken');

/** The token's owner in the next run, on the same device. */
function restart() {
  jest.resetModules();
  return jest.requireActual<Module>('./accessToken').accessToken;
}

test('the token outlives a restart until it is removed', async () => {
  const first = restart();
  await first.set('one');
  expect(first.get()).toBe('one');

  const second = restart();
  expect(second.get()).toBeNull();
  await second.load();
  expect(second.get()).toBe('one');
  await second.remove();

  const third = restart();
  await third.load();
  expect(third.get()).toBeNull();
});

test('a sign-in or sign-out while the stored token loads wins', async () => {
  const first = restart();
  await first.set('old');

  const second = restart();
  const heard = jest.fn();
  second.subscribe(heard);
  const loading = second.load();
  // Not awaited: `set` marks the run as decided before its first await, so `load`, still waiting
  // for its read, finds that and leaves `new` alone.
  second.set('new');
  await loading;
  expect(second.get()).toBe('new');

  const third = restart();
  const loadingAgain = third.load();
  third.remove();
  await loadingAgain;
  expect(third.get()).toBeNull();
  expect(heard).toHaveBeenCalledTimes(1);
});

test('a token that can not be read now is there for the next look', async () => {
  await restart().set('one');
  const next = restart();
  // Required after the restart, so that the spy sits on the instance that belongs to `next`;
  // `resetModules` has dropped the earlier ones.
  const device: typeof import('expo-secure-store') = require('expo-secure-store');
  jest.spyOn(device, 'getItemAsync').mockRejectedValueOnce(new Error('User interaction is not allowed.'));
  expect([await next.load(), next.get()]).toEqual(['unreadable', null]);
  expect([await next.load(), next.get()]).toEqual(['found', 'one']);
});
