import { GetSortedProductsWithOutStock } from '@/pricing/products/stockOrder';
import type { Id, OrderProduct } from '@/pricing/products/types';
import type { Amount } from '@/utils/decimals';
import { getArrayMatchedIndex } from '@/utils/lists';

import { catalogueLookup, type ProductLookup } from './productLookup';
import { actionOf, isOfType, promotionField } from './promotionFields';
import { readingOf } from './readings';
import type { PromotionCondition, PromotionRule } from './types';
import { attributeOfCondition, PromoConditionType, PromotionType } from './vocabulary';

type Rules = readonly PromotionRule[] | null | undefined;
type Contents = readonly { promotionID?: Id | null }[] | null | undefined;

/** The products that promotions are for; one that two of them name comes twice. */
export function GetPromotionsProductIds(rules: Rules, products: readonly OrderProduct[]): Id[] {
  const catalogue = catalogueLookup(products);
  return (rules ?? []).flatMap(({ conditions, routeTypeId }) => {
    const ids = (conditions ?? []).flatMap(condition => productsOf(condition, catalogue));
    return routeTypeId == null ? ids : ids.filter(id => catalogue.withId(id)?.routeTypeId === routeTypeId);
  });
}

function productsOf(
  { type, id, products, productsCombinationData }: PromotionCondition,
  catalogue: ProductLookup<{ id: Id }>,
): readonly Id[] {
  if (type === PromoConditionType.Product) return products ?? [];
  if (type === PromoConditionType.ProudctCombinationCondition)
    return (productsCombinationData ?? []).map(part => part.id);
  const attribute = attributeOfCondition.get(type);
  return attribute ? catalogue.where(attribute, id).map(product => product.id) : [];
}

/** The products of the promotions that the store's content shows. */
export function GetPromotionProduct(
  products: readonly OrderProduct[] | null | undefined,
  rules: Rules,
  contents: Contents,
): OrderProduct[] {
  const shownIds = new Set((contents ?? []).map(({ promotionID }) => promotionID));
  const shownRules = (rules ?? []).filter(({ id }) => shownIds.has(id));
  const productIds = new Set(GetPromotionsProductIds(shownRules, products ?? []));
  return GetSortedProductsWithOutStock(products?.filter(({ id }) => productIds.has(id)));
}

/** The amount and the percentage of a promotion that lowers one product's base price. */
export function GetFixedPromotionalDiscount(rules: Rules): { amount: Amount; percent: Amount } | null {
  if (!rules) return null;
  const rule = rules.find(isOfType(PromotionType.FIXED));
  const action = rule && actionOf(rule);
  return { amount: promotionField(action, 'amount'), percent: promotionField(action, 'percent') };
}

/** The place of a promotion's content; a number finds its text. */
export const getPromotionItemIndex = (promotionId: Id, contents: Contents) =>
  getArrayMatchedIndex(contents ?? [], promotionId, 'promotionID');

const additionOf = (rule: PromotionRule | undefined) => rule && readingOf(actionOf(rule)?.type).addsAtOnce;

/** Whether a promotion's card offers to put all its products into the basket. */
export const getAllproductsPromotionsEligibilty = (rules: Rules, enabled: boolean) =>
  enabled && additionOf(rules?.[0]) !== undefined;

/** How many units of a product it puts there. */
export function addQuantityForEligiblePromotion(rules: Rules, productId: Id): number {
  const rule = rules?.[0];
  switch (additionOf(rule)) {
    case 'buy_qty':
      return Number(promotionField(rule && actionOf(rule), 'buy_qty') ?? 0);
    case 'combination': {
      const parts = rule?.conditions?.[0]?.productsCombinationData;
      return Number(parts?.find(({ id }) => id === productId)?.quantity ?? 0);
    }
    default:
      return 0;
  }
}
