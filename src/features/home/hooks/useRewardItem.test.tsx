import { act, renderHook } from '@testing-library/react-native';

import { defaultRewardsRequest } from '@/features/rewards/catalogueRequest';
import { useRewardLoader } from '@/features/rewards/hooks/useRewardLoader';
import { answerCalls } from '@/testing/answerCalls';
import { createTestStore } from '@/testing/createTestStore';
import { inScreen } from '@/testing/inScreen';
import { setMarket } from '@/testing/setMarket';

import { useRewardItem } from './useRewardItem';

jest.mock('@/api/clients/send', () => ({ ...jest.requireActual('@/api/clients/send'), send: jest.fn() }));

const answer: Parameters<typeof answerCalls>[0] = { rewards: [200, { items: [{ id: 1, points: 1, inStock: true }] }] };

test('the next visit brings back the rewards that a failed load of another screen has taken away', async () => {
  jest.useFakeTimers();
  setMarket('Poland');
  let backEnd = answerCalls(answer);
  const store = createTestStore({
    user: { loginstatus: true, userRewardPointsCalled: true },
    store: { currentStore: { storeId: '100' }, currentStoreId: '100' },
  });
  const { wrapper, navigation } = inScreen(store);
  const { result } = renderHook(() => ({ home: useRewardItem(), loader: useRewardLoader() }), { wrapper });
  const pass = () => act(() => jest.advanceTimersByTimeAsync(1000));
  const visitAgain = async () => {
    await act(async () => navigation.navigate('bottomTab'));
    await pass();
    await act(async () => navigation.goBack());
    await pass();
  };
  await pass();
  const loads = () => backEnd.mock.calls.filter(([{ url }]) => /order=/.test(url ?? '')).length;
  expect([result.current.home.allRewardsChunk.length, loads()]).toEqual([1, 1]);

  answerCalls({});
  await act(() => result.current.loader.getAllRewards({ request: defaultRewardsRequest, isQuiet: true }));
  expect(result.current.home.allRewardsChunk).toEqual([]);

  backEnd = answerCalls(answer);
  backEnd.mockClear();
  await visitAgain();
  await visitAgain();
  expect([result.current.home.allRewardsChunk.length, loads()]).toEqual([1, 1]);
});
