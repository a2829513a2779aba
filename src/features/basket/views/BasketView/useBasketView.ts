/*
 * Gathers state and actions of the basket screen into one object. One set of settings steers both
 * the loading and the way to the checkout, and their two waiting flags are merged into a single
 * isLoading. The actions either empty a part of the basket or lead to another view.
 */
import { useIsFocused } from '@react-navigation/native';
import { useCallback } from 'react';

import { ClearBasketType } from '@/config/constants/orders';
import { stackViews, views } from '@/config/routes/views';
import { useBasket } from '@/features/basket/hooks/useBasket';
import { useProductCounter } from '@/features/basket/hooks/useProductCounter';
import type { BasketPart } from '@/features/basket/types';
import { useBrowseProducts } from '@/features/catalogue/hooks/useBrowseProducts';
import { useNavigate } from '@/hooks/navigation/useNavigate';
import { useAppSelector } from '@/state/hooks';

import { useBasketLoading } from './useBasketLoading';
import { useCheckSettings } from './useCheckSettings';
import { useWayToCheckout } from './useWayToCheckout';

export function useBasketView() {
  const isFocused = useIsFocused();
  const settings = useCheckSettings();
  const { isMexico } = settings;
  const isLoading = useBasketLoading(isFocused, settings.hasDeliveryMinimum);
  const way = useWayToCheckout(settings);
  const { RedirectToView } = useNavigate();
  const { handleEmptyCart, handleSetSelectedCategoryType } = useProductCounter();
  const question = useBasket();
  const { hideClearAllPopup } = question;
  // Reward products don't count here: a basket that holds nothing else has no lines.
  const hasLines = useAppSelector(state =>
    state.productCart.cartProducts.cartproducts.some(({ product }) => !product.isRewardProduct),
  );
  const handleContinueShopping = useBrowseProducts();

  const emptyBasket = useCallback(
    (part?: BasketPart | null) => {
      // No part and the Products part both mean the whole basket, and reach handleEmptyCart as
      // undefined. Deposits or Returns is passed on as it is and empties only that part.
      const isWhole = !part || part === ClearBasketType.Products;
      handleEmptyCart(isWhole ? undefined : part);
      // In Mexico the chosen category type and its route type go with the whole basket. Emptying
      // only the deposits keeps them.
      if (isWhole && isMexico) handleSetSelectedCategoryType(null, { routeTypeId: null });
      hideClearAllPopup();
    },
    [isMexico, handleEmptyCart, handleSetSelectedCategoryType, hideClearAllPopup],
  );

  // The fields of way come first, so isChecking is still there by itself besides being part of
  // isLoading.
  return {
    ...way,
    question,
    hasLines,
    isLoading: isLoading || way.isChecking,
    emptyBasket,
    handleContinueShopping,
    redirectToBrowseProduct: () => RedirectToView(stackViews.orderTab, { screen: views.order }),
    onAddRackToDeposit(isReturn: boolean) {
      if (isReturn) RedirectToView(stackViews.basketTab, { screen: views.returnProductCatalogueView });
      else RedirectToView(views.depositsCatalogueView);
    },
  };
}
