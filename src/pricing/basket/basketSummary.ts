import { IncludeFreeProductsContractDiscount, roundTax, showContractualDiscount } from '@/config/byMarket/marketRules';
import { useFeatureFlags } from '@/config/flags/featureFlags';
import type { SiteId } from '@/config/markets';
import { minus, sumOf } from '@/pricing/amounts';
import { getFixedPercentDiscount } from '@/pricing/promotions/fixedDiscounts';
import { percentagesOf } from '@/pricing/promotions/readings';
import { type Amount, convertToFixed, GetTotal } from '@/utils/decimals';
import { onceForEach } from '@/utils/onceForEach';

import {
  allFreeGoods,
  CalculateTaxesFreeProducts,
  type Delivery,
  externalTaxes,
  GetDepositTotal,
  GetPromotionalDiscountByFreeProduct,
  GetPromotionalDiscountByProducts,
  getFreeProductsContractDiscount,
  totalByWarehouse,
  totalOfRoundedLines,
} from './summaryParts';
import type { BasketPageSummary, BasketSummary, CartPricing, WarehouseAmount } from './types';

/** A priced basket with at least one line, and where it is delivered from. */
export interface SummaryRequest extends Delivery {
  products: CartPricing;
  /** The external warehouse delivers. */
  isBeverage?: boolean;
  siteId?: SiteId;
  totalPriceDecimalPlaces?: Amount;
  /** The catalogue's base prices are for sale units. */
  excludeConversionMultiplier?: boolean;
  /** The total is the sum of the lines' net prices, each rounded to cents. */
  cartTotalByDerivedNetPrice?: boolean;
}

/** The totals that both summaries are made of. Totals are added up in ordinary arithmetic. */
const totalsOf = onceForEach((request: SummaryRequest) => {
  const { products, cartDetails, splitRule, isBeverage = false, excludeConversionMultiplier } = request;
  const lines = products.cartproducts;
  const total = (amount: WarehouseAmount) => totalByWarehouse(lines, amount, request);

  const fixed = getFixedPercentDiscount(lines);
  const freeGoodsTaxes = CalculateTaxesFreeProducts(lines, products.freeProducts, isBeverage);
  // Free goods are shown at their price and taken off again as a promotion.
  const freeGoods =
    GetPromotionalDiscountByProducts(lines) +
    GetPromotionalDiscountByFreeProduct(
      allFreeGoods(products),
      splitRule,
      cartDetails?.splitOrderDetails,
      excludeConversionMultiplier,
    );
  return {
    listPrice: total('derivedPriceWithSubTotal'),
    tax: total('derivedTax'),
    contractual: total('contractualDiscount'),
    freeGoods,
    freeGoodsTaxes,
    promotions:
      freeGoods +
      total('welcomeDiscount') +
      sumOf(lines, ({ derivedPromoDiscount }) => percentagesOf(derivedPromoDiscount)),
    externalTaxes: externalTaxes(lines, request) + freeGoodsTaxes.intermediateExternalTax,
    deposit: GetDepositTotal(lines, cartDetails?.depositData),
    sugarLevy: GetTotal(lines, 'sugarLevy'),
    shownPercentages: {
      isFixedOnlineDiscountApplied: fixed.isFixedOnlineDiscountApplied,
      fixedDiscountInPercent: fixed.fixedDiscountInPercent,
      isOnlineDiscountApplied: fixed.isOnlineDiscountApplied,
      onlineDiscountInPercent: fixed.onlineDiscountInPercent,
    },
  };
});

/** What the basket costs with taxes: the summary of the checkout, and of the basket page in most markets. */
export function GetBasketSummary(request: SummaryRequest): BasketSummary {
  const { products, siteId, totalPriceDecimalPlaces, cartTotalByDerivedNetPrice } = request;
  const lines = products.cartproducts;
  const totals = totalsOf(request);

  const freeGoodsContractual = IncludeFreeProductsContractDiscount(siteId)
    ? getFreeProductsContractDiscount(products)
    : 0;
  const contractualDiscount = totals.contractual + freeGoodsContractual;
  // Some markets show the contractual discount within the subtotal, the others among the savings.
  const isInSubTotal = showContractualDiscount(siteId);
  const subTotalValue =
    totals.listPrice + totals.freeGoods - (isInSubTotal ? contractualDiscount : 0) - totals.sugarLevy;

  const promotional = useFeatureFlags(siteId).isDiscountTypesForVanAndPreSell
    ? totalByWarehouse(lines, 'promotionalDiscount', request)
    : 0;
  const totalPromoDiscount = totals.promotions - freeGoodsContractual + promotional;
  const totalSave = totalPromoDiscount + (isInSubTotal ? 0 : contractualDiscount);

  const netAmount = subTotalValue + totals.externalTaxes + totals.sugarLevy - totalSave;
  const totalIEPSTaxValue = totalByWarehouse(lines, 'derivedIEPSTax', request);
  const totalTaxValue = totals.tax + totals.freeGoodsTaxes.vat;

  const finalAmount = (): number => {
    if (roundTax(siteId)) return totalOfRoundedLines(lines, totalPriceDecimalPlaces);
    if (cartTotalByDerivedNetPrice) return totalByWarehouse(lines, 'derivedNetPrice', request, true);
    const amount = netAmount + totalIEPSTaxValue + totalTaxValue + totals.deposit;
    return convertToFixed(amount, totalPriceDecimalPlaces || 0);
  };

  return {
    subTotalValue,
    totalTaxValue,
    totalIEPSTaxValue,
    contractualDiscount,
    totalPromoDiscount,
    totalSave,
    netAmount,
    finalAmount: finalAmount(),
    depositTotal: totals.deposit,
    sugarLevy: totals.sugarLevy,
    ...totals.shownPercentages,
  };
}

/** What the basket costs without VAT: the summary of the basket page in the markets that leave it out there. */
export function GetBasketPageSummary(request: SummaryRequest): BasketPageSummary {
  const totals = totalsOf(request);
  const subTotalValue = totals.listPrice + totals.freeGoods - totals.sugarLevy;
  const totalSave = totals.promotions + totals.contractual;
  const netAmount = subTotalValue + totals.externalTaxes - totalSave;
  const finalAmount = netAmount + totals.deposit + totals.sugarLevy;
  return {
    subTotalValue,
    totalTaxValue: 0,
    totalIEPSTaxValue: 0,
    contractualDiscount: totals.contractual,
    totalPromoDiscount: totals.promotions,
    totalSave,
    netAmount,
    finalAmount: convertToFixed(finalAmount, request.totalPriceDecimalPlaces || 0),
    depositTotal: totals.deposit,
    sugarLevy: totals.sugarLevy,
    taxAmount: totals.tax,
    ...totals.shownPercentages,
  };
}

/** The goods at list price with their free goods, with or without the contractual discount. */
export function GetSubTotal(products: CartPricing, delivery: Delivery, subtractContractual: boolean): number {
  const lines = products.cartproducts;
  const { cartDetails, splitRule } = delivery;
  return (
    totalByWarehouse(lines, 'derivedPriceWithSubTotal', delivery) +
    GetPromotionalDiscountByProducts(lines) +
    GetPromotionalDiscountByFreeProduct(products.freeProducts, splitRule, cartDetails?.splitOrderDetails) -
    (subtractContractual ? totalByWarehouse(lines, 'contractualDiscount', delivery) : 0)
  );
}

export interface SummaryRequestWithReturns extends SummaryRequest {
  /** The goods that the store gives back, priced. */
  returnableProducts?: CartPricing | null;
}

/** The summary of the returned goods; nothing without any. */
function summaryOfReturns<Summary>(
  request: SummaryRequestWithReturns,
  summarise: (request: SummaryRequest) => Summary,
) {
  const { returnableProducts, cartDetails } = request;
  if (!returnableProducts?.cartproducts?.length) return undefined;
  // Containers handed back belong to the sold goods: counted here too, they would cancel out.
  return summarise({ ...request, products: returnableProducts, cartDetails: { ...cartDetails, depositData: [] } });
}

/** The page summary less the goods that the store gives back. */
export function GetBasketSummaryWithReturn(request: SummaryRequestWithReturns): BasketPageSummary {
  const sold = GetBasketPageSummary(request);
  const returned = summaryOfReturns(request, GetBasketPageSummary);
  if (!returned) return sold;
  return {
    ...sold,
    finalAmount: minus(sold.finalAmount, returned.finalAmount),
    depositTotal: minus(sold.depositTotal, returned.depositTotal),
    sugarLevy: minus(sold.sugarLevy, returned.sugarLevy),
    returns: returned.netAmount,
  };
}

/** The full summary less the goods that the store gives back. Here the net amount, and so `returns`, holds the levy. */
export function GetPricingSummaryWithReturn(request: SummaryRequestWithReturns): BasketSummary {
  const sold = GetBasketSummary(request);
  const returned = summaryOfReturns(request, GetBasketSummary);
  if (!returned) return sold;
  return {
    ...sold,
    finalAmount: minus(sold.finalAmount, returned.finalAmount),
    netAmount: minus(sold.netAmount, returned.netAmount),
    totalTaxValue: minus(sold.totalTaxValue, returned.totalTaxValue),
    totalIEPSTaxValue: minus(sold.totalIEPSTaxValue, returned.totalIEPSTaxValue),
    depositTotal: minus(sold.depositTotal, returned.depositTotal),
    returns: returned.netAmount,
  };
}
