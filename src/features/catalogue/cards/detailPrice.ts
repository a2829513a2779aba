import { addFeatureForCountry } from '@/config/flags/featureFlags';
import { keysForFeatureAddition } from '@/config/flags/featureTables';
import type { SiteId } from '@/config/markets';
import type { OrderProduct } from '@/pricing/products/types';

import { type PriceTerms, type ShownPrice, shownPrice } from './shownPrice';

/** What the product costs before the store's own discounts, in the markets that show it. */
function initialPriceOf(product: OrderProduct, isExternal: boolean, siteId: SiteId): string | undefined {
  if (addFeatureForCountry(keysForFeatureAddition.showInitialStrikethroughPrice, siteId)) {
    return isExternal ? product.listPriceExternal : product.listPrice;
  }
  if (addFeatureForCountry(keysForFeatureAddition.showInitialStrikethroughPriceWithTaxes, siteId)) {
    return isExternal ? product.listPriceExternalWithTax : product.listPriceWithTax;
  }
}

/** The prices on a product's own page: those of its card, with the list price struck where the market shows it. */
export function detailPrice(product: OrderProduct, terms: PriceTerms, siteId: SiteId): ShownPrice {
  const shown = shownPrice(product, terms);
  const { contractualDiscount, promotionalDiscount } = product.discount ?? {};
  const isLowered =
    shown.struckPrice !== undefined || (contractualDiscount?.value ?? 0) > 0 || (promotionalDiscount?.value ?? 0) > 0;
  if (!isLowered) return shown;
  return { ...shown, struckPrice: initialPriceOf(product, terms.isExternal, siteId) ?? shown.struckPrice };
}
