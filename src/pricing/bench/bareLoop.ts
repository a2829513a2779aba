import Decimal from 'decimal.js';

import type { OrderProduct, Product } from '@/pricing/products/types';
import type { Amount } from '@/utils/decimals';

// The library alone: with the app's own arithmetic, making that slower would improve the ratio.
const decimal = (amount: Amount) => new Decimal(amount ?? 0);
const percentOf = (percent: Amount, amount: Decimal) => decimal(percent).times(0.01).times(amount);

/** One sale unit at a percentage off, whatever the record around it. */
function percentagePrice(price: Decimal, percent: Amount, vat: Amount, multiplier: Decimal): number {
  const discounted = price.minus(percentOf(percent, price));
  return discounted.dividedBy(multiplier).plus(percentOf(vat, discounted)).toNumber();
}

/**
 * The decimal operations that the prices of the bench's catalogue need, and nothing else: no records, no texts, no
 * search for promotions.
 */
export function bareLoop(products: readonly Product[], priced: readonly OrderProduct[]): number {
  let checksum = 0;
  products.forEach(({ price }, index) => {
    const basePrice = decimal(price?.basePrice);
    const multiplier = decimal(price?.saleUoms?.[0]?.conversionMultiplierToBase ?? 1);
    const [vat, sugar] = price?.tax ?? [];
    const [percentage, flat] = price?.adjustments ?? [];

    const flatRate = decimal(flat?.rate);
    const contractual = percentOf(percentage?.rate, basePrice)
      .toDecimalPlaces(2)
      .plus(flatRate.toDecimalPlaces(2))
      .negated();
    const contractualPercent = flatRate.times(100).dividedBy(basePrice).plus(decimal(percentage?.rate)).negated();
    const agreed = basePrice.minus(contractual);
    const levy = percentOf(sugar?.value, agreed);
    const saleUnitLevy = levy.times(multiplier);
    const netPrice = agreed.times(multiplier).plus(saleUnitLevy);
    const listPrice = basePrice.times(multiplier).plus(saleUnitLevy);
    const tax = percentOf(vat?.value, agreed.plus(levy)).times(multiplier);
    const listWithTax = listPrice.plus(percentOf(vat?.value, basePrice).times(multiplier));
    for (const amount of [netPrice.plus(tax), listWithTax, contractual.times(multiplier), tax, contractualPercent]) {
      checksum += amount.toNumber();
    }

    const { fixedDiscount, layered } = priced[index]?.discount.promotion ?? {};
    const percentages = [
      fixedDiscount?.fixedPercentDiscount,
      ...(layered?.layeredPricing ?? []).map(tier => tier.discountPercent),
    ];
    for (const percent of percentages) {
      if (percent) checksum += percentagePrice(netPrice, percent, vat?.value, multiplier);
    }
  });
  return checksum;
}
