/*
 * Tests the thunks of the rewards feature against answered calls, with the sending function
 * mocked. The table given to `testLoaders` lists for each loader how to call it, its address and a
 * good answer, and leaves the common checks to that helper. The second part starts from a store
 * that already has rows and offers, and checks what each kind of answer replaces, adds, keeps or
 * empties.
 */
import { createReduxApi } from '@/state/calls/reduxApi';
import { STORE_REPLACED } from '@/state/sharedActionTypes';
import { answerCalls } from '@/testing/answerCalls';
import { createTestStore } from '@/testing/createTestStore';
import { testLoaders } from '@/testing/loaderTables';

import { getAllRewardsAction } from './catalogue';
import { captureClickAction, getAllVendorOptionsAction, getLocationsAction } from './lookups';
import { getLoyaltyRewardsAction, updateLoyaltyCouponAction } from './loyaltyOffers';
import { getAllPointsBreakdownAction, getInitialPointsBreakdownAction } from './pointsHistory';
import { transferPointAction } from './pointsTransfer';

// Replaces `send` alone; the rest of the client module stays real, so the code around the call
// runs as usual.
jest.mock('@/api/clients/send', () => ({ ...jest.requireActual('@/api/clients/send'), send: jest.fn() }));

const allOffers = { rewardType: 'Loyalty', code: null, plainText: true } as const;
const page = { storeId: '100', args: { offset: 0 } };
const transfer = { fromAccountId: '100', toAccountId: '200', points: '5' };
/**
 * Shared by both paging loaders, which ask the same address; the tests further down use that
 * address too.
 */
const history = {
  address: 'activity/history/100',
  answer: { data: [{ id: 1 }], totalCount: 1 },
  takes: ['{}', 'data'],
};

// The optional fields mark where a loader differs, so a row without them claims nothing special. A
// new loader needs a row here, with an address that matches the one it calls.
testLoaders([
  {
    name: 'the catalogue',
    load: api => api(getAllRewardsAction, {}),
    market: 'Spain',
    address: 'rewards',
    answer: { items: [{ id: 1, points: 100 }], rewardType: ['Product'] },
    takes: ['items', 'rewardType'],
  },
  {
    name: 'the offers',
    load: api => api(getLoyaltyRewardsAction, allOffers),
    address: 'rewards',
    answer: { items: [{ id: 1, inStock: true }] },
    takes: ['items'],
  },
  { name: 'the first page of points', load: api => api(getInitialPointsBreakdownAction, page), ...history },
  { name: 'a further page of points', load: api => api(getAllPointsBreakdownAction, page), ...history },
  {
    name: 'a transfer',
    load: api => api(transferPointAction, transfer),
    address: 'points/transfer',
    answer: { success: true, fromAccountPoints: 1, toAccountPoints: 9 },
    // Without it nothing is sent after an unclear end.
    others: { 'activity/history/100': [200, { data: [] }] },
    isTold: true,
    scope: 'signIn',
  },
  {
    name: 'the vendors',
    load: api => api(getAllVendorOptionsAction),
    address: 'vendorList',
    answer: [{ vendorId: 1 }],
    takes: ['[]'],
    scope: 'signIn',
  },
  {
    name: 'the locations',
    load: api => api(getLocationsAction, { city: 'Ankara' }),
    address: 'locations',
    isSentAgain: true,
    answer: { province: [{ id: 'Çankaya', label: 'Çankaya', value: 1 }] },
    takes: ['{}', 'province'],
    scope: 'signIn',
  },
  {
    name: 'a click on an offer',
    load: api => api(captureClickAction, { rewardId: 1 }),
    address: 'capture/click/reward',
    isSentAgain: true,
    isTold: true,
    answer: { success: true },
    takes: ['null', '{}', '[]', 'a page'],
    scope: 'signIn',
  },
]);

describe('with rows and offers in the state', () => {
  // The overlay opens after a delay, which fake timers let `showsError` skip.
  beforeEach(() => jest.useFakeTimers());
  afterEach(() => jest.useRealTimers());

  function start() {
    // Built anew for each test. The offers have the ids 7 and '7' on purpose, so that a loose
    // comparison of ids would be noticed.
    const store = createTestStore({
      reward: { pointsBreakdown: [{ id: 1 }], pointsBreakdownCount: 9, loyaltyRewards: [{ id: 7 }, { id: '7' }] },
    });
    // Moves the clock on by 500 ms before it looks, so call it after the action has settled.
    function showsError() {
      jest.advanceTimersByTime(500);
      return store.getState().overlay.showOverlay;
    }
    return { ...createReduxApi(store), reward: () => store.getState().reward, showsError };
  }

  const [first, further] = [getInitialPointsBreakdownAction, getAllPointsBreakdownAction];
  const rows = { data: [{ id: 2 }], totalCount: 8 };

  // The store starts with row 1 and a count of 9. A first page with row 2 and a total of 8 gives
  // [2] and 8, a further page gives [1, 2] and 8. An empty page keeps row 1 but sets the count to
  // 0, which leaves nothing more to fetch. A failed further page changes neither, so the same page
  // can be requested again.
  test.each([
    ['a first page replaces the rows', first, 200, rows, [2], 8],
    ['a further page is added', further, 200, rows, [1, 2], 8],
    ['an empty page ends the paging', first, 200, { data: [] }, [1], 0],
    ['a failed first page empties the history', first, 500, {}, [], 0],
    ['a failed further page can be asked for again', further, 500, {}, [1], 9],
  ])('%s', async (_, action, status, body, ids, count) => {
    const { dispatchApi, reward, showsError } = start();
    answerCalls({ [history.address]: [status, body] });
    // Both actions get the same `page` with offset 0, so it is the action, not the offset, that
    // decides between replacing and adding.
    await dispatchApi(action, page);
    expect(reward().pointsBreakdown.map(({ id }) => id)).toEqual(ids);
    expect(reward().pointsBreakdownCount).toBe(count);
    // Of the two failures, the overlay is expected only for the further page; a failed first page
    // shows as an empty history instead.
    expect(showsError()).toBe(status !== 200 && action === further);
  });

  // Offer 1 is in stock, 2 has neither stock nor code, and 3 has a code without stock, so [1, 3]
  // remain.
  const items = [{ id: 1, inStock: true }, { id: 2 }, { id: 3, loyaltyCoupon: 'A' }];

  test.each([
    ['sold-out offers stay only with a code', 200, [1, 3]],
    ['a refusal empties the offers', 401, []],
    ['a failed call keeps the offers', 500, [7, '7']],
  ])('%s', async (_, status, ids) => {
    const { dispatchApi, reward } = start();
    // The same offers come with each status, so the 401 and 500 cases also prove that the body of
    // a failed call is not stored.
    answerCalls({ rewards: [status, { items, errorCode: '120' }] });
    await dispatchApi(getLoyaltyRewardsAction, allOffers);
    expect(reward().loyaltyRewards.map(({ id }) => id)).toEqual(ids);
  });

  test('a code goes to the offer with exactly that id, and no other store sees it', () => {
    const { dispatch, reward } = start();
    // The text '7' must hit the second offer and leave the number 7 untouched.
    dispatch(updateLoyaltyCouponAction({ loyaltyId: '7', voucherCode: 'A' }));
    expect(reward().loyaltyRewards).toEqual([{ id: 7 }, { id: '7', loyaltyCoupon: 'A' }]);
    // Offers belong to one store, so a change of store has to empty them.
    dispatch({ type: STORE_REPLACED });
    expect(reward().loyaltyRewards).toEqual([]);
  });

  test('a transfer that is not accepted is no success', async () => {
    const { dispatchApi, showsError } = start();
    // The status is 200 and the refusal sits in the body, so success can't be judged by status
    // alone.
    answerCalls({ 'points/transfer': [200, { success: false }] });
    expect(await dispatchApi(transferPointAction, transfer)).toBe(false);
    expect(showsError()).toBe(true);
  });
});
