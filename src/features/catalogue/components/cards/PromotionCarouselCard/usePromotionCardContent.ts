import { useProductCounter } from '@/features/basket/hooks/useProductCounter';
import { productsToAdd, ruleOf, selectBanners, selectRules } from '@/features/catalogue/promotions/rules';
import { useFeatureFlagHook } from '@/hooks/flags/useFeatureFlagHook';
import type { Id } from '@/pricing/products/types';
import { getAllproductsPromotionsEligibilty } from '@/pricing/promotions/promotionCatalogue';
import { isOfType } from '@/pricing/promotions/promotionFields';
import { PromotionType } from '@/pricing/promotions/vocabulary';
import { useAppSelector, useAppStore } from '@/state/hooks';

export const useRule = (promotionID: Id | undefined) =>
  useAppSelector(state => ruleOf(selectRules(state), promotionID));

export function usePromotionCardContent(promotionID: Id | undefined) {
  const { getState } = useAppStore();
  const { handleAddPromotionalProducts } = useProductCounter();
  const { Basket_ShowPromoBannerBasketBtn } = useFeatureFlagHook();
  const rule = useRule(promotionID);

  return {
    showAddToBasket: getAllproductsPromotionsEligibilty(rule && [rule], Basket_ShowPromoBannerBasketBtn),
    addProductsToBasket() {
      const state = getState();
      const rules = selectRules(state).filter(({ id }) => id === promotionID);
      handleAddPromotionalProducts(
        productsToAdd(state.productCart.extraData.formattedProducts, rules, selectBanners(state)),
        !!rule && isOfType(PromotionType.FixedPercentDiscount)(rule),
      );
    },
  };
}
