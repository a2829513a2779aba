/*
 * Checks that steps are passed over on Home alone. With one store and no suggested order both
 * skips apply there, so step 2 jumps over 3 and 4 to 5, while the order screen goes on to 3 with
 * the same store.
 */
import { act, renderHook } from '@testing-library/react-native';

import { appProviders } from '@/testing/appProviders';
import { createTestStore } from '@/testing/createTestStore';
import { setMarket } from '@/testing/setMarket';

import { useTutorial } from './useTutorial';

test.each([
  ['home', 5],
  ['order', 3],
] as const)('with one store and no suggested order, step 2 on %s leads to step %i', (screen, step) => {
  setMarket('Spain');
  const store = createTestStore({ store: { allStores: [{ storeId: '100' }] }, tutorial: { screen, tutorialStep: 2 } });
  const { result } = renderHook(useTutorial, { wrapper: appProviders(store) });
  act(() => void result.current.tutorialNextStep());
  expect(result.current.tutorialStep).toBe(step);
});
