import { memo, type Ref, useEffect, useImperativeHandle } from 'react';

import { useExpiration } from '@/features/basket/hooks/useExpiration';
import type { CatalogueLoadingHandle } from '@/features/catalogue/hooks/loading/CatalogueContext';
import { useCatalogueLoading } from '@/features/catalogue/hooks/loading/useCatalogueLoading';
import { ordersUnderWay } from '@/features/checkout/ordersUnderWay';
import { useSuggestedOrderLoading } from '@/features/suggestedOrder/hooks/useSuggestedOrderLoading';
import { onReturnToApp } from '@/hooks/device/useForeground';
import { useStableHandler } from '@/hooks/useStableHandler';
import { unasked } from '@/state/calls/unasked';
import { news } from '@/state/notifications/news';

/** Draws nothing. It stands beside the tabs, because a hidden tab is frozen and the store is changed from any. */
export const CatalogueLoading = memo(function CatalogueLoading({ ref }: { ref?: Ref<CatalogueLoadingHandle> }) {
  const { renewForToday, loadNews, ...loading } = useCatalogueLoading();
  const suggestedOrder = useSuggestedOrderLoading();
  const dropExpired = useExpiration();

  const lookAtDay = useStableHandler(() => {
    // A card may be held for the very lines and prices that are being ordered.
    if (ordersUnderWay.size > 0) return;
    dropExpired();
    renewForToday();
  });
  // Not when the connection returns: somebody may be filling the basket.
  useEffect(() => onReturnToApp(() => unasked(lookAtDay)), [lookAtDay]);

  // The basket stays. An order that is on its way goes first, and the next look at the day loads them.
  const loadNewPromotions = useStableHandler(() => loadNews(() => ordersUnderWay.size > 0));
  useEffect(() => news.listen('promotions', loadNewPromotions), [loadNewPromotions]);

  useImperativeHandle(ref, () => ({
    ...loading,
    lookAtDay,
    askAgain() {
      loading.askAgain();
      suggestedOrder.askAgain();
    },
  }));
  return null;
});
