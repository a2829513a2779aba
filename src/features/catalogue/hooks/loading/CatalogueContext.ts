import { createContext, type RefObject } from 'react';

import type { useCatalogueLoading } from './useCatalogueLoading';

export type CatalogueLoadingHandle = Omit<ReturnType<typeof useCatalogueLoading>, 'renewForToday' | 'loadNews'> & {
  /** Basket and prices hold for their day: those of another one go. */
  lookAtDay(): void;
};

/** The one `CatalogueLoading`, which stands beside the tabs, for every screen. */
export const CatalogueContext = createContext<RefObject<CatalogueLoadingHandle | null>>({ current: null });
