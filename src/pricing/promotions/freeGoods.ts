/*
 * Works out the free products that purchases earn, either for one line from the promotion stored
 * with its product, or for a basket from the store's rules. For a basket, the inputs are packed
 * into one search object, which each family of promotions reads to pick the lines that count.
 * Outside combinations, a measure turns those lines into a quantity or an amount, the rule's
 * action turns that into free units, and the gift is looked up last. The families' results are
 * joined into one list.
 */
import { plus, sumOf, times } from '@/pricing/amounts';
import type { CartItem, CartProduct } from '@/pricing/basket/types';
import type { GiftProduct } from '@/pricing/products/types';

import { BasketLines, quantityOf } from './basketLines';
import {
  combinationGift,
  findInStock,
  freeUnits,
  type GiftPromotion,
  type GiftSearch,
  giftFor,
  promotionOf,
  singleGift,
} from './gifts';
import { actionOf, isProductList, isShared, listedProducts, promotionField, rulesOfType } from './promotionFields';
import type { FreeProduct, ProductPromotion, PromotionCondition, PromotionRule } from './types';
import { ValidatePromotion } from './validity';
import { PromoConditionType, PromotionType } from './vocabulary';

/** What a line earns by itself. Promotions on a brand or a category count several lines: see the basket's free goods. */
export function GetFreeProductsByProduct(
  quantity: number,
  promotions: Partial<ProductPromotion> | null | undefined,
): FreeProduct | null {
  const { promo, promoCondition, freeProduct, promoId } = promotions?.buyXGetY ?? {};
  // A missing promotion ends here too, since the empty default leaves promoCondition undefined.
  if (!promoCondition?.some(isProductList)) return null;
  const product = singleGift(freeProduct);
  // If the threshold is reached twice, with a reward_qty of 3 and a max_allowed_items of 5, the
  // result is min(6, 5) = 5 units. Below the threshold it is undefined.
  const freeProductQty = freeUnits(promo, quantity, promotionField(promo, 'buy_qty'));
  return product && freeProductQty !== undefined ? { product, freeProductQty, promoId } : null;
}

/** What several lines, or the whole basket, earn together. */
export function GetFreeProductsByCart(
  lines: readonly CartItem[] | BasketLines,
  rules: readonly PromotionRule[] | null | undefined,
  products: readonly GiftProduct[] | null | undefined,
  amountWithTax = false,
  now = Date.now(),
): FreeProduct[] {
  const search: GiftSearch = { basket: BasketLines.of(lines), rules: rules ?? [], products: products ?? [], now };
  const spent: Measure = {
    threshold: 'purchaseAmount',
    of: counted => amountSpent(counted, amountWithTax),
  };
  // The order here is the order of the result. Nothing is merged between the families, so one gift
  // can appear in several records.
  return [
    ...byCombination(search),
    ...byBrandOrCategory(search, PromotionType.BUYXGETY, 'buyXGetY', bought),
    ...byProductList(search),
    ...byBrandOrCategory(search, PromotionType.BuyXAmountGetYItem, 'buyXAmountGetY', spent),
    ...byWholeBasket(search, spent),
  ];
}

/** What is counted towards a gift. */
interface Measure {
  /**
   * Names the field of the rule's action that holds the threshold. It must be in the same unit as
   * what `of` returns, because the two are compared directly.
   */
  threshold: 'buy_qty' | 'purchaseAmount';
  of(lines: readonly CartItem[]): number;
}

const bought: Measure = { threshold: 'buy_qty', of: quantityOf };

const amountSpent = (lines: readonly CartItem[], withTax: boolean) =>
  lines.reduce((total, { item, quantity }) => {
    // A line without an item counts as 0, and so does a missing tax. With a net price of 10, a tax
    // of 1.5 and a quantity of 3, the line adds 34.5 with tax and 30 without.
    const price = plus(item?.netPriceValue ?? 0, (withTax && item?.derivedTax) || 0);
    return plus(total, times(price, quantity));
  }, 0);

/**
 * Returns a list of one record or none, so that callers can flatten the results or return them as
 * they are.
 */
function earned(
  rule: PromotionRule,
  lines: readonly CartItem[],
  measure: Measure,
  gift: () => GiftProduct | undefined,
) {
  const action = actionOf(rule);
  const freeProductQty = freeUnits(action, measure.of(lines), promotionField(action, measure.threshold));
  // The gift is a callback so that it is looked up only after the threshold is reached.
  const product = freeProductQty === undefined ? undefined : gift();
  // The units are compared with undefined because 0 is a possible result, when the action has no
  // reward_qty.
  return product && freeProductQty !== undefined
    ? [{ product, freeProductQty, isFreeProduct: true as const, promoId: rule.id }]
    : [];
}

/** Promotions with the same gift share one record, which keeps the first promotion's id. */
function byCombination(search: GiftSearch): FreeProduct[] {
  const freeProducts: FreeProduct[] = [];
  for (const rule of rulesOfType(search.rules, PromotionType.ProductCombinationDiscount)) {
    // Inside this loop `earned` is the result for one combination and hides the function of that
    // name.
    const earned = combinationGift(rule, 'productCombGetY', search);
    const product = singleGift(earned?.gift);
    if (!earned || !product) continue;
    const same = freeProducts.find(free => free.product.id === product.id);
    // Each promotion's own limit was applied before this sum: 2 units from one and 3 from another
    // give a record of 5.
    if (same) same.freeProductQty += earned.freeProductQty;
    else freeProducts.push({ product, freeProductQty: earned.freeProductQty, isFreeProduct: true, promoId: rule.id });
  }
  return freeProducts;
}

function byBrandOrCategory(
  search: GiftSearch,
  type: PromotionType,
  kind: GiftPromotion,
  measure: Measure,
): FreeProduct[] {
  const { basket, rules } = search;
  // One line with such a promotion opens the way for all rules of the type, not just for the rule
  // that the line carries.
  if (!basket.entries.some(line => promotionOf(line, kind)?.promoCondition?.some(isShared))) return [];
  return rulesOfType(rules, type).flatMap(rule =>
    (rule.conditions ?? []).flatMap(condition => {
      // Each condition is measured by itself. Lines of two conditions are not added up to reach a
      // threshold, and a rule with two conditions met gives two records.
      const lines = linesOfBrandOrCategory(condition, basket);
      return earned(rule, lines, measure, () => singleGift(giftFor(rule, kind, lines, search)));
    }),
  );
}

function linesOfBrandOrCategory({ type, id }: PromotionCondition, basket: BasketLines): readonly CartItem[] {
  if (type === PromoConditionType.Brand) return basket.where('brandId', id);
  return type === PromoConditionType.Category ? basket.where('categoryId', id) : [];
}

function byProductList(search: GiftSearch): FreeProduct[] {
  const { basket, rules } = search;
  const kind = 'productListDiscount';
  if (!basket.entries.some(line => promotionOf(line, kind)?.promoCondition?.some(isProductList))) return [];
  return rulesOfType(rules, PromotionType.ProductListDiscount).flatMap(rule => {
    // The lines of all listed products go into one measure, so different products together can
    // reach the threshold.
    const lines = basket.withIds(listedProducts(rule));
    return earned(rule, lines, bought, () => singleGift(giftFor(rule, kind, lines, search)));
  });
}

/** An amount without any condition. No product carries this promotion, so whether it runs is decided here. */
function byWholeBasket({ basket, rules, products, now }: GiftSearch, spent: Measure): FreeProduct[] {
  // The first rule with the flag set to exactly true is used, and later ones are not tried even if
  // this one earns nothing.
  const rule = rulesOfType(rules, PromotionType.BuyXAmountGetYItem).find(
    each => promotionField(actionOf(each), 'withOutCondition') === true,
  );
  if (!rule) return [];
  return earned(rule, basket.entries, spent, () =>
    singleGift(ValidatePromotion(rule, id => findInStock(products, id), now)),
  );
}

/** Free units that the lines earn by themselves. */
export const GetTotalFreeProductsByProduct = (lines: readonly CartProduct[]) =>
  sumOf(lines, ({ freeProduct }) => freeProduct?.freeProductQty);
