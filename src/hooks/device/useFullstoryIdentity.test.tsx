/*
 * Sends a row of store changes through a bare Redux store and compares what the recorder was told.
 */
import { act, renderHook } from '@testing-library/react-native';
import type { ReactNode } from 'react';
import { Provider } from 'react-redux';
import { createStore } from 'redux';

import { useFullstoryIdentity } from './useFullstoryIdentity';

test('the recorder follows the current store, also in a development build', () => {
  const store = createStore((_state: unknown, { type }: { type: string }) => ({
    store: { currentStore: type.startsWith('store ') ? { storeId: type.slice(6) } : {} },
  }));
  const wrapper = ({ children }: { children: ReactNode }) => <Provider store={store}>{children}</Provider>;
  renderHook(useFullstoryIdentity, { wrapper });
  for (const type of ['store A', 'store B', 'store A', 'signed out', 'store A'])
    act(() => void store.dispatch({ type }));
  // Five actions, three messages: signed out has no store id and sends nothing, and the last A
  // equals the one sent before it.
  expect(globalThis.recording?.userVariables).toEqual([{ storeId: 'A' }, { storeId: 'B' }, { storeId: 'A' }]);
});
