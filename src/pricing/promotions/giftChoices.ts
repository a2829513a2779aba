/*
 * Works out the promotions whose reward the store picks from a list of gifts, and carries over the
 * picks that still fit. Units are earned in two ways, by the conditions of a rule and by product
 * combinations, and both produce the same intermediate record. Those records are joined per
 * promotion before the offers are built, because a pick is checked against the promotion's total
 * units. A pick that fails the check is replaced by an empty one.
 */
import { sumOf } from '@/pricing/amounts';
import type { CartItem } from '@/pricing/basket/types';
import type { GiftProduct, Id } from '@/pricing/products/types';

import { BasketLines, quantityOf } from './basketLines';
import { combinationGift, freeUnits, type GiftSearch, giftFor, giftList, promotionOf } from './gifts';
import { actionOf, promotionField, rulesOfType } from './promotionFields';
import type { PromotionCondition, PromotionGift, PromotionRule, YListFreeGoods } from './types';
import { PromoConditionType, PromotionType } from './vocabulary';

const kind = 'buyXGetYFromList';

/** Free goods that the store chooses among several gifts, with what it has chosen so far. */
export function GetFreeProductsFromYList(
  lines: readonly CartItem[] | BasketLines,
  rules: readonly PromotionRule[] | null | undefined,
  products: readonly GiftProduct[] | null | undefined,
  choices: readonly YListFreeGoods[] | null = [],
  now = Date.now(),
): YListFreeGoods[] {
  const basket = BasketLines.of(lines);
  const withChoice = rulesOfType(rules, PromotionType.BuyXGetYFromList);
  const search: GiftSearch = { basket, rules: withChoice, products: products ?? [], now };

  // This check guards only the route through conditions; combinations below are tried without it.
  const isOnSale = basket.entries.some(line => promotionOf(line, kind));
  const byCondition = (isOnSale ? withChoice : []).flatMap(rule =>
    (rule.conditions ?? []).flatMap(condition => {
      const counted = linesOf(condition, basket);
      const action = actionOf(rule);
      const units = freeUnits(action, quantityOf(counted), promotionField(action, 'buy_qty'));
      return units === undefined ? [] : earnedBy(rule, units, giftFor(rule, kind, counted, search));
    }),
  );
  const byCombination = withChoice.flatMap(rule => {
    const earned = combinationGift(rule, kind, search);
    return earned ? earnedBy(rule, earned.freeProductQty, earned.gift) : [];
  });
  // Joining must come before offer: with 2 units from one condition and 3 from another, a pick of
  // 5 would match neither part.
  return oncePerPromotion([...byCondition, ...byCombination]).map(earned => offer(earned, choices ?? []));
}

/** What one condition of a promotion has earned. */
interface Earned {
  rule: PromotionRule;
  units: number;
  gifts: readonly GiftProduct[];
}

/** Nothing while no gift is in stock. */
function earnedBy(rule: PromotionRule, units: number, gift: PromotionGift | null | undefined): Earned[] {
  // A missing gift, the value true and a single product all give an empty list here, so such a
  // promotion makes no offer.
  const gifts = giftList(gift);
  return gifts.length > 0 ? [{ rule, units, gifts }] : [];
}

/** A choice goes by its promotion, so the store makes one for all conditions that it has met. */
function oncePerPromotion(earned: readonly Earned[]): Earned[] {
  const joined = new Map<Id, Earned>();
  for (const each of earned) {
    const { id } = each.rule;
    // Units add up, while the gifts come from the latest record, so a combination's list replaces
    // that of a condition. The map keeps the place of the first record, which sets the order of
    // the offers.
    joined.set(id, { ...each, units: each.units + (joined.get(id)?.units ?? 0) });
  }
  return [...joined.values()];
}

function offer({ rule, units, gifts }: Earned, choices: readonly YListFreeGoods[]): YListFreeGoods {
  // Every gift shows the full number of units, since the store may take them all of one kind. With
  // 5 units and three gifts each shows 5, yet the pick must total 5.
  const freeProducts = gifts.map(product => ({
    product,
    freeProductQty: units,
    isFreeProduct: true as const,
    promoId: rule.id,
  }));
  return {
    freeProducts,
    ...keptChoice(rule, units, freeProducts, choices),
    freeProductQty: units,
    promoId: rule.id,
  };
}

/**
 * Other condition types count no lines. Combinations therefore add nothing on this route and are
 * left to combinationGift.
 */
function linesOf({ type, id, products }: PromotionCondition, basket: BasketLines): readonly CartItem[] {
  switch (type) {
    case PromoConditionType.Product:
      return basket.withIds(products ?? []);
    case PromoConditionType.Category:
      return basket.where('categoryId', id);
    case PromoConditionType.SubCategory:
      return basket.where('subCategoryId', id);
    case PromoConditionType.Brand:
      return basket.where('brandId', id);
    default:
      return [];
  }
}

/** A choice that no longer adds up to the free units, or has sold out in part, is dropped: the store chooses again. */
function keptChoice(
  { id }: PromotionRule,
  freeProductQty: number,
  freeProducts: YListFreeGoods['freeProducts'],
  choices: readonly YListFreeGoods[],
) {
  const offered = new Set(freeProducts.map(({ product }) => product.id));
  const selectedFreeProducts = choices.find(({ promoId }) => promoId === id)?.selectedFreeProducts ?? [];
  const selectedFreeProductsCount = sumOf(selectedFreeProducts, ({ product }) => product.quantity);
  // This is also true for an empty pick, which then falls to the comparison of counts.
  const areOffered = selectedFreeProducts.every(({ product }) => offered.has(product.id));
  // The total must match exactly: a pick of 3 + 2 stays while 5 units are earned, and is dropped
  // once the basket earns 6 or 4.
  return areOffered && selectedFreeProductsCount === freeProductQty
    ? { selectedFreeProducts, selectedFreeProductsCount }
    : { selectedFreeProducts: [], selectedFreeProductsCount: 0 };
}
