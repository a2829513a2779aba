/*
 * Checks useStore against a test store and a stubbed back end: what a change of store loads, how
 * long the hourly credit load goes on, and what becomes of pictures, nicknames and the shown list.
 * open sets the market, prepares the answers and renders the hook. The tests then act through the
 * hook and compare its state, the Redux state and the requests that went out.
 */
import { act, renderHook, waitFor } from '@testing-library/react-native';

import { useEnv } from '@/config/build';
import { creditManagementAPICallTime } from '@/config/environment';
import { growthBookFeatureFlags } from '@/config/flags/experiments';
import type { Market } from '@/config/markets';
import { views } from '@/config/routes/views';
import type { Store } from '@/features/session/types';
import { testStore } from '@/features/stores/testStores';
import { answerCalls } from '@/testing/answerCalls';
import { createTestStore } from '@/testing/createTestStore';
import { inScreen } from '@/testing/inScreen';
import { setMarket } from '@/testing/setMarket';

import { useStore } from './useStore';

jest.mock('@/api/clients/send', () => ({ ...jest.requireActual('@/api/clients/send'), send: jest.fn() }));

const mockNavigate = { RedirectToView: jest.fn() };
jest.mock('@/hooks/navigation/useNavigate', () => ({ useNavigate: () => mockNavigate }));

const saved = 'account/storeMapImage';
/**
 * Both credit paths answer with a limit of 7, so the tests can expect the same stored limit
 * whichever of them was called.
 */
const answers: Parameters<typeof answerCalls>[0] = {
  'order/credit': [200, { credit: { limit: 7 } }],
  'credit-management': [200, { creditLimit: 7 }],
  'points/2': [200, {}],
  [saved]: [200, { success: { nickName: 'Corner', imageURL: 'https://pictures.test/new.png' } }],
};

/**
 * Store 1 has a picture of its own and is the current one at the start. Store 3 is the one with
 * afhStore, which decides about credit in Turkey.
 */
const stores = [
  testStore('1', { image: 'https://pictures.test/1.png' }),
  testStore('2'),
  testStore('3', { afhStore: true }),
];

interface Start {
  market?: Market;
  showAll?: boolean;
  features?: string[];
  flags?: string[];
}

function open({
  market = 'Poland',
  showAll,
  features = [growthBookFeatureFlags.BFF_CREDIT_MANAGEMENT],
  flags = [],
}: Start = {}) {
  // Comes first because the flag ids below are built from the country that useEnv gives.
  setMarket(market);
  const backEnd = answerCalls(answers);
  const store = createTestStore({
    store: { allStores: stores, stores, currentStore: stores[0], currentStoreId: '1' },
    global: { featureFlags: flags.map(flag => ({ uid: `FF.${useEnv().COUNTRY_IDENTIFIER}.${flag}`, enable: 'true' })) },
  });
  const { result, unmount } = renderHook(() => useStore({ showAll }), inScreen(store, features));
  return {
    store,
    // Reads the result anew at each call, as a kept object would show the state of an earlier
    // render.
    hook: () => result.current,
    unmount,
    // Filters by the start of the address, so an empty path gives all calls.
    calls: (path: string) => backEnd.mock.calls.map(([call]) => call).filter(({ url }) => url.startsWith(path)),
  };
}

const { BFF_CREDIT_MANAGEMENT, CREDIT_MANAGEMENT } = growthBookFeatureFlags;

// With both features both credit requests go out, and without the BFF one only order/credit does.
// In Turkey store 2 loads no credit at all, while store 3 loads it thanks to afhStore.
test.each<{ to: string; start: Start; credit: string[] }>([
  {
    to: '2',
    start: { features: [BFF_CREDIT_MANAGEMENT, CREDIT_MANAGEMENT] },
    credit: ['credit-management?payerId=P2', 'order/credit'],
  },
  { to: '2', start: { features: [CREDIT_MANAGEMENT] }, credit: ['order/credit'] },
  { to: '2', start: { market: 'Turkey' }, credit: [] },
  { to: '3', start: { market: 'Turkey' }, credit: ['credit-management?payerId=P3'] },
])('a change to store $to with $start loads $credit for it', async ({ to, start, credit }) => {
  const { store, hook, calls } = open(start);
  await act(async () => hook().handleCurrentStoreChange(to));
  expect(hook().currentStore.storeId).toBe(to);
  expect(
    calls('')
      .map(({ url }) => url)
      .filter(url => url.includes('credit')),
  ).toEqual(credit);
  // Requests sent after the change must carry the new store's id in their headers, not that of
  // store 1.
  expect(calls('').every(({ headers }) => headers?.storeId === to)).toBe(true);
  expect(calls(`points/${to}`)).toMatchObject([{ data: { activityType: 'login' } }]);
  // Where no credit was loaded, the record has to be empty instead of holding another store's
  // figures.
  expect(store.getState().order.orderCredit).toEqual(credit.length > 0 ? expect.objectContaining({ limit: 7 }) : {});
});

test('a change of store loads its photo targets, as the last ones are gone', async () => {
  const { hook, calls } = open({ flags: ['Activities.StoreExecutionEnabled'] });
  await act(async () => hook().handleCurrentStoreChange('2'));
  expect(calls('perfectstore/storeexecution')).toMatchObject([{ url: 'perfectstore/storeexecution/2?' }]);
});

test('the credit is loaded again every hour, until the store changes in any way or the screen closes', async () => {
  jest.useFakeTimers();
  const { hook, calls, unmount } = open();
  // One hour is one creditManagementAPICallTime. The async act lets the answers to the timed loads
  // settle between the ticks.
  const hours = (count: number) => act(() => jest.advanceTimersByTimeAsync(count * creditManagementAPICallTime));
  const loads = () => calls('credit-management').length;
  await act(async () => hook().handleCurrentStoreChange('2'));
  await hours(2);
  // One load at the change itself and one after each of the two hours.
  expect(loads()).toBe(3);

  await act(() => hook().handleUpdateStoreNickName({ storename: 'Corner' }, '2'));
  await hours(2);
  // Saving a nickname changes the current store's data, which ends the timer, so two more hours
  // add nothing to the 3.
  expect(loads()).toBe(3);

  await act(async () => hook().handleCurrentStoreChange('1'));
  await hours(1);
  unmount();
  await hours(2);
  // The change back to store 1 makes 4 and its first hour 5. The two hours after the unmount add
  // none.
  expect(loads()).toBe(5);
  jest.useRealTimers();
});

test('a picture belongs to its store', async () => {
  const { hook, store } = open();
  act(() => hook().setStoreImage({ path: 'file:///picked.jpg', data: 'AAAA' }));
  // Until it is uploaded, a picked picture stands beside the stored address and doesn't replace
  // it.
  expect([hook().imageURL, hook().storeImage?.path]).toEqual(['https://pictures.test/1.png', 'file:///picked.jpg']);
  await act(async () => hook().handleCurrentStoreChange('2'));
  // The change drops the picked picture, and store 2 has no stored one to show.
  expect([hook().imageURL, hook().storeImage]).toEqual(['', undefined]);

  await act(() => hook().handleUploadStoreImage('AAAA', '2'));
  expect(hook()).toMatchObject({
    imageURL: 'https://pictures.test/new.png',
    isImageUpdate: false,
    storeImageUploadSuccess: true,
  });
  // Only the entry of store 2 takes the new address; its neighbours keep theirs.
  expect(store.getState().store.allStores.map(({ image }) => image)).toEqual([
    'https://pictures.test/1.png',
    'https://pictures.test/new.png',
    undefined,
  ]);
});

test('a picture that could not be stored is dropped', async () => {
  const { hook } = open();
  answerCalls({ [saved]: [500] });
  act(() => hook().setStoreImage({ path: 'file:///picked.jpg', data: 'AAAA' }));
  await act(() => hook().handleUploadStoreImage('AAAA', '1'));
  expect(hook()).toMatchObject({
    storeImage: undefined,
    imageURL: 'https://pictures.test/1.png',
    storeImageUploadSuccess: false,
  });
});

test('a nickname is shown once it is saved, and a failure is told', async () => {
  const { hook, store } = open();
  const shown = () => [hook().showSuccessPopup, hook().currentStore.name];
  answerCalls({ [saved]: [500] });
  await act(() => hook().handleUpdateStoreNickName({ storename: 'Corner' }, '1'));
  expect(shown()).toEqual([false, 'Store 1']);
  // The overlay that tells of the failure may open only after the update has settled, hence the
  // wait.
  await waitFor(() => expect(store.getState().overlay.showOverlay).toBe(true));
  answerCalls(answers);
  await act(() => hook().handleUpdateStoreNickName({ storename: 'Corner' }, '1'));
  expect(shown()).toEqual([true, 'Corner']);
});

test('a list shows the first stores or all of them, and a choice among all leads back', async () => {
  const many: Store[] = ['1', '2', '3', '4'].map(id => testStore(id));
  const short = open();
  act(() => short.hook().handleStoreList(many));
  act(() => short.hook().handleStoreList([]));
  // Four stores were handed over, but without showAll the list is cut to three, and the empty list
  // given afterwards doesn't clear it.
  expect(short.hook().storeData).toHaveLength(3);
  await act(async () => short.hook().handleCurrentStoreChange('2'));
  // Both hooks share one navigation mock, so this has to be checked before the long list
  // redirects.
  expect(mockNavigate.RedirectToView).not.toHaveBeenCalled();

  const long = open({ showAll: true });
  act(() => long.hook().handleStoreList(many));
  expect(long.hook().storeData).toHaveLength(4);
  const { scrollToTop } = long.hook();
  await act(async () => long.hook().handleCurrentStoreChange('2'));
  expect(mockNavigate.RedirectToView).toHaveBeenCalledWith(views.myStores);
  // The value is flipped at a choice, not set to true, so what matters to its reader is the
  // change.
  expect(long.hook().scrollToTop).toBe(!scrollToTop);
});
