import { CommonActions, useNavigation, useRoute } from '@react-navigation/native';
import { useCallback } from 'react';

import { stackViews, views } from '@/config/routes/views';
import { useProduct } from '@/features/catalogue/hooks/loading/useProduct';
import { usePromotion } from '@/features/catalogue/hooks/loading/usePromotion';
import { useBrowseProducts } from '@/features/catalogue/hooks/useBrowseProducts';
import { useNavigate } from '@/hooks/navigation/useNavigate';
import { useGlobal } from '@/hooks/useGlobal';
import { atMost } from '@/state/calls/atMost';
import { currentStoreId } from '@/state/currentStoreId';
import { useAppStore } from '@/state/hooks';

import { useCheckoutCredit } from './useCheckoutCredit';

/** Every way out takes the checkout off its stack: the next one has to come through the basket's checks. */
export function useWaysOut() {
  const navigation = useNavigation();
  const { key } = useRoute();
  const { getState } = useAppStore();
  const { RedirectToView } = useNavigate();
  const { handleLoadingStart, handleLoadingStop } = useGlobal();
  const { isProductBff, getAllProductsBFF } = useProduct();
  const { getAllProductPromotions } = usePromotion();
  const { handleCreditBlock } = useCheckoutCredit();
  const browseProducts = useBrowseProducts();

  const leave = useCallback(() => {
    const stack = navigation.getState();
    const routes = stack?.routes.filter(route => route.key !== key) ?? [];
    if (!stack || routes.length === stack.routes.length) return;
    const rest =
      routes.length > 0 ? { ...stack, routes, index: routes.length - 1 } : { routes: [{ name: views.basket }] };
    navigation.dispatch({ ...CommonActions.reset(rest), target: stack.key });
  }, [navigation, key]);

  /** An order can end a promotion. The catalogue is priced again by itself. */
  async function updatePlaceOrderEvents() {
    const storeId = currentStoreId(getState());
    if (!storeId) return;
    handleLoadingStart();
    const promotions = isProductBff ? getAllProductsBFF() : getAllProductPromotions(storeId);
    await atMost(Promise.allSettled([promotions, handleCreditBlock()]));
    handleLoadingStop();
  }

  return {
    leave,
    onCloseModal() {
      updatePlaceOrderEvents();
      leave();
    },
    handleGoToHomePageModel() {
      updatePlaceOrderEvents();
      leave();
      RedirectToView(stackViews.homeTab);
    },
    handleContinueShopping() {
      leave();
      browseProducts();
    },
  };
}
