/*
 * Covers when the bonus popup is due, what closing it leaves behind, and that a waiting bonus does
 * not pass to another store. The hook runs on a real store whose reward and activity state each
 * test fills in.
 */
import { act, renderHook } from '@testing-library/react-native';

import { STORE_EXECUTION_TARGET_SUCCESS } from '@/features/activities/actionTypes';
import { setCurrentStore } from '@/features/session/stores/stores';
import { appProviders } from '@/testing/appProviders';
import { createTestStore } from '@/testing/createTestStore';

import { useBonusRewardsModal } from './useBonusRewardsModal';

jest.mock('@/hooks/navigation/useNavigate', () => ({ useNavigate: () => ({ RedirectToView: jest.fn() }) }));

/**
 * Counts come as text or as numbers, and the hook has to take both. With this orderCount of 5 the
 * popup is due at a zorOrderCount of 10 and not at 9.
 */
const due = { alertDisplayCount: '1', orderCount: '5', orderLimit: 3, zorOrderCount: '10' };
const completed = (notifyUserStatus: boolean) => [
  { id: 't', store: { id: 'e', status: 'Completed', notifyUserStatus } },
];

// An empty list of targets and an unknown one are different cases: the first lets the bonus
// through, the second holds it back.
test.each([
  { name: 'a due bonus', bonus: due, targets: [], isShown: true },
  { name: 'targets that are not known', bonus: due, targets: undefined, isShown: false },
  { name: 'a target still to be told of', bonus: due, targets: completed(false), isShown: false },
  { name: 'a target that was told of', bonus: due, targets: completed(true), isShown: true },
  { name: 'no alert', bonus: { ...due, alertDisplayCount: 0 }, targets: [], isShown: false },
  { name: 'an order between two steps', bonus: { ...due, zorOrderCount: 9 }, targets: [], isShown: false },
])('with $name the popup shows: $isShown', ({ bonus, targets, isShown }) => {
  const store = createTestStore({
    reward: { bonusRewards: bonus },
    activity: { storeExecutionTarget: { data: targets } },
  });
  const { result } = renderHook(useBonusRewardsModal, { wrapper: appProviders(store) });
  expect(result.current.showBonusRewardsPopUp).toBe(isShown);

  // Closing is run in the cases without a popup too, and must empty the bonus there as well.
  act(() => result.current.handleRedirectToHome());
  expect(result.current).toMatchObject({ showBonusRewardsPopUp: false });
  expect(store.getState().reward.bonusRewards).toEqual({});
});

test('a bonus that still waits for its turn is not announced to another store', () => {
  const store = createTestStore({
    reward: { bonusRewards: due },
    activity: { storeExecutionTarget: { data: completed(false) } },
  });
  const { result } = renderHook(useBonusRewardsModal, { wrapper: appProviders(store) });
  act(() => {
    store.dispatch(setCurrentStore({ storeId: '2', permissions: 'DO' }, '1'));
    // With no targets left a due bonus would be shown at once, so the popup stays away only if the
    // change of store has dropped the bonus.
    store.dispatch({ type: STORE_EXECUTION_TARGET_SUCCESS, payload: { data: [] } });
  });
  expect(result.current.showBonusRewardsPopUp).toBe(false);
});
