/*
 * Checks which toasts CreditBlock raises and withdraws as the current store changes, the session
 * ends or its screen is hidden. The real toast queue runs on fake timers, while the host's show
 * and hide are replaced, so their recorded calls tell what would be on screen. Stores are changed
 * through useStoreChange, drawn apart from the component but under the same providers and state.
 */
import { act, render, renderHook } from '@testing-library/react-native';
import { Suspense, use } from 'react';
import Host from 'react-native-toast-message';

import { growthBookFeatureFlags } from '@/config/flags/experiments';
import { useStoreChange } from '@/features/stores/hooks/useStoreChange';
import { testStore } from '@/features/stores/testStores';
import { slideTime, visibilityTime } from '@/hooks/toasts/toasts';
import { answerCalls } from '@/testing/answerCalls';
import { appProviders } from '@/testing/appProviders';
import { createTestStore } from '@/testing/createTestStore';
import { setMarket } from '@/testing/setMarket';

import { CreditBlock } from './CreditBlock';

// Only send is replaced; the other exports of the module stay real.
jest.mock('@/api/clients/send', () => ({ ...jest.requireActual('@/api/clients/send'), send: jest.fn() }));
// RedirectToView is undefined here, which does no harm as long as no test presses a toast's
// button.
jest.mock('@/hooks/navigation/useNavigate', () => ({ useNavigate: () => ({}) }));

test('each blocked store is told of anew, and the last store’s toasts go with it', async () => {
  jest.useFakeTimers();
  setMarket('Turkey');
  answerCalls({ 'order/credit': [200, { credit: { block: 'y' } }] });
  const show = jest.spyOn(Host, 'show').mockImplementation();
  const hide = jest.spyOn(Host, 'hide').mockImplementation();
  const blocked = (storeId: string) => testStore(storeId, { salesBlockStatus: true });
  const store = createTestStore({
    user: { loginstatus: true },
    store: { currentStore: blocked('1'), currentStoreId: '1' },
  });
  const wrapper = appProviders(store, [growthBookFeatureFlags.CREDIT_MANAGEMENT]);
  const change = renderHook(useStoreChange, { wrapper }).result;
  render(<CreditBlock />, { wrapper });

  /** The kinds that come on screen until all have had their time. */
  async function toldAfter(action = () => {}) {
    // The first act runs the action and the effects it causes, the second gives the queue time for
    // four toasts. Reading with splice empties the record, so each step sees its own toasts only,
    // and the Set drops repeats of a kind.
    await act(async () => action());
    await act(() => jest.advanceTimersByTimeAsync(4 * (visibilityTime + slideTime)));
    return [...new Set(show.mock.calls.splice(0).map(([{ type }]) => type))];
  }

  expect(await toldAfter()).toEqual(['salesBlockError', 'creditBlockError']);
  // No creditBlockError this time: CreditBlock asks for the credit block once, when it mounts,
  // whereas its sales block check runs again for each storeId.
  expect(await toldAfter(() => change.current.visit(blocked('2')))).toEqual(['salesBlockError']);
  expect(await toldAfter(() => change.current.visit(blocked('3')))).toEqual(['salesBlockError']);
  // Forgets earlier hides, so that the count belongs to the move to store 4, which has no block.
  hide.mockClear();
  expect(await toldAfter(() => change.current.visit(testStore('4')))).toEqual([]);
  expect(hide).toHaveBeenCalledTimes(1);
  jest.useRealTimers();
});

test('a block that waits to be closed goes with the session', async () => {
  jest.useFakeTimers();
  setMarket('Turkey');
  jest.spyOn(Host, 'show').mockImplementation();
  const hide = jest.spyOn(Host, 'hide').mockImplementation();
  const currentStore = testStore('1', { salesBlockStatus: true });
  const store = createTestStore({ user: { loginstatus: true }, store: { currentStore, currentStoreId: '1' } });
  // No feature flag is given, so the credit is not asked for and the sales block is the only
  // reason for a toast.
  const { unmount } = render(<CreditBlock />, { wrapper: appProviders(store) });
  // Far longer than a timed toast stays. With the record cleared afterwards, the one hide counted
  // comes from the unmounting.
  await act(() => jest.advanceTimersByTimeAsync(10 * visibilityTime));
  hide.mockClear();
  unmount();
  expect(hide).toHaveBeenCalledTimes(1);
  await act(() => jest.advanceTimersByTimeAsync(slideTime));
  jest.useRealTimers();
});

/**
 * Never settles, so a component that reads it stays suspended.
 */
const never = new Promise(() => {});

function Tab({ isHidden }: { isHidden: boolean }) {
  // Unlike other hooks, use may be called conditionally. Suspending hides the mounted CreditBlock
  // without unmounting it, so its state survives.
  if (isHidden) use(never);
  return <CreditBlock />;
}

test('a debt is told of when the change of store and its credit arrive in one drawing, as on a hidden Home', async () => {
  jest.useFakeTimers();
  setMarket('Poland');
  // Each store gets these same figures, so after the change only the storeId differs. That alone
  // has to raise the toasts for 95 used of 100 and for the 5 overdue.
  answerCalls({ 'order/credit': [200, { credit: { overdue: 5, limit: 100, used: 95 } }] });
  const show = jest.spyOn(Host, 'show').mockImplementation();
  const indebted = (storeId: string) => testStore(storeId, { afhStore: true, showCredit: true });
  const store = createTestStore({ store: { currentStore: indebted('1'), currentStoreId: '1' } });
  const wrapper = appProviders(store, [growthBookFeatureFlags.CREDIT_MANAGEMENT]);
  const change = renderHook(useStoreChange, { wrapper }).result;
  const home = (isHidden: boolean) => (
    <Suspense>
      <Tab isHidden={isHidden} />
    </Suspense>
  );
  const pass = () => act(() => jest.advanceTimersByTimeAsync(4 * (visibilityTime + slideTime)));
  const { rerender } = render(home(false), { wrapper });
  await pass();

  // The order matters: hide first, then change the store and load its credit, so that both are
  // already in place when the tab is drawn again.
  await act(async () => rerender(home(true)));
  await act(async () => {
    change.current.visit(indebted('2'));
    change.current.reloadOpenScreens();
  });
  await pass();
  // Drops what was shown before, so that only toasts raised on the return count.
  show.mockClear();
  await act(async () => rerender(home(false)));
  await pass();
  expect(show.mock.calls.map(([{ type }]) => type)).toEqual(['creditUsageAlert', 'creditOverdue']);
  jest.useRealTimers();
});
