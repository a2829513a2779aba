/*
 * Keeps two choices of product ids and looks each of them up in the priced catalogue. The ids for
 * the campaign screen are in the Redux state, so one component can choose them and another show
 * them, each with its own call of this hook. The ids for the sheet are in the caller's own state,
 * so the component that opens the sheet must also be the one that draws it.
 */
import { useMemo, useState } from 'react';

import { stackViews, views } from '@/config/routes/views';
import { usePricedProducts } from '@/features/catalogue/hooks/usePricedProducts';
import { clearCampaignTargetProductsAction, fetchCampaignTargetProductsAction } from '@/features/targets/actions';
import { getProductByIds } from '@/features/targets/cards/campaigns';
import { useNavigate } from '@/hooks/navigation/useNavigate';
import type { Id } from '@/pricing/products/types';
import { useAppDispatch, useAppSelector } from '@/state/hooks';

/**
 * A campaign's products: for their screen, or for the sheet of a store that can't order. They are looked up in the
 * catalogue of the moment, so that prices and stock are the current store's.
 */
export function useCampaignProducts() {
  const dispatch = useAppDispatch();
  const { RedirectToView } = useNavigate();
  const { catalogue, loadState } = usePricedProducts();
  const ids = useAppSelector(state => state.campaignProducts.productIds);
  const [discoverIds, setDiscoverIds] = useState<readonly Id[]>();
  const [showDiscoverProduct, setShown] = useState(false);

  // This object is new on each render, but the two lists in it stay the same until the catalogue
  // or their ids change.
  return {
    loadState,
    campaignProducts: useMemo(() => getProductByIds(catalogue, ids), [catalogue, ids]),
    // A campaign without ids stores an empty list, so the products of the one before it do not
    // stay.
    getCampaignProducts(productIds: readonly Id[] = []) {
      dispatch(fetchCampaignTargetProductsAction(productIds));
    },
    clearCampaignProducts: () => dispatch(clearCampaignTargetProductsAction()),
    backHandlerListener: () => RedirectToView(stackViews.rewardsTab, { screen: views.rewards }),

    discoverProducts: useMemo(() => getProductByIds(catalogue, discoverIds), [catalogue, discoverIds]),
    showDiscoverProduct,
    // Both states are set in one go, so the sheet does not open with the products of an earlier
    // campaign.
    getDiscoverProducts(productIds?: readonly Id[]) {
      setDiscoverIds(productIds);
      setShown(true);
    },
    // The ids are left alone, so the list keeps its products while the sheet closes.
    closeDiscoverProductPopup: () => setShown(false),
    redirectToFindMore() {
      setShown(false);
      RedirectToView(views.faq);
    },
  };
}
