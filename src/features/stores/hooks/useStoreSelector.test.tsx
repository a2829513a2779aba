/*
 * Tests the choice of a store after a sign-in, partly on the hook alone and partly through the
 * `StoreSelection` screen. `signIn` sets the market and builds the state and its wrapper; `open`
 * renders the hook on top of that, while the screen tests render the view in the same wrapper. The
 * sending of calls, the header, the navigation and the log-out are replaced, so the outcome is
 * read from what these mocks were called with and from the state.
 */
import { act, fireEvent, render, renderHook, screen } from '@testing-library/react-native';

import { growthBookFeatureFlags } from '@/config/flags/experiments';
import type { Market } from '@/config/markets';
import { views } from '@/config/routes/views';
import { handleLogOut } from '@/features/session/signIn/signOut';
import type { Store } from '@/features/session/types';
import { testStore } from '@/features/stores/testStores';
import { StoreSelection } from '@/features/stores/views/StoreSelection';
import { links } from '@/platform/links';
import { StorageService } from '@/state/storage/StorageService';
import { answerCalls } from '@/testing/answerCalls';
import { createTestStore } from '@/testing/createTestStore';
import { inScreen } from '@/testing/inScreen';
import { setMarket } from '@/testing/setMarket';

import { useStoreSelector } from './useStoreSelector';

jest.mock('@/api/clients/send', () => ({ ...jest.requireActual('@/api/clients/send'), send: jest.fn() }));
// The outer function counts the log-outs; the thunk it returns can be dispatched but does nothing,
// so the state stays for the checks.
jest.mock('@/features/session/signIn/signOut', () => ({ handleLogOut: jest.fn(() => () => {}) }));

jest.mock('@/components/organisms/Header', () => ({ Header: () => null }));

/**
 * Jest lets a mock factory use an outer variable only if its name begins with `mock`. As one
 * shared object, it also lets the tests see the calls that the code made.
 */
const mockNavigate = { RedirectToView: jest.fn(), ResetToInitial: jest.fn() };
jest.mock('@/hooks/navigation/useNavigate', () => ({ useNavigate: () => mockNavigate }));

// Clears the recorded calls but keeps the implementations, so `handleLogOut` still returns its
// thunk.
beforeEach(jest.clearAllMocks);

function signIn(allStores: Store[], market: Market = 'Poland') {
  setMarket(market);
  const [first] = allStores;
  // `currentStoreId` matches none of the stores, so choosing any of them, even the first, counts
  // as a change.
  const store = createTestStore({
    store: { allStores, stores: allStores, currentStore: first, currentStoreId: 'last' },
    global: {
      currentLanguage: 'en',
      translation: { store_not_verified_label: { en: 'Not verified' }, check_status_label: { en: 'Check' } },
      featureFlags: [{ uid: 'FF.Russia.Registration.JiraValidation', enable: 'https://general.test' }],
    },
  });
  return { store, wrapper: inScreen(store, [growthBookFeatureFlags.BFF_CREDIT_MANAGEMENT]).wrapper };
}

function open(allStores: Store[], { market, from }: { market?: Market; from?: typeof views.registration } = {}) {
  const { store, wrapper } = signIn(allStores, market);
  const { result } = renderHook(() => useStoreSelector(from, market === 'Russia'), { wrapper });
  return { store, selector: () => result.current };
}

/**
 * Five, so that two are left over: the card starts with three, and 4 and 5 can be reached only
 * through the sheet.
 */
const stores = ['1', '2', '3', '4', '5'].map(id => testStore(id));

test('the next screen finds the chosen store, and every call goes out for it', async () => {
  const backEnd = answerCalls({
    'credit-management': [200, { creditLimit: 500 }],
    'points/4': [200, { rewardPoints: 9 }],
  });
  // Without store 1, store 4 comes third and so is still among the three on the card.
  const { store, wrapper } = signIn(stores.slice(1));
  render(<StoreSelection />, { wrapper });
  // Set to true beforehand, so that the `false` expected later can only come from the step to the
  // next screen.
  await StorageService.setLocalItem('storeSelector', true);
  // The check runs inside the navigation itself. Looking at the state afterwards would not show
  // that the store had changed before the next screen opened.
  mockNavigate.ResetToInitial.mockImplementationOnce(() => {
    expect(store.getState().store).toMatchObject({ currentStoreId: '4', currentStore: { storeId: '4' } });
  });

  const next = screen.getByTestId('store_selection_next_step');
  expect(next).toBeDisabled();
  fireEvent.press(screen.getByTestId('store_selection_option_4'));
  await act(async () => fireEvent.press(next));
  expect(mockNavigate.ResetToInitial.mock.calls).toEqual([[views.MainTab]]);
  expect(StorageService.getLocalItem('storeSelector')).toBe(false);
  // Compares order as well as content: credit first, then points, both with store 4 in the header.
  expect(backEnd.mock.calls.map(([{ url, headers }]) => [url, headers?.storeId])).toEqual([
    ['credit-management?payerId=P4', '4'],
    ['points/4', '4'],
  ]);
  expect(store.getState().order.orderCredit).toMatchObject({ limit: 500 });
  expect(store.getState().store.currentStore.points).toBe(9);
});

test('after a registration the tour comes first; an away-from-home store reports no log-in', async () => {
  const backEnd = answerCalls({});
  const { selector } = open([testStore('1'), testStore('2', { afhStore: true })], { from: views.registration });
  act(() => selector().handleSelectedStore('2'));
  await act(async () => selector().checkRedirection());
  expect(mockNavigate.RedirectToView).toHaveBeenCalledWith(views.OnBoarding, { isDisableBackButton: false });
  // The credit is loaded as for other stores; the missing `points/2` is the log-in that was not
  // reported.
  expect(backEnd.mock.calls.map(([{ url }]) => url)).toEqual(['credit-management?payerId=P2']);
});

test('only a confirmed choice of the sheet stays', () => {
  const { selector } = open(stores);
  // Joins the ids on the card into one string, so '123' means stores 1, 2 and 3 in that order.
  const state = () => ({
    card: selector()
      .storeData.map(({ storeId }) => storeId)
      .join(''),
    chosen: selector().selectedStore?.storeId,
    isOpen: selector().showStoreDropDown,
  });
  // Opens the sheet and selects in it, but leaves the confirming to the test.
  const choose = (id: string) => {
    act(() => selector().handleViewAllStores());
    act(() => selector().handleSelectedStore(id));
  };
  // Chosen on the card with the sheet closed, so it stands without a confirmation and is what a
  // dropped choice falls back to.
  act(() => selector().handleSelectedStore('1'));

  choose('5');
  act(() => selector().getSearchedStoresList('store 5'));
  expect(selector().searchedStores).toEqual([stores[4]]);
  // Closing without a confirmation brings back store 1 and empties the search too.
  act(() => selector().onStorePopupClose());
  expect(state()).toEqual({ card: '123', chosen: '1', isOpen: false });
  expect([selector().searchText, selector().searchedStores]).toEqual(['', []]);

  choose('5');
  act(() => selector().handleConfirmStore());
  // Once confirmed, a store from outside the first three takes the card for itself.
  expect(state()).toEqual({ card: '5', chosen: '5', isOpen: false });

  act(() => selector().handleViewAllStores());
  // Clearing works at once, with the sheet still open, and closing it afterwards does not bring
  // store 5 back.
  act(() => selector().onClearAll());
  expect(state()).toEqual({ card: '123', chosen: undefined, isOpen: true });
  act(() => selector().onStorePopupClose());
  expect(state()).toEqual({ card: '123', chosen: undefined, isOpen: false });
});

const waiting = { enrolledJiraStatus: 'In Progress', issueLink: 'https://ticket.test' } as const;

// `allRefused` is true only where neither store can be used. A status of `null` counts as refused,
// while one that is absent does not. The link follows from this: the ticket of the pressed store
// while another store is left, the general link otherwise.
test.each<{ second: Partial<Store>; allRefused: boolean; opened: string }>([
  { second: { enrolledJiraStatus: 'Done' }, allRefused: false, opened: 'https://ticket.test' },
  // Not checked yet.
  { second: {}, allRefused: false, opened: 'https://ticket.test' },
  { second: { enrolledJiraStatus: null }, allRefused: true, opened: 'https://general.test' },
])('beside a store with papers missing, one with $second', async ({ second, allRefused, opened }) => {
  jest.useFakeTimers();
  // Keeps the link from really being opened and answers as if it had been.
  const openLink = jest.spyOn(links, 'open').mockResolvedValue(true);
  const first = testStore('1', waiting);
  const { selector } = open([first, testStore('2', second)], { market: 'Russia' });
  act(() => selector().handleCheckStatusPress(first));
  act(() => jest.runAllTimers());
  expect(selector()).toMatchObject({ showVerificationPopup: true, allStoreJiraValidationFailed: allRefused });

  await act(async () => selector().handleJiraCheckStatus());
  expect(openLink.mock.calls).toEqual([[opened]]);
  // Opening the link leaves the pop-up in place; it goes only when it is closed.
  expect(selector().showVerificationPopup).toBe(true);
  act(() => selector().closeVerificationModal());
  act(() => jest.runAllTimers());
  expect(selector().showVerificationPopup).toBe(false);
  // Closing the pop-up signs the user out only when no store is left to choose.
  expect(handleLogOut).toHaveBeenCalledTimes(allRefused ? 1 : 0);
  jest.useRealTimers();
});

test('"back" signs nobody out whose stores all have papers missing', async () => {
  jest.useFakeTimers();
  const { wrapper } = signIn([testStore('1', waiting)], 'Russia');
  render(<StoreSelection />, { wrapper });
  fireEvent.press(screen.getByText('Check'));
  act(() => jest.runAllTimers());
  // React Native's `Modal` reports the back button of Android through `requestClose`. Unlike
  // `closeVerificationModal` in the test above, it must neither close this pop-up nor log out.
  fireEvent(screen.getByTestId('rn_modal'), 'requestClose');
  act(() => jest.runAllTimers());
  expect(screen.getByTestId('rn_modal')).toBeOnTheScreen();
  expect(handleLogOut).not.toHaveBeenCalled();
  jest.useRealTimers();
});
