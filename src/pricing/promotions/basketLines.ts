import { plus, sumOf, times } from '@/pricing/amounts';
import type { CartItem } from '@/pricing/basket/types';

import { ProductLookup } from './productLookup';
import type { ProductPromotionEntry, PromotionAction, PromotionCondition } from './types';
import { PromoConditionType } from './vocabulary';

/**
 * The lines of a basket, prepared for its promotions. Functions that are asked for one product take it in place of
 * the lines: make it once when you ask for many.
 */
export class BasketLines extends ProductLookup<CartItem> {
  private readonly numbers = new Map<PromotionAction, number>();

  constructor(lines: readonly CartItem[]) {
    super(lines, (line, key) => (key === 'id' ? line.id : line.item?.[key]));
  }

  static of(lines: readonly CartItem[] | BasketLines | null | undefined): BasketLines {
    return lines instanceof BasketLines ? lines : new BasketLines(lines ?? []);
  }

  /** A number that is the same for all products of a promotion, worked out for the first one that asks. */
  onceFor({ promo }: ProductPromotionEntry, workOut: () => number): number {
    // Not by the promotion's id, which several rules can share.
    let known = promo && this.numbers.get(promo);
    if (known === undefined) {
      known = workOut();
      if (promo) this.numbers.set(promo, known);
    }
    return known;
  }
}

const countingConditions: readonly string[] = [
  PromoConditionType.Product,
  PromoConditionType.Brand,
  PromoConditionType.Category,
];

/** Percentages are reached by products, a brand or a category: of several such conditions the last decides. */
export const decidingCondition = ({ promoCondition }: ProductPromotionEntry): PromotionCondition | undefined =>
  (promoCondition ?? []).filter(({ type }) => countingConditions.includes(type)).at(-1);

/** The lines that such a condition counts. */
export function linesOf({ type, id, products }: PromotionCondition, basket: BasketLines): readonly CartItem[] {
  if (type === PromoConditionType.Product) return basket.withIds(products ?? []);
  return basket.where(type === PromoConditionType.Brand ? 'brandId' : 'categoryId', id);
}

export const quantityOf = (lines: readonly CartItem[]) => sumOf(lines, line => line.quantity);

/** Units that count towards a layered promotion; a sale unit can be worth several. */
export const layeredUnitsOf = ({ item, quantity }: CartItem) => times(item?.campaignMultiplier ?? 1, quantity);

export const GetTotalLayeredProductsQty = (lines: readonly CartItem[]) =>
  lines.reduce((total, line) => plus(total, layeredUnitsOf(line)), 0);
