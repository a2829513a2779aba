import { exactSumOf, minus, plus, sumOf, times } from '@/pricing/amounts';
import { GetProductPriceAdjustments } from '@/pricing/products/priceAdjustments';
import { GetConversionToBasePrice } from '@/pricing/products/saleUnits';
import { GetProductTaxByType, TaxType } from '@/pricing/products/taxes';
import type { GiftProduct } from '@/pricing/products/types';
import { percentagesOf } from '@/pricing/promotions/readings';
import type { FreeProduct } from '@/pricing/promotions/types';
import { PromotionType } from '@/pricing/promotions/vocabulary';
import { type Amount, convertToFixed, GetTotal } from '@/utils/decimals';

import { valueOfFreeGoods } from './freeGoodsValue';
import type {
  CartDetails,
  CartItem,
  CartPricing,
  CartProduct,
  SplitOrderDetails,
  StoreSplitRule,
  WarehouseAmount,
} from './types';
import { CheckIfIncludeEcoTax, getProductPrice } from './warehouses';

/** Where the lines come from: it decides between the internal and the external amount of each. */
export interface Delivery {
  cartDetails?: CartDetails | null;
  splitRule?: StoreSplitRule;
}

type Lines = readonly CartProduct[];

/** The total of an amount, each line at the warehouse that delivers it. A line without either amount is left out. */
export function totalByWarehouse(
  lines: Lines,
  amount: WarehouseAmount,
  { cartDetails, splitRule }: Delivery,
  roundEachLine = false,
): number {
  const twin = `${amount}External` as const;
  return lines.reduce((total, line) => {
    const internal = line[amount];
    const external = line[twin];
    if (internal == null || external == null) return total;
    const value = getProductPrice(cartDetails, internal, external, line.product?.categoryType, splitRule);
    return plus(total, roundEachLine ? convertToFixed(value, 2) : value);
  }, 0);
}

/** The eco and sugar taxes that lines of the external warehouse carry apart from their prices. */
export const externalTaxes = (lines: Lines, { cartDetails, splitRule }: Delivery) =>
  lines.reduce(
    (total, { intermediateExternalTax, product }) =>
      plus(total, getProductPrice(cartDetails, 0, intermediateExternalTax ?? 0, product?.categoryType, splitRule)),
    0,
  );

/** Deposits charged, less containers handed back. */
export function GetDepositTotal(lines: Lines, depositData: readonly CartItem[] | null | undefined): number {
  const handedBack = sumOf(depositData ?? [], ({ item, quantity }) => times(item?.basePriceValue, quantity));
  return GetTotal(lines, 'depositTotal') - handedBack;
}

// Promotions

const GetFixedTypeDiscount = (lines: Lines) => sumOf(lines, ({ derivedPromoDiscount }) => derivedPromoDiscount.fixed);

const GetBuyXGetYDiscount = (lines: Lines) => sumOf(lines, ({ derivedPromoDiscount }) => derivedPromoDiscount.buyXGetY);

export function GetDiscountByType(lines: Lines, type: string): number {
  if (type === PromotionType.FIXED) return GetFixedTypeDiscount(lines);
  return type === PromotionType.BUYXGETY ? GetBuyXGetYDiscount(lines) : 0;
}

export const GetPromotionalDiscountByProducts = (lines: Lines) =>
  GetFixedTypeDiscount(lines) + GetBuyXGetYDiscount(lines);

/** What the basket's free goods would cost. */
export const GetPromotionalDiscountByFreeProduct = (
  freeProducts: readonly FreeProduct[],
  splitRule: StoreSplitRule,
  splitOrderDetails: SplitOrderDetails | null | undefined,
  excludeConversionMultiplier = false,
) =>
  sumOf(freeProducts, freeGoods => {
    const withEcoTax = CheckIfIncludeEcoTax(splitRule, splitOrderDetails, freeGoods.product.categoryType);
    return valueOfFreeGoods(freeGoods, { withEcoTax, excludeConversionMultiplier });
  });

/** The basket's free goods, those that the store has chosen included. */
export const allFreeGoods = ({ freeProducts, freeProductsFromYList }: CartPricing): FreeProduct[] => [
  ...(freeProducts ?? []),
  ...(freeProductsFromYList ?? []).flatMap(({ selectedFreeProducts }) => selectedFreeProducts ?? []),
];

/** Free goods of the whole basket and of its lines. */
const earnedFreeGoods = (lines: Lines, freeProducts: readonly FreeProduct[] | null | undefined) =>
  [...(freeProducts ?? []), ...lines.flatMap(({ freeProduct }) => freeProduct ?? [])].filter(({ product }) => product);

/** Free goods of the external warehouse are not paid for, but their eco and sugar taxes are, with VAT on top. */
export function CalculateTaxesFreeProducts(
  lines: Lines,
  freeProducts: readonly FreeProduct[] | null | undefined,
  isBeverage: boolean,
): { vat: number; intermediateExternalTax: number } {
  const total = { vat: 0, intermediateExternalTax: 0 };
  if (!isBeverage) return total;
  for (const { product, freeProductQty } of earnedFreeGoods(lines, freeProducts)) {
    const taxes = externalTaxesOfGift(product);
    total.vat = plus(total.vat, times(taxes.vat, freeProductQty));
    total.intermediateExternalTax = plus(total.intermediateExternalTax, times(taxes.intermediate, freeProductQty));
  }
  return total;
}

function externalTaxesOfGift({ price }: GiftProduct) {
  const basePrice = Math.max(price?.basePrice ?? 0, 0);
  const taxOn = (base: number, type: string) => GetProductTaxByType(base, price?.tax, type).value;
  const perBaseUnit = plus(taxOn(basePrice, TaxType.ECO), taxOn(basePrice, TaxType.SUGAR));
  const intermediate = times(perBaseUnit, GetConversionToBasePrice(price));
  return { intermediate, vat: taxOn(intermediate, TaxType.VAT) + taxOn(intermediate, TaxType.RE) };
}

/** The contractual discount that free goods would have had. */
export const getFreeProductsContractDiscount = ({ cartproducts, freeProducts }: CartPricing) =>
  sumOf(earnedFreeGoods(cartproducts, freeProducts), ({ product: { price }, freeProductQty }) => {
    const { contractual } = GetProductPriceAdjustments(price?.basePrice ?? 0, price?.adjustments);
    return times(times(contractual.value, GetConversionToBasePrice(price)), freeProductQty);
  });

/** Brazil rounds each line before it adds them up. */
export const totalOfRoundedLines = (lines: Lines, places: Amount) =>
  exactSumOf(lines, line => {
    const percentages = percentagesOf(line.derivedPromoDiscount);
    const discount = exactSumOf([line.contractualDiscount, line.welcomeDiscount, percentages], amount => amount);
    const price = plus(minus(line.derivedPriceWithSubTotal, discount), line.derivedTax);
    return convertToFixed(price, places || 0);
  });
