import { useMemo } from 'react';

import { createReduxApi } from '@/state/calls/reduxApi';
import { currentStoreId } from '@/state/currentStoreId';
import { useAppSelector, useAppStore } from '@/state/hooks';

/** Its members change with the current store and with nothing else, so effects that load for a store depend on them. */
export function useReduxApi() {
  const store = useAppStore();
  const storeId = useAppSelector(currentStoreId);
  const changes = useAppSelector(state => state.store.changes);
  // biome-ignore lint/correctness/useExhaustiveDependencies: only the store's change counts, the calls read it themselves.
  return useMemo(() => createReduxApi(store), [store, storeId, changes]);
}
