import { excludeVAT, showContractualDiscount } from '@/config/byMarket/marketRules';
import type { SiteId } from '@/config/markets';
import { noSummary, nothingPriced } from '@/features/basket/initialState';
import type { BasketCatalogue, ProductCartState, SummaryDataValues, SummaryValues } from '@/features/basket/types';
import {
  GetBasketSummaryWithReturn,
  GetPricingSummaryWithReturn,
  type SummaryRequestWithReturns,
} from '@/pricing/basket/basketSummary';
import {
  type CartPricingContext,
  type EarnedTogether,
  GetCartProducts,
  priceBasket,
} from '@/pricing/basket/cartPricing';
import type { BasketSummary, CartPricing, SplitOrderDetails } from '@/pricing/basket/types';
import { IsExternalOrder, WareHousesType } from '@/pricing/basket/warehouses';
import type { YListFreeGoods } from '@/pricing/promotions/types';

/** What a basket holds. */
export interface BasketContent extends Pick<ProductCartState, 'productsData' | 'depositData' | 'productReturns'> {
  /** In Turkey it decides which warehouse delivers. */
  cartType?: string | null;
  selectedFreeProducts?: readonly YListFreeGoods[];
}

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
  if (products.cartproducts.length === 0) return noSummary;
  const checkoutSummary = valuesOf(GetPricingSummaryWithReturn(request), siteId);
  const basketSummary = excludeVAT(siteId) ? valuesOf(GetBasketSummaryWithReturn(request), siteId) : checkoutSummary;
  return { basketSummary, checkoutSummary };
}

/** A split basket costs what its two orders cost, each rounded by itself. */
function withParts(whole: SummaryDataValues, foods: SummaryDataValues, beverages: SummaryDataValues) {
  const page = (kind: keyof SummaryDataValues): SummaryValues => {
    const foodsFinalAmount = foods[kind].finalAmount;
    const beveragesFinalAmount = beverages[kind].finalAmount;
    const finalAmount = foodsFinalAmount + beveragesFinalAmount;
    return { ...whole[kind], foodsFinalAmount, beveragesFinalAmount, finalAmount };
  };
  return { basketSummary: page('basketSummary'), checkoutSummary: page('checkoutSummary') };
}

export const pricingOf = (catalogue: BasketCatalogue, siteId: SiteId): CartPricingContext => ({
  siteId,
  splitRule: catalogue.splitRule,
  totalPriceDecimalPlaces: catalogue.featureFlags.totalPriceDecimalPlaces,
  excludeConversionMultiplier: catalogue.featureFlags.excludeConversionMultiplier,
  promotions: catalogue.promotionRules.promotions,
  IsPromotionPurchaseAmountWithVAT: catalogue.promotionRules.metadata?.IsPromotionPurchaseAmountWithVAT,
  welcomeDiscount: catalogue.welcomeDiscount,
  products: catalogue.products,
});

/** Prices and totals of the whole basket and of each warehouse's order. */
export function getCartProductsAndSummary(
  basket: Omit<BasketContent, 'productsData'> & { together: EarnedTogether; splitOrderDetails: SplitOrderDetails },
  catalogue: BasketCatalogue,
  siteId: SiteId,
) {
  const { splitOrderDetails, depositData, cartType, selectedFreeProducts } = basket;
  const { splitRule } = catalogue;
  const { totalPriceDecimalPlaces, excludeConversionMultiplier, cartTotalByDerivedNetPrice } = catalogue.featureFlags;
  const settings = { siteId, splitRule, totalPriceDecimalPlaces, excludeConversionMultiplier };

  const pricing = { ...pricingOf(catalogue, siteId), splitOrderDetails, selectedFreeProducts };
  const returnableProducts = GetCartProducts(basket.productReturns, { ...pricing, isReturn: true });

  function summarise(priced: CartPricing, warehouse: 'Internal' | 'External') {
    // What the store hands back is credited once, on the internal warehouse's order.
    const isCredited = warehouse === WareHousesType.INTERNAL;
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

  const cartProducts = priceBasket(basket.together, pricing);
  const whole = summarise(cartProducts, WareHousesType.INTERNAL);
  const { isSplit, foods, beverages } = splitOrderDetails;
  const foodsProducts = isSplit ? GetCartProducts(foods, pricing) : cartProducts;
  const beveragesProducts = isSplit ? GetCartProducts(beverages, pricing) : nothingPriced;
  const foodSummaryDataValue = isSplit ? summarise(foodsProducts, WareHousesType.INTERNAL) : whole;
  const beverageSummaryDataValue = summarise(beveragesProducts, WareHousesType.EXTERNAL);
  return {
    cartProducts,
    foodsProducts,
    beveragesProducts,
    returnableProducts,
    summaryDataValues: isSplit ? withParts(whole, foodSummaryDataValue, beverageSummaryDataValue) : whole,
    foodSummaryDataValue,
    beverageSummaryDataValue,
  };
}
