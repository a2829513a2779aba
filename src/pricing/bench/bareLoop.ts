import Decimal from 'decimal.js';

import type { OrderProduct, Product } from '@/pricing/products/types';
import type { Amount } from '@/utils/decimals';

// The library alone: with the app's own arithmetic, making that slower would improve the ratio.
const HUNDRED = new Decimal(100);
const HUNDREDTH = new Decimal(0.01);
const decimal = (amount: Amount) => new Decimal(amount ?? 0);
const shareOf = (percent: Amount) => decimal(percent).times(HUNDREDTH);

/**
 * The decimal operations that the prices of the bench's catalogue need, each once, and nothing else: no records, no
 * texts, no search for promotions. It gives the numbers that `amountsOf` reads from a priced product.
 */
export const bareLoop = (products: readonly Product[], priced: readonly OrderProduct[]): number[][] =>
  products.map(({ price }, index) => {
    const basePrice = decimal(price?.basePrice);
    const multiplier = decimal(price?.saleUoms?.[0]?.conversionMultiplierToBase ?? 1);
    const [vat, sugar] = price?.tax ?? [];
    const [percentage, flat] = price?.adjustments ?? [];
    const vatShare = shareOf(vat?.value);

    const rate = decimal(percentage?.rate);
    const flatRate = decimal(flat?.rate);
    const rateValue = rate.times(HUNDREDTH).times(basePrice).toDecimalPlaces(2);
    const contractual = rateValue.plus(flatRate.toDecimalPlaces(2)).negated();
    const contractualPercent = flatRate.times(HUNDRED).dividedBy(basePrice).plus(rate).negated();
    const agreed = basePrice.minus(contractual);
    const levy = shareOf(sugar?.value).times(agreed);
    const saleUnitLevy = levy.times(multiplier);
    const discounted = agreed.plus(levy);
    const netPrice = discounted.times(multiplier);
    const listWithoutLevy = basePrice.times(multiplier);
    const listPrice = listWithoutLevy.plus(saleUnitLevy);
    const tax = vatShare.times(netPrice);
    const amounts = [
      contractual,
      contractualPercent,
      contractual.times(multiplier),
      agreed,
      levy,
      saleUnitLevy,
      discounted,
      netPrice,
      listWithoutLevy,
      listPrice,
      listPrice.plus(vatShare.times(listWithoutLevy)),
      tax,
      netPrice.plus(tax),
    ];

    const { fixedDiscount, layered } = priced[index]?.discount.promotion ?? {};
    const takeOff = (percent: Amount, from: Decimal) => {
      const discount = shareOf(percent).times(from);
      const left = from.minus(discount);
      amounts.push(discount, left, vatShare.times(left), left.dividedBy(multiplier));
      return left;
    };
    const fixedPercent = fixedDiscount?.fixedPercentDiscount;
    const afterFixed = fixedPercent ? takeOff(fixedPercent, netPrice) : netPrice;
    for (const tier of layered?.layeredPricing ?? []) takeOff(tier.discountPercent, afterFixed);
    return amounts.map(amount => amount.toNumber());
  });

/** Each amount that was worked out for a product of the bench, once. */
function amountsOf({ discount, sugarTax, ...prices }: OrderProduct): (number | undefined)[] {
  const { fixedDiscount, layered } = discount.promotion ?? {};
  const fixed = fixedDiscount?.fixedPercentDiscount ? [fixedDiscount.fixedPricing] : [];
  return [
    discount.contractualDiscount?.value,
    discount.contractualDiscount?.percent,
    prices.totalDiscount,
    prices.discountedBasePriceValueExternal,
    sugarTax.value,
    prices.sugarTaxOnListPrice,
    prices.discountedBasePriceValue,
    prices.netPriceValue,
    prices.listPriceValueExternal,
    prices.listPriceValue,
    prices.listPriceWithTaxValue,
    prices.derivedTax,
    prices.totalPrice,
    ...[...fixed, ...(layered?.layeredPricing ?? [])].flatMap(unit => [
      unit?.discount,
      unit?.price,
      unit?.tax,
      unit?.unitPrice,
    ]),
  ];
}

/** Whether the loop works out what the app does. The app keeps numbers between the steps, so last digits may differ. */
export function givesSameAmounts(products: readonly Product[], priced: readonly OrderProduct[]): boolean {
  const bare = bareLoop(products, priced).flat();
  const own = priced.flatMap(amountsOf);
  return bare.length === own.length && bare.every((amount, at) => Math.abs(amount - Number(own[at])) < 1e-9);
}
