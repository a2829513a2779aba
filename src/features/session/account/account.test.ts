/*
 * Runs the account's actions against a test store and prepared answers, and checks which stores,
 * points and baskets are left. A test sets up a user with signedIn, prepares the answers,
 * dispatches through dispatchApi and then reads the state. The basket slices are compared as a
 * group, either with a snapshot from before or with their emptied form. The market decides whether
 * enrolment is asked for, so it is set before each test.
 */
import { logoutAction } from '@/features/session/signIn/signIn';
import type { AccountLoadOptions } from '@/features/session/stores/storeRefresh';
import { setCurrentStore } from '@/features/session/stores/stores';
import type { Store } from '@/features/session/types';
import { createReduxApi } from '@/state/calls/reduxApi';
import type { RootState } from '@/state/types';
import { answerCalls } from '@/testing/answerCalls';
import { createTestStore } from '@/testing/createTestStore';
import { setMarket } from '@/testing/setMarket';

import { changeFromNewest, getAccountAction, updateAccountAction, updateNotificationSettingAction } from './account';
import { sendWelcomeSurveyResponseAction } from './surveys';

// Jest lifts this above the imports, so the actions already load with the replaced send. The
// module's other exports stay real.
jest.mock('@/api/clients/send', () => ({ ...jest.requireActual('@/api/clients/send'), send: jest.fn() }));

/**
 * The two stores differ in permissions, points and tax id, so a result shows which of them it was
 * taken from. Only this one is marked as default.
 */
const first: Store = { storeId: '1', name: 'First', default: true, permissions: 'CE', points: 10, taxId: 'T1' };
const second: Store = { storeId: '2', name: 'Second', permissions: 'DO', points: 20, taxId: 'T2' };
const accountWith = (...contact: Store[]) => ({ customers: { id: '7', phone: '600100200', contact } });

/** A user who works for a store and has something in the basket. */
function signedIn(current: Store, ...stores: Store[]) {
  // The basket, order and credit values are filled in so that a reset shows; with empty slices a
  // basket wrongly cleared would go unnoticed.
  const store = createTestStore({
    user: { loginstatus: true, userRewardPoints: current.points ?? 0 },
    store: {
      allStores: stores,
      stores,
      currentStore: current,
      currentStoreId: current.storeId,
      storeType: current.permissions,
    },
    productCart: { productsData: [{ id: 'P1', item: null, quantity: 3 }], productsCount: 3 },
    cart: { rewardsCount: 1, orderData: 'last order' },
    rewardCart: { rewardsCount: 2 },
    order: { orderCredit: { limit: 5 }, moa: { minAmount: 9 }, estimatedDeliveryDate: { deliveryDate: '2024-03-02' } },
  });
  // dispatchApi is bound to the same store, so plain dispatches and API actions in a test work on
  // one state.
  return { ...store, dispatchApi: createReduxApi(store).dispatchApi };
}

/**
 * A change of store leaves two things alone: the last order's data and the rewardCart.
 */
const emptied = {
  productCart: { productsData: [], productsCount: 0 },
  cart: { rewardsCount: 0, orderData: 'last order' },
  rewardCart: { rewardsCount: 2 },
  order: { orderCredit: {}, moa: {}, estimatedDeliveryDate: null },
};
/**
 * Leaves out the user and store slices, which an account load is expected to change.
 */
const gathered = ({ productCart, cart, rewardCart, order }: RootState) => ({ productCart, cart, rewardCart, order });

beforeEach(() => setMarket('Poland'));

const byHand: AccountLoadOptions = { updateCurrentStore: true, isLogin: true };
/**
 * Differs from a sign-in by hand in isRenewal alone, so that flag accounts for the different
 * outcomes.
 */
const silently: AccountLoadOptions = { ...byHand, isRenewal: true };

test('a renewal for a user with several stores leaves the one in use, and its basket', async () => {
  const app = signedIn(second, first, second);
  const before = app.getState();
  // The store in use is not the default one, and its points went from 20 to 25. The 25 expected
  // below can therefore come neither from the old state nor from the default store, which has 10.
  answerCalls({ account: [200, accountWith(first, { ...second, points: 25 })] });
  expect(await app.dispatchApi(getAccountAction, { options: silently })).toBe(true);

  const { store, user } = app.getState();
  expect(store).toMatchObject({ currentStore: { storeId: '2', points: 25 }, currentStoreId: '2', storeType: 'DO' });
  expect(user.userRewardPoints).toBe(25);
  expect(gathered(app.getState())).toEqual(gathered(before));
});

test('a sign-in by hand begins with the default store, and the basket waits for the choice', async () => {
  const app = signedIn(second, first, second);
  const before = app.getState();
  answerCalls({ account: [200, accountWith(first, second)] });
  await app.dispatchApi(getAccountAction, { options: byHand });
  // Until the user chooses, currentStore and storeType already belong to the default store while
  // currentStoreId still names the old one. The basket goes by that id, so it has to stay.
  expect(app.getState().store).toMatchObject({ currentStore: { storeId: '1' }, currentStoreId: '2', storeType: 'CE' });
  expect(gathered(app.getState())).toEqual(gathered(before));

  // The second argument is the id that was in use. Choosing store 2 again changes nothing, while
  // choosing store 1 empties the baskets.
  app.dispatch(setCurrentStore(second, '2'));
  expect(gathered(app.getState())).toEqual(gathered(before));
  app.dispatch(setCurrentStore(first, '2'));
  expect(gathered(app.getState())).toMatchObject(emptied);
});

test('another only store empties the baskets, and each log-in is reported once', async () => {
  const app = signedIn(second, second);
  const backEnd = answerCalls({
    account: [200, accountWith(first)],
    'points/1': [200, { loginPointsEarned: 5, loginPointsEarnedFlag: true, rewardPoints: 15.9 }],
  });
  await app.dispatchApi(getAccountAction, { options: byHand });
  // The second load asks for the account again but must not report the log-in again, so three
  // calls are expected and not four.
  await app.dispatchApi(getAccountAction, { options: byHand });

  expect(gathered(app.getState())).toMatchObject(emptied);
  expect(app.getState().store.currentStoreId).toBe('1');
  expect(backEnd.mock.calls.map(([{ method, url }]) => `${method} ${url}`)).toEqual([
    'GET account?skipCache=false',
    'POST points/1',
    'GET account?skipCache=false',
  ]);
  // The call at index 1 is the report of the log-in, and it has to name the new store, not the one
  // the user had before.
  expect(backEnd.mock.calls[1]?.[0]).toMatchObject({
    baseURL: 'https://main.test/v1/',
    data: { storeId: '1', activityType: 'login', isLogin: true },
  });
});

/**
 * The code 117 makes the load resolve a text instead of false, so that the caller can tell the
 * account that the app knows the new permissions.
 */
const refused = { message: 'Store permissions changed', errorCode: '117' };

// What counts is whether the load begins anew: only then does a failure forget the stores. A
// reload or renewal that fails must not disturb a user who is at work.
test.each([
  { how: 'a reload', options: undefined, keeps: true },
  { how: 'a renewal', options: silently, keeps: true },
  { how: 'a sign-in by hand', options: byHand, keeps: false },
])('$how that fails keeps stores and points: $keeps', async ({ options, keeps }) => {
  // No prepared answer, a server error and a refusal with a known code differ in what the action
  // resolves, but not in what happens to the state.
  for (const [answer, result] of [
    [undefined, false],
    [[500], false],
    [[401, refused], 'STOREPERMISSIONUPDATED'],
  ] as const) {
    // Each round needs a fresh app, since a failed sign-in by hand leaves the stores of the last
    // one empty.
    const app = signedIn(second, first, second);
    const before = app.getState();
    // The spread makes a plain array of the read-only tuple that "as const" gives.
    answerCalls(answer ? { account: [...answer] } : {});
    expect(await app.dispatchApi(getAccountAction, { options })).toBe(result);
    // The whole state is compared, so no slice at all may change.
    if (keeps) expect(app.getState()).toEqual(before);
    else {
      expect(app.getState().user.userRewardPoints).toBe(0);
      // The id outlives the store records, so it is still there when the next sign-in compares
      // stores.
      expect(app.getState().store).toMatchObject({ allStores: [], currentStore: {}, currentStoreId: '2' });
    }
  }
});

test('an account that comes after the sign-out leaves nothing of the user', async () => {
  const app = signedIn(first, first);
  answerCalls({ account: [200, accountWith(first)] });
  // Not awaited, so that the sign-out comes while the call is still on its way.
  const load = app.dispatchApi(getAccountAction, {});
  app.dispatch(logoutAction());
  // Taken after the sign-out and before the answer is handled, so anything the late account wrote
  // would show up as a difference.
  const signedOut = app.getState();
  expect(await load).toBe(false);
  expect(app.getState()).toEqual(signedOut);
});

test('an account without a default store leaves no store', async () => {
  const app = signedIn(second, first, second);
  // The second store lacks the default mark. fetchStoreSuccess then reports failure, and the
  // action forgets all stores, also those from before.
  answerCalls({ account: [200, accountWith(second)] });
  expect(await app.dispatchApi(getAccountAction, {})).toBe(false);
  expect(app.getState().store).toMatchObject({ allStores: [], currentStore: {} });
});

// The permissions are checked after the stores have been taken over, against the known values;
// neither an unknown text nor a missing one is among them.
test.each(['SELL', undefined])('a user whose store may do "%s" can not go on', async permissions => {
  const app = signedIn(first, first);
  answerCalls({ account: [200, accountWith({ ...first, permissions })] });
  expect(await app.dispatchApi(getAccountAction, {})).toBe(false);
});

describe('a change of the account', () => {
  test.each([
    { market: 'Poland', stores: [first] },
    { market: 'Poland', stores: [first, second] },
    { market: 'Russia', stores: [first] },
    { market: 'Russia', stores: [first, second] },
  ] as const)('in $market leaves the store and its basket, $stores.length store(s)', async ({ market, stores }) => {
    setMarket(market);
    // With two stores the user works for the one that is not the default, so an unwanted switch to
    // the default store would show.
    const current = stores[1] ?? stores[0];
    const app = signedIn(current, ...stores);
    const before = app.getState();
    // The enrolment answer is prepared in both markets, but is only asked for where the market's
    // flag is on.
    const backEnd = answerCalls({ account: [200, accountWith(...stores)], jiraEnrolledStatus: [200, {}] });
    expect(await app.dispatchApi(updateAccountAction, { firstName: 'Ana' })).toBe(true);

    const { user, store, global } = app.getState();
    expect(user.userMobile).toBe('600100200');
    expect(store).toMatchObject({
      currentStore: current,
      currentStoreId: current.storeId,
      storeType: current.permissions,
    });
    expect(gathered(app.getState())).toEqual(gathered(before));
    expect(global.loading).toBe(false);
    // The change is the first call, and updateDOPermissionAFH is added to it from the market's
    // flags, not by the caller.
    expect(backEnd.mock.calls[0]?.[0]).toMatchObject({
      method: 'PUT',
      baseURL: 'https://main.test/v2/',
      data: { firstName: 'Ana', updateDOPermissionAFH: false },
    });
  });

  // The second case is answered with 200 but has no customers, so it does not fit the account's
  // shape and counts as a failure.
  test.each([
    [200, accountWith(first), true],
    [200, {}, false],
    [401, {}, false],
    [500, {}, false],
  ])('answered with %s %j tells whether it was made', async (status, body, isMade) => {
    const app = signedIn(first, first);
    answerCalls({ account: [status, body] });
    expect(await app.dispatchApi(updateNotificationSettingAction, { consent: { smsNotification: false } })).toBe(
      isMade,
    );
    // The same answers serve an action that leaves the stores alone and one that refreshes them;
    // both must give the same verdict.
    expect(await app.dispatchApi(updateAccountAction, { email: 'a@b.test' })).toBe(isMade);
  });
});

test('a change that is made from the newest account goes to no one else, when the user signs out meanwhile', async () => {
  const app = signedIn(first, first);
  const calls = answerCalls({ account: [200, accountWith(first)] });
  // The request is built from the choice alone here, as the newest account plays no part in what
  // is tested.
  const change = changeFromNewest(updateAccountAction, ({ email }: { email: string }) => ({ email }));
  const save = app.dispatchApi(change, { email: 'a@b.test' });
  app.dispatch(logoutAction());
  expect(await save).toBe(false);
  // Only the read went out. The action checks after it whether the user is still signed in, so the
  // PUT must not follow.
  expect(calls.mock.calls.map(([{ method }]) => method)).toEqual(['GET']);
  // The loader has to end on this early way out too.
  expect(app.getState().global.loading).toBe(false);
});

/**
 * updateCurrentStore would move the user to the default store; together with useCurrentAsDefault
 * the one in use, store 2, is expected to stay.
 */
const surveyAnswer = { answer: { survey: [] }, options: { updateCurrentStore: true }, useCurrentAsDefault: true };

test('the welcome survey refreshes the store that it was about', async () => {
  const app = signedIn(second, first, second);
  const before = app.getState();
  answerCalls({
    survey: [200, { success: true }],
    account: [200, accountWith(first, { ...second, surveyCompleted: true })],
  });
  await app.dispatchApi(sendWelcomeSurveyResponseAction, surveyAnswer);
  // Lets a refresh finish that is still running when the action resolves: from here Node calls
  // back only after the queued promise jobs have run.
  await new Promise(process.nextTick);
  expect(app.getState().store.currentStore).toMatchObject({ storeId: '2', surveyCompleted: true });
  expect(gathered(app.getState())).toEqual(gathered(before));
});

// Each case brings a function instead of an action, because the two actions take different
// parameters and every test builds its own app.
test.each([
  {
    what: 'a renewal',
    load: (app: ReturnType<typeof signedIn>) => app.dispatchApi(getAccountAction, { options: silently }),
  },
  {
    what: 'the welcome survey',
    load: (app: ReturnType<typeof signedIn>) => app.dispatchApi(sendWelcomeSurveyResponseAction, surveyAnswer),
  },
])('a blocked store stays blocked after $what', async ({ load }) => {
  // Only the answer carries the block, while the store in the state has none, so the refresh must
  // bring it into currentStore.
  const blocked = { ...second, salesBlockStatus: true, creditBlock: 'yes' };
  const app = signedIn(second, first, second);
  answerCalls({ survey: [200, { success: true }], account: [200, accountWith(first, blocked)] });
  await load(app);
  await new Promise(process.nextTick);
  expect(app.getState().store.currentStore).toMatchObject({ salesBlockStatus: true, creditBlock: 'yes' });
});

describe('in Russia', () => {
  // Enrolment is listed by tax id and not by store id: T1 belongs to the first store, T2 to the
  // second.
  const statuses = (...entries: [taxId: string, status: string][]) => ({
    tin: entries.map(([taxId, enrolledJiraStatus]) => ({ taxId, enrolledJiraStatus, issueLink: `https://${taxId}` })),
  });

  // A store about which nothing is known gets null.
  test.each([
    {
      what: 'only one that is not the default is enrolled',
      known: statuses(['T1', 'Missing'], ['T2', 'Done']),
      states: ['Missing', 'Done'],
    },
    { what: 'none is enrolled', known: statuses(['T1', 'Missing'], ['T2', 'Cancel']), states: ['Missing', 'Cancel'] },
    { what: 'nothing is known', known: {}, states: [null, null] },
  ])('the stores know how far their enrolment is: $what', async ({ known, states }) => {
    // Replaces the market set before each test, and must come before the load, which reads the
    // market's flags.
    setMarket('Russia');
    const app = signedIn(second, first, second);
    answerCalls({
      account: [200, accountWith(first, { ...second, salesBlockStatus: true })],
      jiraEnrolledStatus: [200, known],
    });
    // The user can go on in all three cases, even with no store enrolled.
    expect(await app.dispatchApi(getAccountAction, { options: byHand })).toBe(true);
    const { allStores } = app.getState().store;
    // The statuses are expected in the order of the account's stores, the first store's and then
    // the second's.
    expect(allStores.map(store => store.enrolledJiraStatus)).toEqual(states);
    // Adding the enrolment must not drop the other fields that came with the account, such as the
    // sales block.
    expect(allStores[1]?.salesBlockStatus).toBe(true);
  });
});
