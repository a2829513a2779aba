import { memo, type Ref, useImperativeHandle } from 'react';

import type { CatalogueLoadingHandle } from '@/features/catalogue/hooks/loading/CatalogueContext';
import { useCatalogueLoading } from '@/features/catalogue/hooks/loading/useCatalogueLoading';
import { useSuggestedOrderLoading } from '@/features/suggestedOrder/hooks/useSuggestedOrderLoading';

/** Draws nothing. It stands beside the tabs, because a hidden tab is frozen and the store is changed from any. */
export const CatalogueLoading = memo(function CatalogueLoading({ ref }: { ref?: Ref<CatalogueLoadingHandle> }) {
  const loading = useCatalogueLoading();
  const suggestedOrder = useSuggestedOrderLoading();
  useImperativeHandle(ref, () => ({
    ...loading,
    askAgain() {
      loading.askAgain();
      suggestedOrder.askAgain();
    },
  }));
  return null;
});
