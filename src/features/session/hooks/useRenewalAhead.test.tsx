/*
 * Mounts the hook under fake timers with a stubbed `network.listen` and counts the calls of a
 * mocked `renewAhead`, first in front, then in the background and after unmounting.
 */
import { renderHook } from '@testing-library/react-native';
import { AppState, type AppStateStatus } from 'react-native';

import { renewAhead } from '@/features/session/renewal/renewAhead';
import { network } from '@/platform/network';
import { appProviders } from '@/testing/appProviders';
import { createTestStore } from '@/testing/createTestStore';

import { useRenewalAhead } from './useRenewalAhead';

// The result is dispatched to a real test store, so the mock hands back an empty thunk.
jest.mock('@/features/session/renewal/renewAhead', () => ({ renewAhead: jest.fn(() => () => {}) }));

test('looks at the session each minute and when the connection is back, while the app is in front', () => {
  jest.useFakeTimers();
  const listen = jest.spyOn(network, 'listen').mockReturnValue(() => {});
  const enter = (currentState: AppStateStatus) => Object.assign(AppState, { currentState });
  enter('active');
  const { unmount } = renderHook(useRenewalAhead, { wrapper: appProviders(createTestStore()) });
  jest.advanceTimersByTime(120_000);
  // One look on mounting and one after each full minute: 1 + 2 = 3.
  expect(renewAhead).toHaveBeenCalledTimes(3);
  // Losing the connection adds nothing, its return adds one: 3 becomes 4.
  for (const isConnected of [false, true]) listen.mock.calls[0]?.[0](isConnected);
  expect(renewAhead).toHaveBeenCalledTimes(4);

  enter('background');
  jest.advanceTimersByTime(120_000);
  // In front again before unmounting, or a timer left running would go unnoticed below.
  enter('active');
  unmount();
  jest.advanceTimersByTime(120_000);
  expect(renewAhead).toHaveBeenCalledTimes(4);
});
