/*
 * Counts the calls that the hook sends when it first renders, for five combinations of known
 * stores and held load state. Each case fills a test store, answers the network with a promise
 * that stays open and compares the requested addresses with the expected number.
 */
import { renderHook } from '@testing-library/react-native';

import type { ActivityState } from '@/features/activities/types';
import { answerCalls } from '@/testing/answerCalls';
import { createTestStore } from '@/testing/createTestStore';
import { inScreen } from '@/testing/inScreen';
import { setMarket } from '@/testing/setMarket';

import { useTargetCompleteModal } from './useTargetCompleteModal';

jest.mock('@/api/clients/send', () => ({ ...jest.requireActual('@/api/clients/send'), send: jest.fn() }));
jest.mock('@/hooks/navigation/useNavigate', () => ({ useNavigate: () => ({}) }));

// The last column is the number of loads: held targets of a single store are fetched again, those
// of several stores are not.
test.each<[string, string[], ActivityState['targetsLoad'], number]>([
  ['several stores, in a resumed session', ['1', '2'], undefined, 1],
  ['several stores, after a failed load', ['1', '2'], { hasFailed: true }, 1],
  ['several stores, while the targets load', ['1', '2'], { isLoading: true }, 0],
  ['several stores, with the targets held', ['1', '2'], { hasFailed: false }, 0],
  ['one store, with the targets held', ['2'], { hasFailed: false }, 1],
])("Home's loads of the current store's targets: %s", async (_, storeIds, targetsLoad, loads) => {
  setMarket('Poland');
  // Without an answer, nothing that a finished load would change can add calls.
  const backEnd = answerCalls({}).mockReturnValue(new Promise(() => {}));
  const store = createTestStore({
    user: { loginstatus: true },
    store: { stores: storeIds.map(storeId => ({ storeId })), currentStore: { storeId: '2' } },
    activity: { targetsLoad },
  });
  await renderHook(useTargetCompleteModal, inScreen(store));
  // Zero loads compares with an empty array, so a call to another address fails the case too.
  expect(backEnd.mock.calls.map(([{ url }]) => url)).toEqual(
    Array(loads).fill(expect.stringMatching(/^perfectstore\/storeexecution\b.*\b2\b/)),
  );
});
