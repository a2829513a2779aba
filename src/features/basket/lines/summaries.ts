/*
 * Prices a basket as one or two warehouse orders and works out the totals of each order and of the
 * whole. getCartProductsAndSummary prices the bought lines first, because the split found there is
 * needed to price the returns, and then has getSummary total the internal and the external order.
 * When the basket is split, sumOfOrders adds the two; otherwise the internal order's totals stand
 * for the whole. Nothing is kept between calls: basket, catalogue and site all come in as
 * arguments.
 */
import { excludeVAT, showContractualDiscount } from '@/config/byMarket/marketRules';
import type { SiteId } from '@/config/markets';
import { noSummary, nothingPriced } from '@/features/basket/initialState';
import type { BasketCatalogue, ProductCartState, SummaryDataValues, SummaryValues } from '@/features/basket/types';
import { sumOf } from '@/pricing/amounts';
import {
  GetBasketSummaryWithReturn,
  GetPricingSummaryWithReturn,
  type SummaryRequestWithReturns,
} from '@/pricing/basket/basketSummary';
import { type CartPricingContext, GetCartProducts } from '@/pricing/basket/cartPricing';
import { joinedParts, pricedParts } from '@/pricing/basket/pricedParts';
import type { BasketSummary, CartPricing } from '@/pricing/basket/types';
import { IsExternalOrder, WareHousesType } from '@/pricing/basket/warehouses';
import type { YListFreeGoods } from '@/pricing/promotions/types';

import { categoryTypeOf } from './oneOrder';

/** What a basket holds. */
export interface BasketContent extends Pick<ProductCartState, 'productsData' | 'depositData' | 'productReturns'> {
  selectedFreeProducts?: readonly YListFreeGoods[];
}

/**
 * Maps the totals of one order to the basket's own record. The two part amounts stay 0 here,
 * because one order knows nothing of the other; sumOfOrders fills them in.
 */
const valuesOf = (summary: BasketSummary & { taxAmount?: number }, siteId: SiteId): SummaryValues => ({
  subTotal: summary.subTotalValue,
  depositTotal: summary.depositTotal,
  totalTax: summary.totalTaxValue,
  iepsTax: summary.totalIEPSTaxValue,
  totalSave: summary.totalSave,
  finalAmount: summary.finalAmount,
  isFixedOnlineDiscountApplied: summary.isFixedOnlineDiscountApplied,
  fixedDiscountInPercent: summary.fixedDiscountInPercent,
  returnAmount: summary.returns ?? 0,
  foodsFinalAmount: 0,
  beveragesFinalAmount: 0,
  netAmount: summary.netAmount,
  totalPromotionalDiscount: summary.totalPromoDiscount,
  contractualDiscount: showContractualDiscount(siteId) ? false : summary.contractualDiscount,
  sugarLevy: summary.sugarLevy,
  taxAmount: summary.taxAmount ?? 0,
  isOnlineDiscountApplied: summary.isOnlineDiscountApplied,
  onlineDiscountInPercent: summary.onlineDiscountInPercent,
});

/** Deposits and returns alone have no totals. */
function getSummary(request: SummaryRequestWithReturns): SummaryDataValues {
  const { products, siteId } = request;
  // This has to come before the pricing summaries: an order without bought lines gets the shared
  // empty record, even if deposits or returns were passed with it.
  if (products.cartproducts.length === 0) return noSummary;
  const checkoutSummary = valuesOf(GetPricingSummaryWithReturn(request), siteId);
  // Where VAT is not excluded, both fields point to the same record, so neither may be changed in
  // place.
  const basketSummary = excludeVAT(siteId) ? valuesOf(GetBasketSummaryWithReturn(request), siteId) : checkoutSummary;
  return { basketSummary, checkoutSummary };
}

/** A split basket costs and saves what its two orders do, each rounded by itself. */
function sumOfOrders(foods: SummaryValues, beverages: SummaryValues): SummaryValues {
  const both = [foods, beverages];
  // A missing amount or a `false` counts as 0, so an order that lacks a figure does not spoil the
  // sum.
  const total = (amount: (order: SummaryValues) => number | false | null | undefined) =>
    sumOf(both, order => amount(order) || 0);
  // The flag and its percentage must come from the same order. The beverages win when both orders
  // have the discount, and the foods are used when neither has: with 5 on foods and 8 on beverages
  // the result is 8, not 13.
  const fixed = both.findLast(order => order.isFixedOnlineDiscountApplied) ?? foods;
  const online = both.findLast(order => order.isOnlineDiscountApplied) ?? foods;
  // Amounts add up, so 20 for foods and 40 for beverages give a finalAmount of 60. A
  // contractualDiscount of `false` on the foods stays `false` instead of turning into 0.
  return {
    subTotal: total(order => order.subTotal),
    depositTotal: total(order => order.depositTotal),
    totalTax: total(order => order.totalTax),
    iepsTax: total(order => order.iepsTax),
    totalSave: total(order => order.totalSave),
    finalAmount: total(order => order.finalAmount),
    isFixedOnlineDiscountApplied: fixed.isFixedOnlineDiscountApplied,
    fixedDiscountInPercent: fixed.fixedDiscountInPercent,
    returnAmount: total(order => order.returnAmount),
    foodsFinalAmount: foods.finalAmount,
    beveragesFinalAmount: beverages.finalAmount,
    netAmount: total(order => order.netAmount),
    totalPromotionalDiscount: total(order => order.totalPromotionalDiscount),
    contractualDiscount: foods.contractualDiscount !== false && total(order => order.contractualDiscount),
    sugarLevy: total(order => order.sugarLevy),
    taxAmount: total(order => order.taxAmount),
    isOnlineDiscountApplied: online.isOnlineDiscountApplied,
    onlineDiscountInPercent: online.onlineDiscountInPercent,
  };
}

/**
 * Bought lines and returns are both priced from this one context, so they follow the same
 * rounding, promotions and products.
 */
const pricingOf = (catalogue: BasketCatalogue, siteId: SiteId): CartPricingContext => ({
  siteId,
  splitRule: catalogue.splitRule,
  totalPriceDecimalPlaces: catalogue.featureFlags.totalPriceDecimalPlaces,
  excludeConversionMultiplier: catalogue.featureFlags.excludeConversionMultiplier,
  promotions: catalogue.promotionRules.promotions,
  IsPromotionPurchaseAmountWithVAT: catalogue.promotionRules.metadata?.IsPromotionPurchaseAmountWithVAT,
  welcomeDiscount: catalogue.welcomeDiscount,
  products: catalogue.products,
});

/** Prices and totals of each warehouse's order, and of the basket that they make up. */
export function getCartProductsAndSummary(basket: BasketContent, catalogue: BasketCatalogue, siteId: SiteId) {
  const { productsData, depositData, selectedFreeProducts } = basket;
  const cartType = categoryTypeOf(productsData);
  const { splitRule } = catalogue;
  const { totalPriceDecimalPlaces, excludeConversionMultiplier, cartTotalByDerivedNetPrice } = catalogue.featureFlags;
  const settings = { siteId, splitRule, totalPriceDecimalPlaces, excludeConversionMultiplier };

  const pricing = pricingOf(catalogue, siteId);
  const parts = pricedParts(productsData, { ...pricing, selectedFreeProducts });
  // An absent external part becomes an empty one, so the code below can total both orders without
  // asking whether there is a split.
  const { internal, external = nothingPriced, splitOrderDetails } = parts;
  // Returns are priced after the bought lines because they need `splitOrderDetails`. The chosen
  // gifts are not passed on to them.
  const returnableProducts = GetCartProducts(basket.productReturns, { ...pricing, splitOrderDetails, isReturn: true });

  function summarise(priced: CartPricing, warehouse: 'Internal' | 'External') {
    // What the store hands back is credited once, on the internal warehouse's order.
    const isCredited = warehouse === WareHousesType.INTERNAL;
    // The external order gets an empty deposit list. With the real one in both calls, a split
    // basket would count the deposits twice.
    const cartDetails = { splitOrderDetails, cartType, depositData: isCredited ? depositData : [] };
    return getSummary({
      ...settings,
      cartTotalByDerivedNetPrice,
      products: priced,
      cartDetails,
      returnableProducts: isCredited ? returnableProducts : null,
      isBeverage: IsExternalOrder(cartDetails, warehouse, splitRule, siteId),
    });
  }

  const foods = summarise(internal, WareHousesType.INTERNAL);
  const beverages = summarise(external, WareHousesType.EXTERNAL);
  // Without a split, `whole` is the very record of the internal order, not a copy.
  const whole = splitOrderDetails.isSplit
    ? {
        basketSummary: sumOfOrders(foods.basketSummary, beverages.basketSummary),
        checkoutSummary: sumOfOrders(foods.checkoutSummary, beverages.checkoutSummary),
      }
    : foods;
  return {
    cartProducts: joinedParts(productsData, parts),
    foodsProducts: internal,
    beveragesProducts: external,
    returnableProducts,
    splitOrderDetails,
    freeBeverageProductsCount: parts.freeBeverages,
    summaryDataValues: whole,
    foodSummaryDataValue: foods,
    beverageSummaryDataValue: beverages,
  };
}
