import { plus, times } from '@/pricing/amounts';
import { GetConversionToBasePrice } from '@/pricing/products/saleUnits';
import { GetProductTaxByType, TaxType } from '@/pricing/products/taxes';
import type { FreeProduct } from '@/pricing/promotions/types';

interface Valuation {
  /** The internal warehouse has the eco tax in its prices. */
  withEcoTax: boolean;
  /** The catalogue's base prices are for sale units. */
  excludeConversionMultiplier?: boolean;
}

/** What free goods would cost: the discount that the promotion is worth. */
export function valueOfFreeGoods(
  { product, freeProductQty }: FreeProduct,
  { withEcoTax, excludeConversionMultiplier }: Valuation,
): number {
  const basePrice = product.price?.basePrice ?? product.basePriceValue;
  const ecoTax = withEcoTax ? GetProductTaxByType(basePrice, product.price?.tax, TaxType.ECO).value : 0;
  const multiplier = excludeConversionMultiplier
    ? 1
    : (product.conversionMultiplierToBase ?? GetConversionToBasePrice(product.price));
  return times(times(plus(basePrice, ecoTax), multiplier), freeProductQty);
}
