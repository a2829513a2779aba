import { act, renderHook } from '@testing-library/react-native';

import { defaultRewardsRequest } from '@/features/rewards/catalogueRequest';
import { answerCalls } from '@/testing/answerCalls';
import { inScreen } from '@/testing/inScreen';
import { oneReward, shopWithPoints } from '@/testing/rewardShop';
import { setMarket } from '@/testing/setMarket';

import { useRewardCatalogueFilter } from './useRewardCatalogueFilter';
import { useRewardLoader } from './useRewardLoader';

jest.mock('@/api/clients/send', () => ({ ...jest.requireActual('@/api/clients/send'), send: jest.fn() }));

const pass = () => act(() => jest.advanceTimersByTimeAsync(1000));

test('a filter loads the list unless that is what it shows: after an order or a failure the same one does', async () => {
  jest.useFakeTimers();
  setMarket('Poland');
  let backEnd = answerCalls(oneReward);
  const store = shopWithPoints();
  const { result } = renderHook(() => ({ filter: useRewardCatalogueFilter(), loader: useRewardLoader() }), {
    wrapper: inScreen(store).wrapper,
  });
  await pass();
  const requests = () => {
    // The request for bonus rewards has no order.
    const orders = backEnd.mock.calls.flatMap(([{ url }]) => /order=(\w+)/.exec(url)?.[1] ?? []);
    backEnd.mockClear();
    return orders;
  };
  const showDearestFirst = async () => {
    const [sort] = result.current.filter.sheet.filterArray;
    const item = sort?.type === 'radio' ? sort.list[1] : undefined;
    if (!item) throw new Error('The sheet has no order.');
    act(() => result.current.filter.sheet.updateFilterArray({ index: 0, type: 'radio', item }));
    act(() => result.current.filter.sheet.onShowResult());
    await pass();
  };

  requests();
  await showDearestFirst();
  await showDearestFirst();
  expect(requests()).toEqual(['desc']);

  await act(() => result.current.loader.getAllRewards({ request: defaultRewardsRequest }));
  await showDearestFirst();
  expect(requests()).toEqual(['asc', 'desc']);

  backEnd = answerCalls({});
  await act(() => result.current.loader.getAllRewards({ request: defaultRewardsRequest }));
  backEnd = answerCalls(oneReward);
  await showDearestFirst();
  expect(requests()).toEqual(['desc']);
});
