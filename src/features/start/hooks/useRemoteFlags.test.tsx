/*
 * Runs the hook on fake timers against a mocked `send` and counts the calls that reach the back
 * end. Both a failure and an empty list have to lead to another try.
 */
import { act, renderHook } from '@testing-library/react-native';

import { answerCalls } from '@/testing/answerCalls';
import { appProviders } from '@/testing/appProviders';
import { createTestStore } from '@/testing/createTestStore';

import { useRemoteFlags } from './useRemoteFlags';

// Only `send` is replaced; the module's other exports stay real.
jest.mock('@/api/clients/send', () => ({ ...jest.requireActual('@/api/clients/send'), send: jest.fn() }));
jest.useFakeTimers();

const pass = (milliseconds: number) => act(() => jest.advanceTimersByTimeAsync(milliseconds));

test.each([
  ['a failure', [500]],
  ['an empty list', [200, { featureFlags: [] }]],
] as const)('after %s the flags are asked for again, until there are some', async (_what, answer) => {
  const backEnd = answerCalls({ featuresList: [...answer] });
  const wrapper = appProviders(createTestStore());
  const { rerender } = renderHook((areMissing: boolean) => useRemoteFlags(areMissing), { initialProps: true, wrapper });
  // At 19 seconds there is still one call; the second comes by 20.
  await pass(19_000);
  expect(backEnd).toHaveBeenCalledTimes(1);
  await pass(1000);
  expect(backEnd).toHaveBeenCalledTimes(2);

  // Once the flags are no longer missing, the waiting timer must be dropped: another 20 seconds
  // bring no third call.
  rerender(false);
  await pass(20_000);
  expect(backEnd).toHaveBeenCalledTimes(2);
});
