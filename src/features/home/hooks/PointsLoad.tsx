import { createContext, type ReactNode, useMemo } from 'react';

import { useBalanceLoader } from '@/features/points/hooks/useBalance';
import type { LoadState } from '@/hooks/loading/loadState';
import { useLoad } from '@/hooks/loading/useLoad';
import { currentStoreId } from '@/state/currentStoreId';
import { useAppSelector } from '@/state/hooks';

interface PointsLoad {
  isLoading: boolean;
  loadState: LoadState;
}

/** How the load of the store's points stands, for Home's two sections that wait for it. */
export const PointsLoadContext = createContext<PointsLoad>({ isLoading: false, loadState: 'pending' });

/** Loads the points at each visit to Home. Apart from it, so that an answer does not draw all of Home again. */
export function PointsLoadProvider({ children }: { children: ReactNode }) {
  const storeId = useAppSelector(currentStoreId);
  const load = useBalanceLoader();
  // Until they come, the balance is what the account said. Points are also earned without the app's doing.
  const points = useLoad(storeId ? load : undefined, { isQuiet: true, atEveryVisit: true });
  const isLoading = points.isLoading && !points.data;
  const { loadState } = points;
  const context = useMemo(() => ({ isLoading, loadState }), [isLoading, loadState]);
  return <PointsLoadContext value={context}>{children}</PointsLoadContext>;
}
