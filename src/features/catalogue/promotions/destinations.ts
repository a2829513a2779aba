/*
 * Turns a promotion id into the nested parameters that open the order tab, either on the full
 * product catalogue or on the promotion's own page. `destinationBy` holds the shared path and is
 * given the test for promotions that concern everything; the two exported functions differ only in
 * that test.
 */
import { marketOf, type SiteId } from '@/config/markets';
import type { Nested } from '@/config/routes/routeParameters';
import { views } from '@/config/routes/views';
import type { Id } from '@/pricing/products/types';
import { getPromotionItemIndex } from '@/pricing/promotions/promotionCatalogue';
import { actionOf } from '@/pricing/promotions/promotionFields';
import type { PromotionRule } from '@/pricing/promotions/types';
import { PromotionType } from '@/pricing/promotions/vocabulary';
import type { ContentItem } from '@/state/global/types';

import { isWholeBasketRule, ruleOf } from './rules';

// Where in the order tab a banner leads.

interface Promotions {
  siteId: SiteId;
  rules: readonly PromotionRule[];
  banners: readonly ContentItem[];
}

const destinationBy =
  (isForEverything: (rule: PromotionRule) => boolean | undefined) =>
  (activePromotionID: Id, { siteId, rules, banners }: Promotions): Nested<'OrderTab'> => {
    const rule = ruleOf(rules, activePromotionID);
    if (rule && isForEverything(rule)) {
      const screen = marketOf(siteId) === 'Turkey' ? views.order : views.productCatalogueView;
      return { screen, params: { screen: views.productCatalogue } };
    }
    // An id without a rule also ends up here. The index counts through all the banners given,
    // hidden ones included, and is -1 when none belongs to the id.
    const params = { activePromotionID, activeSlideIndex: getPromotionItemIndex(activePromotionID, banners) };
    return { screen: views.order, params: { screen: views.promotionCatalogue, params } };
  };

export const destinationFromHome = destinationBy(rule => isWholeBasketRule(rule) || rule.isOnlineFixedPromo);

/**
 * A whole-basket rule is not enough here, so such a promotion opens its own page from a product
 * but the full catalogue from home.
 */
export const destinationFromProduct = destinationBy(rule => {
  const action = actionOf(rule);
  return action?.type === PromotionType.FixedPercentDiscount && Boolean(action.fields?.[6]?.onlineDiscount);
});
