/*
 * Checks that an announcement which is due while the home page is out of sight waits until the
 * page is seen. Both popups take the same path: render as 'hidden', stay closed, render again as
 * 'shown', open. The store is filled before the first render, so the sight is the only input that
 * changes between the two checks.
 */
import { act, render, screen } from '@testing-library/react-native';

import { WrapperBonusRewardsModal } from '@/features/home/components/WrapperBonusRewardsModal';
import { WrapperTargetCompleteModal } from '@/features/storeExecution/components/WrapperTargetCompleteModal';
import { PageSight } from '@/platform/window';
import { answerCalls } from '@/testing/answerCalls';
import { createTestStore } from '@/testing/createTestStore';
import { inScreen } from '@/testing/inScreen';
import { setMarket } from '@/testing/setMarket';

// Only `send` is replaced. The rest of the module stays real for the code that imports it.
jest.mock('@/api/clients/send', () => ({ ...jest.requireActual('@/api/clients/send'), send: jest.fn() }));

const target = { id: 't', store: { id: 'e', status: 'Completed', notifyUserStatus: false } };

test.each([
  { name: 'a completed target', Popup: WrapperTargetCompleteModal, completed: [target] },
  { name: 'a bonus', Popup: WrapperBonusRewardsModal, completed: [] },
])('$name that comes while the user is elsewhere is announced at the next visit', async ({ Popup, completed }) => {
  setMarket('Poland');
  const backEnd = answerCalls({});
  const store = createTestStore({
    user: { loginstatus: true, isLoginPopUpExecuted: true },
    store: { stores: [{ storeId: '1' }, { storeId: '2' }], currentStore: { storeId: '2' } },
    global: { featureFlags: [{ uid: 'FF.Poland.Activities.StoreExecutionEnabled', enable: 'true' }] },
    activity: {
      targetsLoad: { hasFailed: false },
      notifyUsersTargetsCompleted: completed,
      storeExecutionTarget: { data: completed },
    },
    reward: { bonusRewards: { alertDisplayCount: '1', orderCount: '5', orderLimit: 3, zorOrderCount: '10' } },
  });
  const home = (sight: 'hidden' | 'shown') => (
    <PageSight value={sight}>
      <Popup />
    </PageSight>
  );
  const isShown = () => screen.queryByTestId('rn_modal') !== null;

  render(home('hidden'), inScreen(store));
  // The empty async `act` lets effects and promises settle, so a popup that opened a moment late
  // would still fail the check below.
  await act(async () => {});
  expect(isShown()).toBe(false);
  screen.rerender(home('shown'));
  await act(async () => {});
  expect(isShown()).toBe(true);
  // Being shown must not by itself send a PUT.
  expect(backEnd.mock.calls.filter(([{ method }]) => method === 'PUT')).toEqual([]);
});
