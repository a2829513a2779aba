import type { CartItem } from '@/pricing/basket/types';
import type { OrderProduct } from '@/pricing/products/types';
import { BasketLines } from '@/pricing/promotions/basketLines';
import { GetFixedDiscountPercentage } from '@/pricing/promotions/fixedDiscounts';
import { GetLayeredPromotionPercentage } from '@/pricing/promotions/layeredDiscounts';

const prepared = new WeakMap<readonly CartItem[], BasketLines>();

/** Prepared once for each state of the basket, however many cards ask. */
export function basketLinesOf(lines: readonly CartItem[]): BasketLines {
  const basket = prepared.get(lines) ?? new BasketLines(lines);
  prepared.set(lines, basket);
  return basket;
}

export type MarkedProduct = Pick<OrderProduct, 'id'> & Partial<Pick<OrderProduct, 'discount'>>;

/** The tier and the fixed percentage that the basket has reached for a product. */
export function promotionMarksOf({ id, discount }: MarkedProduct, lines: readonly CartItem[]) {
  const basket = basketLinesOf(lines);
  return {
    layeredPrice: GetLayeredPromotionPercentage(basket, discount?.promotion),
    fixedDiscountPrice: GetFixedDiscountPercentage(id, basket, discount?.promotion?.fixedDiscount),
  };
}

export type PromotionMarks = ReturnType<typeof promotionMarksOf>;
