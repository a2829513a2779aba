/*
 * Supplies a promotion card with its permission to show the basket button, the action behind that
 * button and the state of a possible conflict question. The rule is read reactively for rendering,
 * while a press reads the store afresh and hands the offered products to the basket. When the
 * basket asks back, the conflict is kept in local state until the shopper replaces the lines or
 * keeps them.
 */
import { useState } from 'react';

import { useProductCounter } from '@/features/basket/hooks/useProductCounter';
import type { Conflict } from '@/features/basket/lines/oneOrder';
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
  const { addProducts } = useProductCounter();
  const { Basket_ShowPromoBannerBasketBtn } = useFeatureFlagHook();
  const rule = useRule(promotionID);

  const [conflict, setConflict] = useState<Conflict>();

  function add(replaces: boolean) {
    // Read at the moment of the press, so the offer is worked out from the basket as it is then,
    // without the card subscribing to the basket's products.
    const state = getState();
    const rules = selectRules(state).filter(({ id }) => id === promotionID);
    const offered = productsToAdd(state.productCart.extraData.formattedProducts, rules, selectBanners(state));
    const fit = addProducts({
      products: offered.map(({ quantity, ...product }) => ({ id: product.id, product, quantity })),
      replaces,
      isFixedPercentDiscount: !!rule && isOfType(PromotionType.FixedPercentDiscount)(rule),
    });
    // An outcome other than a question clears the conflict, so a replacement that goes through
    // also closes the question.
    setConflict(fit.kind === 'asks' ? fit.about : undefined);
  }

  return {
    showAddToBasket: getAllproductsPromotionsEligibilty(rule && [rule], Basket_ShowPromoBannerBasketBtn),
    addProductsToBasket: () => add(false),
    question: { about: conflict, onReplace: () => add(true), onKeep: () => setConflict(undefined) },
  };
}
