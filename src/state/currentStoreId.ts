import type { StoreState } from '@/features/session/types';

/** The id of the store that the user works for, '' without one. */
export const currentStoreId = (state: { store: Pick<StoreState, 'currentStore'> }): string =>
  state.store.currentStore.storeId ?? '';
