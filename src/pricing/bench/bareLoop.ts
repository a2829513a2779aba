import { dividedBy, minus, percentOf, plus, times } from '@/pricing/amounts';
import type { OrderProduct, Product } from '@/pricing/products/types';
import { convertToFixed } from '@/utils/decimals';

/** One sale unit at a percentage off: eight operations and a division, whatever the record around them. */
function percentagePrice(price: number, percent: number, vat: number, multiplier: number): number {
  const discounted = minus(price, percentOf(percent, price));
  const tax = plus(0, percentOf(vat, minus(discounted, 0)));
  return plus(dividedBy(discounted, multiplier), tax);
}

/**
 * The decimal operations that the prices of the bench's catalogue need, and nothing else: no records, no texts, no
 * search for promotions. What the engine takes beyond this is its own.
 */
export function bareLoop(products: readonly Product[], priced: readonly OrderProduct[]): number {
  let checksum = 0;
  products.forEach(({ price }, index) => {
    const basePrice = price?.basePrice ?? 0;
    const multiplier = price?.saleUoms?.[0]?.conversionMultiplierToBase ?? 1;
    const [vat, sugar] = price?.tax ?? [];
    const [percentage, flat] = price?.adjustments ?? [];

    const contractual = minus(
      0,
      plus(convertToFixed(percentOf(percentage?.rate, basePrice), 2), convertToFixed(flat?.rate, 2)),
    );
    const contractualPercent = minus(0, plus(percentage?.rate, dividedBy(times(flat?.rate, 100), basePrice)));
    const agreed = minus(basePrice, contractual);
    const levy = percentOf(sugar?.value, agreed);
    const discounted = plus(agreed, levy);
    const netPrice = plus(times(agreed, multiplier), times(levy, multiplier));
    const listPrice = plus(times(basePrice, multiplier), times(levy, multiplier));
    const tax = percentOf(vat?.value, minus(discounted, 0));
    const total = plus(netPrice, times(tax, multiplier));
    const listWithTax = plus(listPrice, times(percentOf(vat?.value, basePrice), multiplier));
    checksum += total + listWithTax + times(contractual, multiplier) + times(tax, multiplier) + contractualPercent;

    const { fixedDiscount, layered } = priced[index]?.discount.promotion ?? {};
    const percentages = [
      fixedDiscount?.fixedPercentDiscount,
      ...(layered?.layeredPricing ?? []).map(tier => tier.discountPercent),
    ];
    for (const percent of percentages) {
      if (percent) checksum += percentagePrice(netPrice, Number(percent), vat?.value ?? 0, multiplier);
    }
  });
  return checksum;
}
