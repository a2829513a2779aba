/*
 * Gathers what the page of one product shows: the product itself, looked up in the priced
 * catalogue by the route's id, and the promotion banners that concern it. Rules and banners come
 * from the state and serve twice, to pick those banners and to work out where a press on one
 * leads.
 */
import { type RouteProp, useFocusEffect, useRoute } from '@react-navigation/native';
import { useCallback, useMemo } from 'react';

import { useEnv } from '@/config/build';
import type { RouteParameters } from '@/config/routes/routeParameters';
import { stackViews, views } from '@/config/routes/views';
import { destinationFromProduct } from '@/features/catalogue/promotions/destinations';
import { bannersOfProduct, selectBanners, selectRules } from '@/features/catalogue/promotions/rules';
import { useNavigate } from '@/hooks/navigation/useNavigate';
import type { Id } from '@/pricing/products/types';
import { useAppSelector } from '@/state/hooks';
import { customData, startCustomTimer, stopCustomTimer } from '@/state/instrumentation';

import { usePricedProducts } from './usePricedProducts';

/**
 * Starts and stops the timer at once, so it records that a visit took place and not how long it
 * lasted. It runs at each focus, not just at the first mount.
 */
function reportVisit(): void {
  startCustomTimer(customData.ProductProof);
  stopCustomTimer(customData.ProductProof);
}

export function useProductProof() {
  const { productId, parent } = useRoute<RouteProp<RouteParameters, 'ProductProof'>>().params ?? {};
  const { API_SITE_ID: siteId } = useEnv();
  const { RedirectToView } = useNavigate();
  const { catalogue } = usePricedProducts();
  // The page stays open in its tab while the store changes.
  const permission = useAppSelector(state => state.store.currentStore.permissions);
  const rules = useAppSelector(selectRules);
  const banners = useAppSelector(selectBanners);
  useFocusEffect(useCallback(reportVisit, []));

  // A route without a `parent` counts as in the tab. From the activity view the order tab has to
  // be reached through `MainTab`, with the destination nested as its screen parameters.
  const isInTab = parent !== views.activity;
  const handlePromotionItemClick = useCallback(
    (promotionID: Id) => {
      const destination = destinationFromProduct(promotionID, { siteId, rules, banners });
      if (isInTab) RedirectToView(stackViews.orderTab, destination);
      else RedirectToView(views.MainTab, { screen: stackViews.orderTab, params: destination });
    },
    [siteId, rules, banners, isInTab, RedirectToView],
  );

  // Ids are compared as strings, so a route id '12' finds the product with id 12. `item` is
  // undefined when the catalogue is still loading or lacks the product.
  return {
    item: useMemo(() => catalogue.find(({ id }) => String(id) === String(productId)), [catalogue, productId]),
    permission,
    isInTab,
    productPromotion: useMemo(
      () => (productId === undefined ? [] : bannersOfProduct(productId, rules, banners)),
      [productId, rules, banners],
    ),
    handlePromotionItemClick,
  };
}
