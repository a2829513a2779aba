/*
 * Combines a basket product's own prices with the tier price the basket has reached and its online
 * fixed promotion, and leaves it to shownPrice to settle what the line displays.
 */
import { hasOnlineFixedPromotion } from '@/features/catalogue/cards/promotionLabels';
import { shownPrice } from '@/features/catalogue/cards/shownPrice';
import { useIsExternalPrice } from '@/features/catalogue/hooks/useIsExternalPrice';
import { useCurrencyFormatter } from '@/hooks/formats/useCurrencyFormatter';
import type { BasketProduct } from '@/pricing/basket/types';

import { useLayeredPrice } from './usePromotionMarks';

/** The prices of a product in this basket, and the tier that the basket has reached for it. */
export function useLinePrice(product: BasketProduct) {
  const { currencyFormat } = useCurrencyFormatter();
  const isExternal = useIsExternalPrice(product.categoryType);
  // The marks need an id, so a product without one is looked up under an empty string.
  const { id = '', discount, categoryType } = product;
  // Only a changed price, unit price or percentage of the tier draws the line again.
  const layeredPrice = useLayeredPrice({ id, discount, categoryType });
  const isOnlineFixedPromo = hasOnlineFixedPromotion(product.discount);
  const prices = shownPrice(product, { currencyFormat, isExternal, layeredPrice, isOnlineFixedPromo });
  return { prices, layeredPercentage: layeredPrice?.discountPercent, isOnlineFixedPromo };
}
