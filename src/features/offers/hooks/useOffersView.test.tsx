/*
 * Checks that a change of store resets the offers' filter and loads the new store's offers
 * unfiltered. It renders the real hook over a test store and replaces only the sending of
 * requests, so the recorded calls show what was asked for which store.
 */
import { act, renderHook } from '@testing-library/react-native';

import { setCurrentStore } from '@/features/session/stores/stores';
import { answerCalls } from '@/testing/answerCalls';
import { createTestStore } from '@/testing/createTestStore';
import { inScreen } from '@/testing/inScreen';
import { setMarket } from '@/testing/setMarket';

import { useOffersView } from './useOffersView';

// The rest of the module stays real. Jest lifts this call above the imports, so the hook already
// gets the mock.
jest.mock('@/api/clients/send', () => ({ ...jest.requireActual('@/api/clients/send'), send: jest.fn() }));

test('another store starts with all its offers and nothing ticked', async () => {
  setMarket('Chile');
  const { mock } = answerCalls({ rewards: [200, { items: [{ id: 1, inStock: true }] }] });
  const store = createTestStore({ user: { loginstatus: true }, store: { currentStore: { storeId: '100' } } });
  const { result } = renderHook(useOffersView, { wrapper: inScreen(store).wrapper });
  // Reads the latest render at each call; a sheet kept in a variable would hold handlers with old
  // groups.
  const sheet = () => result.current.filter.sheet;
  // Puts the store id before the address, so that calls can be told apart by store.
  const asked = () => mock.calls.map(([{ headers, url }]) => `${headers.storeId}: ${url}`);
  const ticks = () => sheet().filterArray.flatMap(({ list }) => list.map(({ isSelected }) => isSelected));

  // Lets the first load settle before the sheet is used.
  await act(async () => {});
  const [group] = sheet().filterArray;
  await act(async () => sheet().updateFilterArray({ index: 0, type: 'checkbox', item: group?.list[0] }));
  // Needs an `act` of its own, since showing results reads the groups of the render that follows
  // the tick.
  await act(async () => sheet().onShowResult());
  expect(ticks()).toEqual([true, false]);
  expect(asked().at(-1)).toBe('100: rewards?rewardType=Loyalty&code=true&plainText=true');

  await act(async () => void store.dispatch(setCurrentStore({ storeId: '200' }, '100')));
  expect(ticks()).toEqual([false, false]);
  // Compares the whole list of calls for store 200, so an extra request that still had `code=true`
  // would fail the test.
  expect(asked().filter(call => call.startsWith('200'))).toEqual([
    '200: rewards?rewardType=Loyalty&code=null&plainText=true',
  ]);
});
