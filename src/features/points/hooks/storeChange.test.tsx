/*
 * Checks that a filter chosen in one store is gone after a change of store, and stays gone on
 * return to the first. The same test runs on the points history and on the offers, through two
 * small hooks that give both one shape. It judges by the address of the last request as well as by
 * what the hook reports.
 */
import { act, renderHook } from '@testing-library/react-native';

import { useOffersView } from '@/features/offers/hooks/useOffersView';
import { setCurrentStore } from '@/features/session/stores/stores';
import type { FilterGroup } from '@/filters/filterTypes';
import { tickedValues } from '@/hooks/multiFilter/groups';
import type { MultiFilterState } from '@/hooks/multiFilter/useMultiFilter';
import { answerCalls } from '@/testing/answerCalls';
import { createTestStore } from '@/testing/createTestStore';
import { inScreen } from '@/testing/inScreen';
import { setMarket } from '@/testing/setMarket';

import { usePointsBreakdown } from './usePointsBreakdown';

jest.mock('@/api/clients/send', () => ({ ...jest.requireActual('@/api/clients/send'), send: jest.fn() }));

/**
 * Two stores of the same type, so nothing but the store itself changes between them.
 */
const shops = ['1', '2'].map(storeId => ({ storeId, permissions: 'CEDO' }));
/**
 * Moves the fake clock on by a second inside `act`, so that timers, answers and the renders they
 * cause are done before the next check.
 */
const pass = () => act(() => jest.advanceTimersByTimeAsync(1000));

/**
 * What the test needs of a list: its filter sheet, whether a filter is active, and which option to
 * pick.
 */
interface FilteredList {
  sheet: Pick<MultiFilterState['sheet'], 'filterArray' | 'updateFilterArray' | 'onShowResult'>;
  isFiltered: boolean;
  /** Something to choose in the sheet. */
  choice: { index: number; type: FilterGroup['type']; position: number };
}

function usePointsHistory(): FilteredList {
  const { sheet, badgeCount } = usePointsBreakdown();
  return { sheet, isFiltered: badgeCount > 0, choice: { index: 1, type: 'calendar', position: 2 } };
}
/**
 * Here an active filter is recognised by ticked values, while the history goes by its badge count.
 */
function useOffers(): FilteredList {
  const { sheet } = useOffersView().filter;
  return {
    sheet,
    isFiltered: tickedValues(sheet.filterArray).length > 0,
    choice: { index: 0, type: 'checkbox', position: 0 },
  };
}

// Each row gives a name, a hook, the address of the list's requests and the parameter that betrays
// a filter.
test.each<[string, () => FilteredList, RegExp, RegExp]>([
  ["the points' history", usePointsHistory, /^activity\/history/, /[?&]date=/],
  ['the offers', useOffers, /^rewards/, /[?&]code=(true|false)/],
])('%s: a filter ends with its store, and does not come back with it', async (_, useList, address, filter) => {
  jest.useFakeTimers();
  setMarket('Chile');
  const backEnd = answerCalls({});
  const store = createTestStore({
    user: { loginstatus: true, userRewardPointsCalled: true },
    store: { currentStore: shops[0], currentStoreId: '1', allStores: shops },
  });
  const { result } = renderHook(useList, { wrapper: inScreen(store).wrapper });
  await pass();
  // Searches from the end for the latest request of this list. If there is none the result is
  // undefined, which `toMatch` rejects even after `not`, so the checks below also demand that a
  // request was made.
  const lastRequest = () => backEnd.mock.calls.map(([{ url }]) => url).findLast(url => address.test(url));
  const changeTo = async (place: number) => {
    const shop = shops[place];
    // Forgets earlier calls, so that a filtered request made before the change can't be taken for
    // a new one.
    backEnd.mockClear();
    act(() => void (shop && store.dispatch(setCurrentStore(shop, store.getState().store.currentStoreId))));
    await pass();
  };

  const { index, type, position } = result.current.choice;
  const item = result.current.sheet.filterArray[index]?.list[position];
  act(() => result.current.sheet.updateFilterArray({ index, type, item }));
  // Needs an `act` of its own: `result.current` is read again here and holds the sheet as it is
  // after the choice above.
  act(() => result.current.sheet.onShowResult());
  await pass();
  // Proves that the filter took effect at first; without this the checks after the change could
  // pass for nothing.
  expect(lastRequest()).toMatch(filter);
  expect(result.current.isFiltered).toBe(true);

  // Goes to the second store and then back to the first, where a remembered filter would show up
  // again.
  for (const place of [1, 0]) {
    await changeTo(place);
    expect(lastRequest()).not.toMatch(filter);
    expect(result.current.isFiltered).toBe(false);
  }
});
