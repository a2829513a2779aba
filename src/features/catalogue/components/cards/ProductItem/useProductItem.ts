/*
 * Gathers what a product section needs to know: whether to appear, which list of pages to draw and
 * what its see-all button does. A component that calls it also runs the product loader and the
 * credit refresh, so it is more than a reader of the state.
 */
import { useState } from 'react';

import { useEnv } from '@/config/build';
import { salesRouteTypeBrazil } from '@/config/byMarket/delivery';
import { useLocalFeatureFlag } from '@/config/flags/featureFlags';
import { stackViews, views } from '@/config/routes/views';
import { useProductLoader } from '@/features/catalogue/hooks/loading/useProductLoader';
import { useCreditRefresh } from '@/features/stores/hooks/useCreditRefresh';
import { useNavigate } from '@/hooks/navigation/useNavigate';
import { useAppSelector } from '@/state/hooks';

export function useProductItem(isSuggestedSKUCarousel: boolean) {
  const { API_SITE_ID } = useEnv();
  const { isMexico } = useLocalFeatureFlag();
  const { RedirectToView } = useNavigate();
  const { isLoading } = useProductLoader();
  const routeType = useAppSelector(state => state.store.currentStore.routeType);
  // Hands back the array held in the state, not a copy, so this selector causes a redraw only when
  // that list is replaced.
  const productsChunks = useAppSelector(({ productCart: { extraData } }) =>
    isSuggestedSKUCarousel ? extraData.frequentlyBoughtProductsChunks : extraData.productsChunks,
  );
  const [showModal, setShowModal] = useState(false);
  useCreditRefresh();

  // An empty list keeps the section up only while loading lasts; with the `isMexico` flag it stays
  // hidden even when there are pages.
  return {
    isShown: !isMexico && (isLoading || productsChunks.length > 0),
    isLoading,
    productsChunks,
    showModal,
    closeModal: () => setShowModal(false),
    // A null route type opens the modal and leaves the user where they are.
    navigateToOrders() {
      if (salesRouteTypeBrazil(routeType, API_SITE_ID).isRouteTypeNull) setShowModal(true);
      else RedirectToView(stackViews.orderTab, { screen: views.order, params: { screen: views.browseBrands } });
    },
  };
}
