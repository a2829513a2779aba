import type { CartItem } from '@/pricing/basket/types';
import type { OrderProduct } from '@/pricing/products/types';
import { BasketLines } from '@/pricing/promotions/basketLines';
import { GetFixedDiscountPercentage } from '@/pricing/promotions/fixedDiscounts';
import { GetLayeredPromotionPercentage } from '@/pricing/promotions/layeredDiscounts';
import { onceForEach } from '@/utils/onceForEach';

/** Prepared once for each state of the basket, however many cards ask. */
const basketLinesOf = onceForEach((lines: readonly CartItem[]) => new BasketLines(lines));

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
