import { createContext, type RefObject } from 'react';

import type { useCatalogueLoading } from './useCatalogueLoading';

export type CatalogueLoadingHandle = ReturnType<typeof useCatalogueLoading>;

/** The one `CatalogueLoading`, for the screens in the tabs that it stands beside. */
export const CatalogueContext = createContext<RefObject<CatalogueLoadingHandle | null>>({ current: null });
