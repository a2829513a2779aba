/*
 * Tests when the catalogue filter sends a request and what remains after the screen is left. The
 * back end is mocked and the timers are fake, so each test decides whether an answer has come.
 */
import { act, renderHook } from '@testing-library/react-native';

import { defaultRewardsRequest } from '@/features/rewards/catalogueRequest';
import { answerCalls } from '@/testing/answerCalls';
import { inScreen } from '@/testing/inScreen';
import { oneReward, shopWithPoints } from '@/testing/rewardShop';
import { setMarket } from '@/testing/setMarket';

import { useRewardCatalogue } from './useRewardCatalogue';
import { useRewardCatalogueFilter } from './useRewardCatalogueFilter';
import { useRewardLoader } from './useRewardLoader';

jest.mock('@/api/clients/send', () => ({ ...jest.requireActual('@/api/clients/send'), send: jest.fn() }));

/**
 * Longer than the pause of 400 ms before a filter's request, and it lets the answer arrive too.
 */
const pass = () => act(() => jest.advanceTimersByTimeAsync(1000));

const asked = (backEnd: ReturnType<typeof answerCalls>) => {
  // The request for bonus rewards has no order.
  const orders = backEnd.mock.calls.flatMap(([{ url }]) => /order=(\w+)/.exec(url)?.[1] ?? []);
  // Each reading starts from nothing, so a check sees only the requests since the last one.
  backEnd.mockClear();
  return orders;
};

/**
 * Only selects the second order in the sheet; nothing is requested until onShowResult.
 */
function pressDearestFirst({ sheet }: ReturnType<typeof useRewardCatalogueFilter>) {
  const [sort] = sheet.filterArray;
  const item = sort?.type === 'radio' ? sort.list[1] : undefined;
  if (!item) throw new Error('The sheet has no order.');
  act(() => sheet.updateFilterArray({ index: 0, type: 'radio', item }));
}

test('a filter loads the list unless that is what it shows: after an order or a failure the same one does', async () => {
  jest.useFakeTimers();
  setMarket('Poland');
  let backEnd = answerCalls(oneReward);
  const store = shopWithPoints();
  const { result } = renderHook(() => ({ filter: useRewardCatalogueFilter(), loader: useRewardLoader() }), {
    wrapper: inScreen(store).wrapper,
  });
  await pass();
  // Looks the back end up on each call, because the test replaces it.
  const requests = () => asked(backEnd);
  const showDearestFirst = async () => {
    pressDearestFirst(result.current.filter);
    act(() => result.current.filter.sheet.onShowResult());
    await pass();
  };

  // Throws away the request of the first load.
  requests();
  await showDearestFirst();
  await showDearestFirst();
  // One request for two tries: the second equals the filter in force and is skipped.
  expect(requests()).toEqual(['desc']);

  // Loads the whole catalogue past the filter hook, so the same filter is no longer what the list
  // shows and has to be requested again.
  await act(() => result.current.loader.getAllRewards({ request: defaultRewardsRequest }));
  await showDearestFirst();
  expect(requests()).toEqual(['asc', 'desc']);

  // With no answers the load fails and the catalogue is missing, so no request is in force. The
  // new back end below does not count that failed call.
  backEnd = answerCalls({});
  await act(() => result.current.loader.getAllRewards({ request: defaultRewardsRequest }));
  backEnd = answerCalls(oneReward);
  await showDearestFirst();
  expect(requests()).toEqual(['desc']);
});

// At time 0 the user leaves within the pause. The request still goes out afterwards, and its
// filtered result must be discarded.
test.each([
  { when: 'after the answer', time: 1000 },
  { when: 'before the answer', time: 0 },
])('who leaves a filtered list $when finds the whole one, which nobody asks for', async ({ time }) => {
  jest.useFakeTimers();
  setMarket('Spain');
  answerCalls({ rewards: [200, { items: [{ id: 1 }, { id: 2 }] }] });
  const { wrapper, navigation } = inScreen(shopWithPoints());
  const { result } = renderHook(() => ({ filter: useRewardCatalogueFilter(), ...useRewardCatalogue() }), { wrapper });
  const listed = () => result.current.rewardsList.map(({ id }) => id);
  await pass();
  expect(listed()).toEqual([1, 2]);

  const backEnd = answerCalls(oneReward);
  pressDearestFirst(result.current.filter);
  act(() => result.current.filter.sheet.onShowResult());
  await act(() => jest.advanceTimersByTimeAsync(time));
  expect(listed()).toEqual(time ? [1] : [1, 2]);
  // Going to another screen takes the focus away, which clears the filter.
  await act(async () => navigation.navigate('bottomTab'));
  await pass();
  await act(async () => navigation.goBack());
  await pass();
  // The whole list is back although "desc" is the only order requested, so it came from the store.
  expect([listed(), asked(backEnd)]).toEqual([[1, 2], ['desc']]);
});
