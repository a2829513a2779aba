import { shallowEqual } from 'react-redux';

import { type MarkedProduct, type PromotionMarks, promotionMarksOf } from '@/features/basket/lines/promotionMarks';
import { useAppSelector } from '@/state/hooks';

const areSame = (one: PromotionMarks, other: PromotionMarks) =>
  one.fixedDiscountPrice === other.fixedDiscountPrice && shallowEqual(one.layeredPrice, other.layeredPrice);

/** A card's `layeredPrice` and `fixedDiscountPrice`. The card is drawn again only when they change. */
export const usePromotionMarks = (product: MarkedProduct): PromotionMarks =>
  useAppSelector(state => promotionMarksOf(product, state.productCart.productsData), areSame);
