/*
 * Connection reports are played to a fresh copy of the network module, and the tests check which
 * of them reach its listeners. `start` hands out the means for it: `report` speaks as the system
 * would, and `device` holds what a direct look finds.
 */
import type { NetworkState } from 'expo-network';

type Listener = (state: NetworkState) => void;

/** The module anew, as at a start of the app. */
function start(isConnected = true) {
  // The last known state and the subscription live in the module itself, so without this they
  // would carry over from test to test.
  jest.resetModules();
  const subscriptions: Listener[] = [];
  const device = { isConnected };
  // Unlike `jest.mock`, this is not hoisted, so it can use the variables above. It has to come
  // before the `require` below.
  jest.doMock('expo-network', () => ({
    getNetworkStateAsync: async () => ({ ...device }),
    addNetworkStateListener: (listener: Listener) => subscriptions.push(listener),
  }));
  const { network }: typeof import('./network') = require('./network');
  const report = (connected: boolean) => {
    for (const listener of subscriptions) listener({ isConnected: connected });
  };
  return { network, device, subscriptions, report };
}

/**
 * Lets the look that the first `listen` starts come to its end, so that its result is in before
 * the reports.
 */
const settle = () => new Promise(setImmediate);

// The module starts out as connected, so a first `true` is no change. In the last case the look
// itself reports the `false`, and of the two `true` that follow only one is heard.
test.each([
  { case: 'the first report, and changes of signal', reports: [true, true, true], heard: [] },
  { case: 'a loss and the return', reports: [true, false, false, true, true], heard: [false, true] },
  { case: 'a start without a connection', isConnected: false, reports: [true, true], heard: [false, true] },
])('$case: $heard', async ({ isConnected, reports, heard }) => {
  const { network, report } = start(isConnected);
  const listener = jest.fn();
  network.listen(listener);
  await settle();
  reports.forEach(report);
  expect(listener.mock.calls.flat()).toEqual(heard);
});

test('whoever comes and goes shares one subscription, and hears nothing old', async () => {
  const { network, subscriptions, report } = start();
  const first = jest.fn();
  // Listens and leaves at once, but the subscription stays for those who come later.
  network.listen(first)();
  // Nobody listens now, yet the module remembers the loss, which is why the `true` below counts as
  // a change.
  report(false);
  const second = jest.fn();
  network.listen(second);
  await settle();
  report(true);
  expect(subscriptions).toHaveLength(1);
  expect(first).not.toHaveBeenCalled();
  expect(second.mock.calls).toEqual([[true]]);
});

test('a look that finds no connection makes the next report its return; one that finds one does not', async () => {
  const { network, device, report } = start();
  const listener = jest.fn();
  network.listen(listener);
  await settle();
  device.isConnected = false;
  expect(await network.isConnected()).toBe(false);
  device.isConnected = true;
  expect(await network.isConnected()).toBe(true);
  // The second look found a connection and told nobody: only the system's report announces the
  // return.
  expect(listener.mock.calls).toEqual([[false]]);
  report(true);
  expect(listener.mock.calls).toEqual([[false], [true]]);
});
