import type { Id, OrderProduct } from '@/pricing/products/types';
import { addQuantityForEligiblePromotion, GetPromotionProduct } from '@/pricing/promotions/promotionCatalogue';
import { actionOf } from '@/pricing/promotions/promotionFields';
import type { PromotionRule } from '@/pricing/promotions/types';
import type { ContentItem } from '@/state/global/types';
import type { RootState } from '@/state/types';

const noRules: PromotionRule[] = [];
const noBanners: ContentItem[] = [];

/** None with the products service. */
export const selectRules = (state: RootState) => state.promotion.promotionRules.promotions ?? noRules;

export const selectBanners = (state: RootState) => state.global.promotionsContent?.data ?? noBanners;

const indexes = new WeakMap<readonly PromotionRule[], Map<Id | undefined, PromotionRule>>();

/** The first rule with this id. */
export function ruleOf(rules: readonly PromotionRule[], id: Id | undefined): PromotionRule | undefined {
  const index = indexes.get(rules) ?? new Map([...rules].reverse().map(rule => [rule.id, rule]));
  indexes.set(rules, index);
  return index.get(id);
}

/** It names no product: it is for whatever the basket holds. */
export const isWholeBasketRule = (rule: PromotionRule) => Boolean(actionOf(rule)?.fields?.[6]?.withOutCondition);

/** Whether a banner may stand beside its promotion's products. */
export const isListed = ({ hidePromotion, hideBanner }: ContentItem) => !hidePromotion && !hideBanner;

/** What a banner's button puts into the basket: each product in stock, as often as the promotion asks for. */
export function productsToAdd(
  catalogue: readonly OrderProduct[],
  rules: readonly PromotionRule[],
  banners: readonly ContentItem[],
) {
  return GetPromotionProduct(catalogue, rules, banners.filter(isListed))
    .filter(({ outStock }) => !outStock)
    .map(product => ({ ...product, quantity: addQuantityForEligiblePromotion(rules, product.id) }))
    .filter(({ quantity }) => quantity > 0);
}

/** The banners of the promotions that name the product itself. */
export function bannersOfProduct(productId: Id, rules: readonly PromotionRule[], banners: readonly ContentItem[]) {
  const naming = rules.filter(({ conditions }) =>
    conditions?.some(
      ({ products, productsCombinationData }) =>
        products?.includes(productId) || productsCombinationData?.some(({ id }) => id === productId),
    ),
  );
  const ids = new Set<Id | undefined>(naming.map(({ id }) => id));
  return banners.filter(({ promotionID, hidePromotion }) => ids.has(promotionID) && !hidePromotion);
}
