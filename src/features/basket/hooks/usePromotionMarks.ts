import { shallowEqual } from 'react-redux';

import { type MarkedProduct, type PromotionMarks, promotionMarksOf } from '@/features/basket/lines/promotionMarks';
import { useAppSelector } from '@/state/hooks';

const areSame = (one: PromotionMarks, other: PromotionMarks) =>
  one.fixedDiscountPrice === other.fixedDiscountPrice && shallowEqual(one.layeredPrice, other.layeredPrice);

/** A card's `layeredPrice` and `fixedDiscountPrice`. The card is drawn again only when they change. */
export const usePromotionMarks = (product: MarkedProduct): PromotionMarks =>
  useAppSelector(state => promotionMarksOf(product, state.productCart), areSame);

/** For a card that shows nothing else of the marks: the prices and the percentage of the tier reached. */
export const useLayeredPrice = (product: MarkedProduct) =>
  useAppSelector(state => {
    const { price, unitPrice, discountPercent } = promotionMarksOf(product, state.productCart).layeredPrice;
    return { price, unitPrice, discountPercent };
  }, shallowEqual);
