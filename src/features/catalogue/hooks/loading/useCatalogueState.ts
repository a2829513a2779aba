import { useContext } from 'react';

import type { LoadState } from '@/hooks/loading/loadState';

import { CatalogueContext } from './CatalogueContext';

/** The state of something that `CatalogueLoading` loads, and can be asked for again. */
export function useCatalogueState(status: 'pending' | 'loaded' | 'failed'): LoadState {
  const loading = useContext(CatalogueContext);
  return status === 'failed' ? { tryAgain: () => loading.current?.askAgain() } : status;
}
