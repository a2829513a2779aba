import { basketLinesOf } from '@/features/basket/lines/promotionMarks';
import type { Id } from '@/pricing/products/types';
import { useAppSelector } from '@/state/hooks';

/** How many of a product the basket holds. */
export const useLineQuantity = (id: Id): number =>
  useAppSelector(state => basketLinesOf(state.productCart.productsData).withId(id)?.quantity ?? 0);
