/*
 * Checks the two steps of the start: `loadDevice`, which reads the stored state and gives the
 * store, and `prepareProcess`, which starts monitoring. The tests change process-wide values such
 * as `AppState.currentState`, so these have to be put back.
 */
import Storage from 'expo-sqlite/kv-store';
import { AppState } from 'react-native';

import { firstScreen } from '@/hooks/navigation/firstScreen';
import { monitoring } from '@/platform/monitoring';
import { setMarket } from '@/testing/setMarket';

import { loadDevice, prepareProcess } from './start';

test('an iPhone that starts the app with nobody there reads nothing before the user opens it', async () => {
  globalThis.actsAsIPhone = true;
  AppState.currentState = 'background';
  const read = jest.spyOn(Storage, 'multiGet');
  const loaded = jest.fn();
  const loading = loadDevice().then(loaded);
  // One turn of the event loop gives a read that starts too early the chance to show itself.
  await new Promise(resolve => setTimeout(resolve));
  expect(read).not.toHaveBeenCalled();
  // Nothing sends app state changes here, so the test calls the registered listeners itself.
  for (const [, listener] of jest.mocked(AppState.addEventListener).mock.calls) listener('active');
  await loading;
  expect(read).toHaveBeenCalled();
  AppState.currentState = 'active';
  globalThis.actsAsIPhone = false;
});

test('an app that is opened again in the same process has its state, and its first screen still before it', async () => {
  jest.useFakeTimers();
  const store = await loadDevice();
  const left = jest.fn();
  // Registered before the second load, which must drop it: only the listener added afterwards may
  // run.
  firstScreen.whenOpen(left);
  expect(await loadDevice()).toBe(store);
  const now = jest.fn();
  firstScreen.whenOpen(now);
  firstScreen.open();
  expect(left).not.toHaveBeenCalled();
  expect(now).toHaveBeenCalledTimes(1);

  await loadDevice();
  expect(firstScreen.isOpen()).toBe(false);
});

test.each([
  { ENVIRONMENT: '', APPD_KEY: '', starts: 0 },
  { ENVIRONMENT: 'development', APPD_KEY: 'key', starts: 0 },
  { ENVIRONMENT: 'production', APPD_KEY: 'key', starts: 1 },
])('a failing monitoring agent does not end the start: %j', ({ starts, ...settings }) => {
  setMarket('Poland', settings);
  const start = jest.spyOn(monitoring, 'start').mockImplementation(() => {
    throw new Error('no agent');
  });
  const shown = jest.spyOn(console, 'error').mockReturnValue();
  prepareProcess();
  // Each start that throws must be reported on the console exactly once, and not reach the caller.
  expect([start.mock.calls.length, shown.mock.calls.length]).toEqual([starts, starts]);
  start.mockRestore();
  shown.mockRestore();
});
