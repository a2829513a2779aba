import { useState } from 'react';

import { stackViews, views } from '@/config/routes/views';
import { usePricedProducts } from '@/features/catalogue/hooks/usePricedProducts';
import { clearCampaignTargetProductsAction, fetchCampaignTargetProductsAction } from '@/features/targets/actions';
import { getProductByIds } from '@/features/targets/cards/campaigns';
import { useNavigate } from '@/hooks/navigation/useNavigate';
import { useReduxApi } from '@/hooks/useReduxApi';
import type { Id, OrderProduct } from '@/pricing/products/types';
import { useAppSelector } from '@/state/hooks';

/** A campaign's products: for their screen, or for the sheet of a store that can't order. */
export function useCampaignProducts() {
  const { dispatch } = useReduxApi();
  const { RedirectToView } = useNavigate();
  const { catalogue } = usePricedProducts();
  const campaignProducts = useAppSelector(state => state.campaignProducts.campaignProductList);
  const [discoverProducts, setDiscoverProducts] = useState<OrderProduct[]>([]);
  const [showDiscoverProduct, setShown] = useState(false);

  return {
    campaignProducts,
    getCampaignProducts(ids?: readonly Id[]) {
      const productsList = getProductByIds(catalogue, ids);
      dispatch(fetchCampaignTargetProductsAction({ productsList }));
      return productsList;
    },
    clearCampaignProducts: () => dispatch(clearCampaignTargetProductsAction()),
    backHandlerListener: () => RedirectToView(stackViews.rewardsTab, { screen: views.rewards }),

    discoverProducts,
    showDiscoverProduct,
    getDiscoverProducts(ids?: readonly Id[]) {
      setDiscoverProducts(getProductByIds(catalogue, ids));
      setShown(true);
    },
    closeDiscoverProductPopup: () => setShown(false),
    redirectToFindMore() {
      setShown(false);
      RedirectToView(views.faq);
    },
  };
}
