import { memo, type Ref, useImperativeHandle } from 'react';

import { useCatalogueLoading } from '@/features/catalogue/hooks/loading/useCatalogueLoading';
import { useSuggestedOrderLoading } from '@/features/suggestedOrder/hooks/useSuggestedOrderLoading';

export interface CatalogueLoadingHandle {
  /** Repeats the loads that failed. */
  askAgain(): void;
}

/** Draws nothing. It stands beside the tabs, because a hidden tab is frozen and the store is changed from any. */
export const CatalogueLoading = memo(function CatalogueLoading({ ref }: { ref?: Ref<CatalogueLoadingHandle> }) {
  const loading = useCatalogueLoading();
  const suggestedOrder = useSuggestedOrderLoading();
  useImperativeHandle(ref, () => ({
    askAgain() {
      loading.askAgain();
      suggestedOrder.askAgain();
    },
  }));
  return null;
});
