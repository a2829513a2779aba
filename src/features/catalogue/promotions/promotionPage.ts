/*
 * Works out the banners and products of the promotions page from one of two sources: promotion
 * rules, or the products service's list of product ids for each promotion. A highlighted banner is
 * a copy, so the published content itself stays unmarked.
 */
import type { PromoListEntry } from '@/features/catalogue/types';
import type { Id, OrderProduct } from '@/pricing/products/types';
import { GetPromotionProduct } from '@/pricing/promotions/promotionCatalogue';
import type { PromotionRule } from '@/pricing/promotions/types';
import type { ContentItem } from '@/state/global/types';

import { isListed, isWholeBasketRule } from './rules';

// What the promotions tab shows: of the chosen promotion, or of all while none is chosen.

export type PromotionContentItem = ContentItem & {
  /** Drawn highlighted. */
  isPromotionActive?: boolean;
};

interface Offer {
  catalogue: readonly OrderProduct[];
  published: readonly ContentItem[];
  chosen?: Id;
}

interface PromotionPage {
  banners: PromotionContentItem[];
  products: OrderProduct[];
}

/** The chosen banner is highlighted among the others. The route type 0 stands for all. */
export function pageOfRules(
  { catalogue, published, chosen }: Offer,
  rules: readonly PromotionRule[],
  routeTypeId: Id = 0,
): PromotionPage {
  // Only the number 0 means all routes; the string '0' would be compared like any other route.
  const onRoute = routeTypeId === 0 ? rules : rules.filter(rule => rule.routeTypeId === routeTypeId);
  const withProducts = new Set<Id | undefined>(onRoute.filter(rule => !isWholeBasketRule(rule)).map(({ id }) => id));
  // Banners with `hidePromotion` are still included, because the page of all promotions shows
  // their products even though `isListed` drops the banner next. In the tests product 4 gets onto
  // the page that way.
  const advertised = published.filter(({ promotionID, hideBanner }) => !hideBanner && withProducts.has(promotionID));
  const banners = advertised.filter(isListed);
  if (chosen === undefined) return { banners, products: GetPromotionProduct(catalogue, onRoute, advertised) };

  // The chosen rule is looked up among all rules, not just those on the route, but only listed
  // banners go with it. Choosing a promotion whose banner is hidden therefore gives no products.
  const chosenRules = rules.filter(({ id }) => id === chosen);
  return {
    banners: banners.map(banner => (banner.promotionID === chosen ? { ...banner, isPromotionActive: true } : banner)),
    products: GetPromotionProduct(catalogue, chosenRules, banners),
  };
}

/** With the products service the chosen banner stands alone. */
export function pageOfPromoList(
  { catalogue, published, chosen }: Offer,
  promoList: readonly PromoListEntry[],
): PromotionPage {
  const isShown = (id: Id | undefined) => chosen === undefined || id === chosen;
  // The ids are pooled in a set, so a product in two promotions appears once, in catalogue order.
  const productIds = new Set(promoList.filter(({ id }) => isShown(id)).flatMap(({ productIds }) => productIds));
  return {
    banners: published.filter(banner => isListed(banner) && isShown(banner.promotionID)),
    products: catalogue.filter(({ id }) => productIds.has(id)),
  };
}
