import type { SiteId } from '@/config/markets';
import { dividedBy } from '@/pricing/amounts';
import type { PromotionalProduct } from '@/pricing/promotions/types';

import type { DepositProduct, MoneyText, ProductPrice } from './types';

/** What a catalogue is priced with; the same for all its products. */
export interface ProductPricing {
  siteId: SiteId;
  currentLanguageCode: string;
  currencyFormat: MoneyText;
  promotionalProducts?: readonly PromotionalProduct[] | null;
  /** The store's orders are divided between two warehouses. */
  hasSplitRule?: boolean;
  /** Off the store's first order. */
  welcomeDiscountPercent?: number;
  /** The catalogue's base prices are for sale units. */
  priceWithConversionMultiplier?: boolean;
  /** The store may give goods back, so each product is also priced as a return. */
  returnAllowed?: boolean;
  enablePriorityCalculation?: boolean;
  depositProducts?: readonly DepositProduct[];
}

/** The price that the catalogue sent; 0 without one. */
export const sentPriceOf = (price: ProductPrice | null | undefined) => Math.max(price?.basePrice ?? 0, 0);

/** The price of one base unit before discounts and taxes. */
export function basePriceOf(
  price: ProductPrice | null | undefined,
  multiplier: number,
  { priceWithConversionMultiplier }: ProductPricing,
): number {
  const sent = sentPriceOf(price);
  return priceWithConversionMultiplier && multiplier !== 1 ? dividedBy(sent, multiplier) : sent;
}
