import type { ProductCartState } from '@/features/basket/types';
import type { CartItem } from '@/pricing/basket/types';
import { isBeverage, linesByOrder } from '@/pricing/basket/warehouses';
import type { OrderProduct } from '@/pricing/products/types';
import { BasketLines } from '@/pricing/promotions/basketLines';
import { GetFixedDiscountPercentage } from '@/pricing/promotions/fixedDiscounts';
import { GetLayeredPromotionPercentage } from '@/pricing/promotions/layeredDiscounts';
import { onceForEach } from '@/utils/onceForEach';

/** Prepared once for each state of the basket, however many cards ask. */
const basketLinesOf = onceForEach((lines: readonly CartItem[]) => new BasketLines(lines));

export type MarkedProduct = Pick<OrderProduct, 'id'> & Partial<Pick<OrderProduct, 'discount' | 'categoryType'>>;

/** The tier and the fixed percentage that a product has reached, together with the lines that it is ordered with. */
export function promotionMarksOf({ id, discount, categoryType }: MarkedProduct, productCart: ProductCartState) {
  const basket = basketLinesOf(linesByOrder(productCart).at(isBeverage(categoryType) ? -1 : 0) ?? []);
  return {
    layeredPrice: GetLayeredPromotionPercentage(basket, discount?.promotion),
    fixedDiscountPrice: GetFixedDiscountPercentage(id, basket, discount?.promotion?.fixedDiscount),
  };
}

export type PromotionMarks = ReturnType<typeof promotionMarksOf>;
