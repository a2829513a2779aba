/*
 * Checks the way of the state to the device and back. A store or a bare state source is handed to
 * `keepSlices`, a change followed by leaving the app or by a second of fake time makes it write,
 * and `readLastRun` or a new `configureStore` reads the result as the next start would. Some tests
 * put texts straight into the storage to stand for broken or outdated content. All share that
 * storage, emptied before each test, and the mocked `AppState`, through which `leaveApp` reaches
 * the listeners.
 */
import Storage from 'expo-sqlite/kv-store';
import { AppState } from 'react-native';

import { showQuantityAction } from '@/features/basket/actions';
import { suggestedOrderFailed, suggestedOrderLoaded } from '@/features/catalogue/actions';
import { lateFields } from '@/platform/lateFields';
import { setCurrentLanguageAction } from '@/state/global/actions';
import { entryOf } from '@/state/global/contentEntries';
import { LOGOUT_USER_SUCCESS } from '@/state/sharedActionTypes';
import { configureStore } from '@/state/store';
import type { RootState } from '@/state/types';
import { createTestStore } from '@/testing/createTestStore';

import { keepSlices, noteFailedStarts, readLastRun } from './persistence';

beforeEach(async () => {
  jest.useFakeTimers();
  await Storage.clear();
});
afterEach(() => jest.useRealTimers());

const initial = createTestStore().getState();
const lastState = async () => (await readLastRun(initial)).state;

/** As the system does before it ends an app. */
function leaveApp() {
  // Calls each listener that the mock has recorded, so the earlier stores of a test are asked to
  // write as well; one without a change since its last write writes nothing. The writes are
  // started here, not awaited.
  for (const [, listener] of jest.mocked(AppState.addEventListener).mock.calls) listener('background');
}

/** Keeps a state that is set directly, for slices whose fields no action of this test can fill. */
function keep() {
  // What `getState` gives when `keepSlices` is called counts as being on the device, so just the
  // slices in which a later state differs from `initial` get written.
  let state = initial;
  let changed = () => {};
  keepSlices({
    getState: () => state,
    dispatch: () => {},
    subscribe: listener => {
      changed = listener;
    },
  });
  return (next: RootState) => {
    state = next;
    changed();
  };
}

test('a restart brings back the kept slices without secrets and without the loaded catalogue', async () => {
  const { productCart } = initial;
  const state = createTestStore({
    user: { loginstatus: true, userData: { access_token: 'S3CRET' }, recoveryToken: 'S3CRET', stateToken: 'S3CRET' },
    productCart: {
      productsCount: 2,
      extraData: { ...productCart.extraData, isProductBff: true },
      dataLoaded: { ...productCart.dataLoaded, soProcessed: true },
    },
    product: { products: [{ id: 'P1' }], mayHaveSuggestions: false },
    overlay: { showOverlay: true },
  }).getState();
  keep()(state);
  leaveApp();

  expect(await lastState()).toEqual({
    ...initial,
    user: { ...initial.user, loginstatus: true },
    productCart: { ...productCart, productsCount: 2 },
    // Home keeps no room free then.
    product: { ...initial.product, mayHaveSuggestions: false },
  });
  // Looks at the raw texts, since `readLastRun` drops the left-out fields even if they were
  // written, and would hide a secret on the device.
  expect(JSON.stringify(await Storage.multiGet(await Storage.getAllKeys()))).not.toContain('S3CRET');
});

test('the reward bag outlives a restart, without the catalogue that it was checked against', async () => {
  const mug = { id: 1, taxRate: 0, pointsDisplay: '100 pts', topUpPoints: 0, topUpAmountDisplay: '' };
  const bag = {
    rewardsData: [{ id: 1, item: mug, quantity: 2 }],
    rewardsCount: 2,
    rewardCartType: 'physical',
    changes: 3,
  };
  keep()({ ...initial, rewardCart: { ...bag, formattedRewards: [mug] } });
  leaveApp();
  expect((await lastState()).rewardCart).toEqual({ ...bag, formattedRewards: [] });
});

test('the store starts with what the last run left, also after a sign-out', async () => {
  const polish = { language: 'Polski', languageCode: 'pl_PL', siteId: 25, displayName: 'Polski', displaySubName: '' };
  const first = await configureStore();
  // A second writer beside `first`: this one writes the user slice for the sign-in, `first` the
  // global one for the language.
  keep()({ ...initial, user: { ...initial.user, loginstatus: true } });
  first.dispatch(setCurrentLanguageAction(polish));
  leaveApp();

  const second = await configureStore();
  expect(second.getState().global.currentLanguage).toBe('pl_PL');
  expect(second.getState().user.loginstatus).toBe(true);
  second.dispatch({ type: LOGOUT_USER_SUCCESS });
  leaveApp();

  const third = await configureStore();
  expect(third.getState().global.currentLanguage).toBe('pl_PL');
  expect(third.getState().user).toEqual(initial.user);
});

test.each([
  { end: suggestedOrderLoaded([]), isExpected: false },
  { end: suggestedOrderFailed('No order', true), isExpected: false },
  { end: suggestedOrderFailed(), isExpected: true },
])('after $end the next start expects a suggested order: $isExpected', async ({ end, isExpected }) => {
  const { dispatch } = await configureStore();
  dispatch(end);
  leaveApp();
  const { product } = (await configureStore()).getState();
  // `haveSuggestionsFailed` is not among the kept fields, so it is back at false even after the
  // failure in the last row.
  expect(product).toMatchObject({ mayHaveSuggestions: isExpected, haveSuggestionsFailed: false });
});

test('a quantity that has only been typed so far is kept too', async () => {
  const store = createTestStore({ productCart: { productsData: [{ id: 'P1', item: {}, quantity: 3 }] } });
  // The basket with 3 counts as written, so the 4 gets to the device just if leaving counts the
  // held field and settles the waiting change before the slices are compared.
  keepSlices(store);
  lateFields.hold({}, () => store.dispatch(showQuantityAction({ id: 'P1', quantity: 4 })));
  leaveApp();
  const { productCart } = await lastState();
  expect([productCart.productsData[0]?.quantity, productCart.waitingChange]).toEqual([4, undefined]);
});

test('a slice that cannot be read, and a field that is new, start from their initial values', async () => {
  // A text cut off in the middle makes the parser throw, and `null` parses but is no record: both
  // slices count as empty, so their fields take the initial values.
  await Storage.setItem('persist:root:global', '{"currentLanguage":"pl');
  await Storage.setItem('persist:root:store', 'null');
  await Storage.setItem('persist:root:tutorial', '{"tutorialStep":3}');
  expect(await lastState()).toEqual({ ...initial, tutorial: { ...initial.tutorial, tutorialStep: 3 } });
});

test('a list or a record that comes back as something else starts anew, and the other fields stay', async () => {
  // The initial value of a field decides: a list needs a list, a record needs a record, and any
  // other field takes what was kept, as the language does here.
  const global = { featureFlags: null, translation: '<html>', contentData: {}, locales: [], currentLanguage: 'pl_PL' };
  await Storage.setItem('persist:root:global', JSON.stringify(global));
  expect((await lastState()).global).toEqual({ ...initial.global, currentLanguage: 'pl_PL' });
});

test('what an earlier version kept and this one leaves out does not come back', async () => {
  await Storage.setItem('persist:root:product', JSON.stringify({ products: [{ id: 'P1' }], hasFailed: true }));
  expect((await lastState()).product).toEqual(initial.product);
});

test('changes are written together, at most once a second, and only where something changed', async () => {
  const set = keep();
  const write = jest.spyOn(Storage, 'setItem');
  // The first change starts the timer and the other two find it running, so the one write at 1000
  // ms takes the state of that moment, with a count of 3.
  for (const productsCount of [1, 2, 3]) set({ ...initial, productCart: { ...initial.productCart, productsCount } });
  await jest.advanceTimersByTimeAsync(999);
  expect(write).not.toHaveBeenCalled();
  await jest.advanceTimersByTimeAsync(1);
  expect(write).toHaveBeenCalledTimes(1);
  expect((await lastState()).productCart.productsCount).toBe(3);

  const { global, productCart } = initial;
  // `loading` is a left-out field, and the basket is a new object with the same field values. The
  // comparison goes field by field, so neither slice is written.
  set({ ...initial, global: { ...global, loading: true }, productCart: { ...productCart, productsCount: 3 } });
  await jest.advanceTimersByTimeAsync(1000);
  expect(write).toHaveBeenCalledTimes(1);
});

test('content that was kept with its gaps comes back without them', async () => {
  const banner = { id: 'banner', tags: null, videos: null, parameters: [null, { key: 'textColor', value: 'red' }] };
  // `{ data: 'none' }` is a record and so passes the check by kind; `withSoundContent` then puts
  // the list inside it right.
  const kept = { contentData: [null, banner], htmlContentData: [banner], promotionsContent: { data: 'none' } };
  await Storage.setItem('persist:root:global', JSON.stringify(kept));
  const sound = entryOf({ id: 'banner', parameters: [{ key: 'textColor', value: 'red' }] });
  expect((await lastState()).global).toMatchObject({
    contentData: [sound],
    htmlContentData: [sound],
    promotionsContent: { data: [] },
  });
});

test('after two failed starts the next has only what no back end can give, until one stands', async () => {
  const { global, user, store, product, productCart } = initial;
  const own = {
    ...initial,
    global: { ...global, currentLanguage: 'pl_PL' },
    user: { ...user, loginstatus: true },
    store: { ...store, currentStore: { storeId: '7' }, currentStoreId: '7' },
    product: { ...product, selectedCategoryType: 'SNACK' },
    productCart: { ...productCart, productsData: [{ id: 'P1', item: {}, quantity: 3 }] },
  };
  const account = { customers: { id: '1', contact: [{ storeId: '7' }] } };
  const all = {
    ...own,
    global: { ...own.global, translation: { hello: { pl: 'Cześć' } } },
    user: { ...own.user, userDetail: account },
    store: { ...own.store, allStores: account.customers.contact, currentStore: { storeId: '7', permissions: 'DO' } },
  };
  // Each call reads the count and notes one more. The four starts below read 0, 1, 2 and 3, and
  // from 2 on `ownStateOf` cuts the state down.
  const start = async () => (await configureStore()).getState();
  keep()(all);
  leaveApp();

  expect([await start(), await start()]).toEqual([all, all]);
  expect([await start(), await start()]).toEqual([own, own]);
  // What was left out has gone from the device with the first that the app writes.
  leaveApp();
  // With the count at 0 the next start takes all that the device has, so getting `own` shows that
  // the rest is gone: the cut-down store was compared with the full state it was read from, and
  // the slices that differed were written.
  await noteFailedStarts(0);
  expect(await start()).toEqual(own);
});
