import { useEnv } from '@/config/build';
import { showContractualDiscount } from '@/config/byMarket/marketRules';
import { getPaymentType } from '@/config/byMarket/payments';
import { lowerCaseVanSalesBusinessCodes } from '@/config/constants/stores';
import { useFeatureFlags } from '@/config/flags/featureFlags';
import { GetUser } from '@/features/session/account/customer';
import { type CartPricingContext, GetCartProducts } from '@/pricing/basket/cartPricing';
import { checkWareHouseCondition, getOrderWareHouseType, splitOrder } from '@/pricing/basket/warehouses';
import { remoteFlagsOf } from '@/state/remoteFlagsOf';
import type { RootState } from '@/state/types';

import { PreparePlaceOrderRequest, prepareStripeRequest } from './orderRequest';
import type { CardPayment, PlaceOrderRequest, RouteIds } from './types';

/** What the user decided at the checkout. All of it goes with the first order. */
export interface OrderChoices {
  paymentType?: string;
  orderNote?: string | null;
  stripePaymentObject?: CardPayment;
}

/** The catalogue and the promotions are the basket's own, so the order is priced as it was shown. */
function pricedParts(state: RootState) {
  const { productsData, freeBeverageProductsCount, productReturns, cartProducts, extraData } = state.productCart;
  const flags = remoteFlagsOf(state);
  const forReturns: CartPricingContext = {
    siteId: undefined,
    promotions: extraData.promotionRules.promotions,
    IsPromotionPurchaseAmountWithVAT: extraData.promotionRules.metadata?.IsPromotionPurchaseAmountWithVAT,
    welcomeDiscount: extraData.welcomeDiscount,
    products: extraData.products,
    excludeConversionMultiplier: flags.Config_PriceWithConversionMultiplier,
  };
  const totalPriceDecimalPlaces = Number(flags.Order_TotalPriceDecimalPlaces) || 0;
  const context = { ...forReturns, siteId: useEnv().API_SITE_ID, totalPriceDecimalPlaces };

  const { foods, beverages, isSplit } = splitOrder(productsData, state.order.splitRule, freeBeverageProductsCount);
  const choices = cartProducts.freeProductsFromYList ?? [];
  const internal = GetCartProducts(foods, { ...context, selectedFreeProducts: choices });
  const given = new Set(internal.selectedFreeProductsFromYList?.map(({ promoId }) => promoId));
  const selectedFreeProducts = choices.filter(({ promoId }) => !given.has(promoId));
  return {
    internal,
    external: isSplit ? GetCartProducts(beverages, { ...context, selectedFreeProducts }) : undefined,
    returns: GetCartProducts(productReturns, { ...forReturns, isReturn: true }),
    totalPriceDecimalPlaces,
  };
}

function routeOf(state: RootState): RouteIds {
  const { routeId = '', locationId } = state.order.estimatedDeliveryDate?.internal ?? {};
  const category = state.product.categoriesLoadedFromAPI?.find(each => each.routeId === routeId);
  return {
    routeId: routeId ?? '',
    routeTypeId: state.productCart.productsData[0]?.item?.routeTypeId ?? '',
    locationId: (remoteFlagsOf(state).ProductCatalog_UseCategoriesAPI ? category?.locationId : locationId) ?? '',
  };
}

/** The orders that the basket becomes: one, two when it is split, none when it is empty. */
export function orderRequests(state: RootState, choices: OrderChoices, isBFFEnabled: boolean): PlaceOrderRequest[] {
  const { productCart: basket, order, user } = state;
  if (basket.productsData.length === 0) return [];

  const { API_SITE_ID: siteId } = useEnv();
  const { currentStore } = state.store;
  const isVanSales = lowerCaseVanSalesBusinessCodes.includes(currentStore.businessModelCode?.toLowerCase() ?? '');
  const market = useFeatureFlags(siteId, isVanSales, isBFFEnabled);
  const { internal, external, returns, totalPriceDecimalPlaces } = pricedParts(state);
  const internalDate = order.estimatedDeliveryDate?.internal?.deliveryDate;
  const externalDate = order.estimatedDeliveryDate?.external?.deliveryDate;
  const common = {
    customer: user.userDetail && GetUser(user.userDetail.customers),
    currentStore,
    totalDecimalPlaces: totalPriceDecimalPlaces,
    IncludeContractualDiscountInSubTotal: showContractualDiscount(siteId),
    productsWithPromoPoints: internal.productsWithPromoPoints ?? [],
  };

  const splitType = getOrderWareHouseType(basket, 'Internal', order.splitRule);
  const isBeverageCart = checkWareHouseCondition(basket.cartType, siteId);
  const isExternal = splitType === 'External' || isBeverageCart;
  // The aggregation back end knows internal dates only.
  const dateFromOutside = isBeverageCart ? (externalDate ?? internalDate) : externalDate;
  const firstPart = {
    ...common,
    products: internal,
    splitType,
    isBeverageCart,
    deliveryEstimateDeliveryDate: isExternal ? dateFromOutside : internalDate,
    estimatedPoints: isExternal && !external ? order.externalEstimatedPoints : order.estimatedPoints,
    deposits: basket.depositData,
    returnableProducts: returns,
  };
  const note = choices.orderNote?.trim();
  const first: PlaceOrderRequest = {
    ...PreparePlaceOrderRequest(firstPart, siteId, isBFFEnabled),
    ...((market.vanSalesOrPreSalesRouteType || market.isPlaceOrderCountryFeatureInternal) && routeOf(state)),
    ...(choices.paymentType && { paymentType: getPaymentType(choices.paymentType, siteId) }),
    ...(note && { customerRemarksText: note }),
    useNetAmount: true,
    ...prepareStripeRequest(choices.stripePaymentObject),
  };
  if (!external) return [first];

  const secondType = getOrderWareHouseType(basket, 'External', order.splitRule);
  const secondPart = {
    ...common,
    products: external,
    splitType: secondType,
    deliveryEstimateDeliveryDate: secondType === 'Internal' ? internalDate : externalDate,
    estimatedPoints: order.externalEstimatedPoints,
  };
  const second: PlaceOrderRequest = {
    ...PreparePlaceOrderRequest(secondPart, siteId, isBFFEnabled),
    ...(market.isPlaceOrderCountryFeatureExternal && routeOf(state)),
    useNetAmount: true,
  };
  return [first, second];
}
