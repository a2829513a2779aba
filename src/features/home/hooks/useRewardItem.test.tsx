/*
 * Checks that Home's rewards recover after a load from elsewhere fails and empties the shared
 * list. Home's hook and the loader run side by side on one store, so that a failure of the second
 * is seen by the first.
 */
import { act, renderHook } from '@testing-library/react-native';

import { defaultRewardsRequest } from '@/features/rewards/catalogueRequest';
import { useRewardLoader } from '@/features/rewards/hooks/useRewardLoader';
import { answerCalls } from '@/testing/answerCalls';
import { inScreen } from '@/testing/inScreen';
import { oneReward, shopWithPoints } from '@/testing/rewardShop';
import { setMarket } from '@/testing/setMarket';

import { useRewardItem } from './useRewardItem';

jest.mock('@/api/clients/send', () => ({ ...jest.requireActual('@/api/clients/send'), send: jest.fn() }));

test('the next visit brings back the rewards that a failed load of another screen has taken away', async () => {
  jest.useFakeTimers();
  setMarket('Poland');
  let backEnd = answerCalls(oneReward);
  const store = shopWithPoints();
  const { wrapper, navigation } = inScreen(store);
  const { result } = renderHook(() => ({ home: useRewardItem(), loader: useRewardLoader() }), { wrapper });
  // Moves the fake clock on by a second and lets the promises that wait on it settle.
  const pass = () => act(() => jest.advanceTimersByTimeAsync(1000));
  // Leaves the screen and returns, since a visit begins when the screen gets the focus again.
  const visitAgain = async () => {
    await act(async () => navigation.navigate('bottomTab'));
    await pass();
    await act(async () => navigation.goBack());
    await pass();
  };
  await pass();
  // Reads backEnd at each call, so it counts on the mock assigned last. Only addresses with
  // "order=" count as loads of the rewards.
  const loads = () => backEnd.mock.calls.filter(([{ url }]) => /order=/.test(url ?? '')).length;
  expect([result.current.home.allRewardsChunk.length, loads()]).toEqual([1, 1]);

  // With no answers the load fails, which leaves the list empty for Home too.
  answerCalls({});
  await act(() => result.current.loader.getAllRewards({ request: defaultRewardsRequest, isQuiet: true }));
  expect(result.current.home.allRewardsChunk).toEqual([]);

  backEnd = answerCalls(oneReward);
  backEnd.mockClear();
  // Two visits, but one load is expected: the first brings the rewards back, and the second finds
  // them there.
  await visitAgain();
  await visitAgain();
  expect([result.current.home.allRewardsChunk.length, loads()]).toEqual([1, 1]);
});
