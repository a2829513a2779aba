/*
 * Checks when `useLoad` loads, what it keeps on screen and whether a failure reaches the user,
 * which is read from the overlay in a test store. The listeners for the app and the connection are
 * captured, so a test can bring either back by hand, while `renewedInPlace.tell()` stands for a
 * renewed session. `open` draws the hook inside a screen with real focus changes, and loads
 * resolve undefined to fail. Telling happens asynchronously after the load, so time has to pass
 * before the overlay is checked.
 */
import { act, renderHook } from '@testing-library/react-native';
import { AppState, type AppStateStatus } from 'react-native';

import { getApiResponseRef, startSessionCheck } from '@/api/clients/sessionCheck';
import { network } from '@/platform/network';
import { renewedInPlace } from '@/state/calls/renewedInPlace';
import { createTestStore } from '@/testing/createTestStore';
import { inScreen } from '@/testing/inScreen';

import { useLoad } from './useLoad';
import { useTellOfFailure } from './useTellOfFailure';

const pass = (milliseconds: number) => act(() => jest.advanceTimersByTimeAsync(milliseconds));

let changeAppState: (state: AppStateStatus) => void;
let changeConnection: (isConnected: boolean) => void;

beforeEach(() => {
  jest.useFakeTimers();
  // Each new subscription replaces the captured listener, so the tests always reach the latest
  // one.
  jest.spyOn(AppState, 'addEventListener').mockImplementation((_, listener) => {
    changeAppState = listener;
    return { remove: () => {} };
  });
  jest.spyOn(network, 'listen').mockImplementation(listener => {
    changeConnection = listener;
    return () => {};
  });
});

type Load = () => Promise<string | undefined>;

function open(firstLoad: Load, options?: Parameters<typeof useLoad>[1]) {
  const store = createTestStore();
  const { wrapper, navigation } = inScreen(store);
  // The load comes in through the props and so stays the same function from one drawing to the
  // next. One built inside this callback would be new each time, and `useLoad` takes a new
  // function for something else to load.
  const { result, rerender } = renderHook(({ load }: { load: Load }) => useLoad(load, options), {
    wrapper,
    initialProps: { load: firstLoad },
  });
  // A function, since the overlay changes after `open` has returned.
  return { result, rerender, navigation, isErrorShown: () => store.getState().overlay.showOverlay };
}

test.each([
  ['the connection', () => changeConnection(true)],
  ['the session', () => renewedInPlace.tell()],
  [
    'the app',
    () => {
      changeAppState('background');
      changeAppState('active');
    },
  ],
])('what failed is asked for again when %s comes back, and its next failure is not told again', async (_, comeBack) => {
  const load = jest.fn(async (): Promise<string | undefined> => undefined);
  const { result, isErrorShown } = open(load);
  await pass(1000);
  expect(result.current).toMatchObject({ isLoading: false, loadState: { tryAgain: expect.any(Function) } });
  expect(isErrorShown()).toBe(true);
  await pass(5000);

  // A return calls the handler directly and drops its result, while a visit passes it on to be
  // told. So the second failure changes `loadState` but shows nothing.
  await act(async () => comeBack());
  await pass(1000);
  expect(load).toHaveBeenCalledTimes(2);
  expect(isErrorShown()).toBe(false);

  load.mockResolvedValue('list');
  await act(async () => comeBack());
  expect(result.current).toMatchObject({ data: 'list', loadState: 'loaded' });
  // The same load now stands as loaded, so this return asks for nothing: the three calls are the
  // visit and the two returns before it.
  await act(async () => comeBack());
  expect(load).toHaveBeenCalledTimes(3);
});

test('a late answer of another load is dropped, and a failed reload leaves what was shown', async () => {
  // Replaced by the promise's own `resolve` once the load runs, so that the test decides when the
  // answer comes.
  let answerFirst = (_: string | undefined) => {};
  const first = () => new Promise<string | undefined>(resolve => (answerFirst = resolve));
  const second = jest.fn(async (): Promise<string | undefined> => 'second');
  const { result, rerender } = open(first);
  rerender({ load: second });
  await pass(0);
  // The second load has replaced the first as the latest, so this answer no longer matches what
  // was begun and changes no state.
  await act(async () => answerFirst('first'));
  expect(result.current.data).toBe('second');

  // A failed run takes over the data of the last one as long as the load is the same function, so
  // 'second' stays beside the failed state.
  second.mockResolvedValue(undefined);
  await act(async () => result.current.reload());
  expect(result.current).toMatchObject({
    data: 'second',
    isLoading: false,
    loadState: { tryAgain: expect.any(Function) },
  });
});

test('a failure is not told to someone who has left the screen', async () => {
  let fail = (_: undefined) => {};
  const { navigation, isErrorShown } = open(() => new Promise<undefined>(resolve => (fail = resolve)));
  // The load is still open when the focus goes. Its failure is noted, but the focus is checked
  // only when it is to be told.
  await act(async () => navigation.navigate('bottomTab'));
  await act(async () => fail(undefined));
  await pass(1000);
  expect(isErrorShown()).toBe(false);
});

test.each([
  ['leaves the user there', () => {}, true],
  ['lets the screen ask again', () => renewedInPlace.tell(), false],
  ['opens another screen', navigation => navigation.navigate('bottomTab'), false],
  ['opens the same screen anew', navigation => navigation.reset({ index: 0, routes: [{ name: 'Screen' }] }), false],
] satisfies [string, (navigation: ReturnType<typeof inScreen>['navigation']) => unknown, boolean][])(
  'a failure for which the session is renewed, which %s, is told then: %s',
  async (_, goOn, isTold) => {
    let renewed = () => {};
    const renewal = new Promise<void>(resolve => (renewed = resolve));
    getApiResponseRef.authenticationCheck(() => renewal);
    const load = jest.fn(async (): Promise<string | undefined> => 'list');
    // Only the first call fails, and it starts the session check before it does. The message then
    // waits for `renewal`, which is why no error shows at first. Later calls resolve 'list', so no
    // second failure can blur the result.
    load.mockImplementationOnce(async () => {
      startSessionCheck({ status: 401, data: {}, headers: {}, request: { url: '', method: 'GET' } }, 'old');
      return undefined;
    });
    const { navigation, isErrorShown } = open(load);
    await pass(1000);
    expect(isErrorShown()).toBe(false);
    await act(async () => {
      // Before `renewed()`: the hook stops listening for `renewedInPlace` once the wait is over,
      // and a later signal would not hold the message back.
      goOn(navigation);
      renewed();
    });
    await pass(1000);
    expect(isErrorShown()).toBe(isTold);
  },
);

test.each([
  [{}, 1],
  [{ atEveryVisit: true }, 2],
])('with %j two visits load %i times', async (options, times) => {
  const load = jest.fn(async () => 'list');
  const { navigation } = open(load, options);
  await act(async () => navigation.navigate('bottomTab'));
  // Both rows gain the focus twice. Without `atEveryVisit` a load that succeeded is left alone at
  // the second.
  await act(async () => navigation.goBack());
  expect(load).toHaveBeenCalledTimes(times);
});

test('a quiet load fails without a word', async () => {
  // `isQuiet` turns the failed run's result into true, which silences the message but leaves the
  // state failed, with its way to try again.
  const { result, isErrorShown } = open(async () => undefined, { isQuiet: true });
  await pass(1000);
  expect(result.current.loadState).toEqual({ tryAgain: expect.any(Function) });
  expect(isErrorShown()).toBe(false);
});

test.each([
  [{}, false],
  [{ isNews: true }, true],
])('a failure with %j is told who reads something over its screen: %s', async (options, isTold) => {
  const store = createTestStore();
  const { wrapper, navigation } = inScreen(store);
  const { result } = renderHook(() => useTellOfFailure(options), { wrapper });
  // The hook is used directly here. Without `isNews` it asks for the focus, which is gone; with
  // it, it is enough that the page itself still exists.
  await act(async () => navigation.navigate('bottomTab'));
  act(() => void result.current());
  await pass(1000);
  expect(store.getState().overlay.showOverlay).toBe(isTold);
});
