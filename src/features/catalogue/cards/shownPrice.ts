import { getDisplayProductPrice } from '@/features/catalogue/lists/quantities';
import type { BasketProduct } from '@/pricing/basket/types';
import type { MoneyText } from '@/pricing/products/types';
import type { AppliedLayeredTier } from '@/pricing/promotions/types';

import { getProductUnitPrice } from './prices';

export interface PriceTerms {
  currencyFormat: MoneyText;
  /** The product comes from the external warehouse: `useIsExternalPrice`. */
  isExternal: boolean;
  /** The tier that the basket has reached. */
  layeredPrice?: AppliedLayeredTier;
  /** Such a promotion lowers the unit price, but not that of the case. */
  isOnlineFixedPromo?: boolean;
  isReturnable?: boolean;
}

export interface ShownPrice {
  /** To pay for one sale unit; with a minus for a return. */
  price: string;
  /** The net price, where a promotion replaces it. */
  struckPrice?: string;
  unitPrice: string;
}

/** The prices on a card: of the tier reached, else of a fixed percentage, else the product's own. */
export function shownPrice(product: BasketProduct, terms: PriceTerms): ShownPrice {
  const { currencyFormat, isExternal, layeredPrice, isOnlineFixedPromo, isReturnable } = terms;
  const netPrice = (isExternal ? product.netPriceExternal : product.netPrice) ?? '';
  const baseValue = isExternal ? product.discountedBasePriceValueExternal : product.discountedBasePriceValue;
  const fixed = product.discount?.fixedDiscount?.fixedDiscountPricing;
  const fixedPrice = isOnlineFixedPromo || isReturnable ? undefined : fixed?.price;

  const price = getDisplayProductPrice(netPrice, layeredPrice?.price, fixedPrice, currencyFormat);
  const unitPrice = getProductUnitPrice(layeredPrice?.unitPrice, fixed?.unitPrice, baseValue, currencyFormat);
  if (isReturnable) return { price: `- ${price}`, unitPrice };
  const isReplaced = Boolean(fixedPrice) || (layeredPrice?.price ?? 0) > 0;
  return { price, struckPrice: isReplaced ? netPrice : undefined, unitPrice };
}
