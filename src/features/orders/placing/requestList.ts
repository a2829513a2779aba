/*
 * Builds the requests that place a basket as orders, from the Redux state and the choices made at
 * the checkout. orderRequests takes the product lists that the basket has already divided, adds
 * dates, points and market settings, and lets PreparePlaceOrderRequest price each part. The first
 * order carries what exists once for the whole basket, such as payment, note, deposits and
 * returns; a second one is added only for a split basket. orderTotal runs the same path without
 * choices and sums the results, so a change to the requests also changes the total.
 */
import { useEnv } from '@/config/build';
import { showContractualDiscount } from '@/config/byMarket/marketRules';
import { getPaymentType } from '@/config/byMarket/payments';
import { lowerCaseVanSalesBusinessCodes } from '@/config/constants/stores';
import { useFeatureFlags } from '@/config/flags/featureFlags';
import { isBeverageOrder, routeTypeOf } from '@/features/basket/lines/oneOrder';
import { GetUser } from '@/features/session/account/customer';
import { exactSumOf } from '@/pricing/amounts';
import { GetCartProducts } from '@/pricing/basket/cartPricing';
import { getOrderWareHouseType } from '@/pricing/basket/warehouses';
import { remoteFlagsOf } from '@/state/remoteFlagsOf';
import type { RootState } from '@/state/types';

import { PreparePlaceOrderRequest, prepareStripeRequest } from './orderRequest';
import type { CardPayment, PlaceOrderRequest, RouteIds } from './types';

/** What the user decided at the checkout. All of it goes with the first order. */
export interface OrderChoices {
  /**
   * The checkout's own word, such as 'Cash', which getPaymentType translates for the site; in
   * Poland it becomes 'NT00'.
   */
  paymentType?: string;
  orderNote?: string | null;
  stripePaymentObject?: CardPayment;
}

/**
 * Fields that can't be found become empty strings. With the categories flag on, the location comes
 * only from the loaded category of the same route, so without such a category it is empty even if
 * the estimate has one.
 */
function routeOf(state: RootState): RouteIds {
  const { routeId = '', locationId } = state.order.estimatedDeliveryDate?.internal ?? {};
  const category = state.product.categoriesLoadedFromAPI?.find(each => each.routeId === routeId);
  return {
    routeId: routeId ?? '',
    routeTypeId: routeTypeOf(state.productCart.productsData) ?? '',
    locationId: (remoteFlagsOf(state).ProductCatalog_UseCategoriesAPI ? category?.locationId : locationId) ?? '',
  };
}

/** The orders that the basket becomes, as it has priced and shown them: two when it is split, none when it is empty. */
export function orderRequests(state: RootState, choices: OrderChoices, isBFFEnabled: boolean): PlaceOrderRequest[] {
  const { productCart: basket, order, user } = state;
  // Only productsData counts here: a basket that holds nothing but deposits or returns makes no
  // order.
  if (basket.productsData.length === 0) return [];

  // Despite their names, useEnv and useFeatureFlags are called from a plain function, also outside
  // components, so neither may come to depend on React's hook rules.
  const { API_SITE_ID: siteId } = useEnv();
  const { currentStore } = state.store;
  const isVanSales = lowerCaseVanSalesBusinessCodes.includes(currentStore.businessModelCode?.toLowerCase() ?? '');
  const market = useFeatureFlags(siteId, isVanSales, isBFFEnabled);
  const { foodsProducts: internal, beveragesProducts, splitOrderDetails } = basket;
  // Without a split there is no external part, and the whole basket goes out as the first order,
  // even when its type is External.
  const external = splitOrderDetails?.isSplit ? beveragesProducts : undefined;
  const internalDate = order.estimatedDeliveryDate?.internal?.deliveryDate;
  const externalDate = order.estimatedDeliveryDate?.external?.deliveryDate;
  const common = {
    customer: user.userDetail && GetUser(user.userDetail.customers),
    currentStore,
    totalDecimalPlaces: Number(remoteFlagsOf(state).Order_TotalPriceDecimalPlaces) || 0,
    IncludeContractualDiscountInSubTotal: showContractualDiscount(siteId),
  };

  const splitType = getOrderWareHouseType(basket, 'Internal', order.splitRule);
  const isBeverageCart = isBeverageOrder(basket, siteId);
  const isExternal = splitType === 'External' || isBeverageCart;
  // The aggregation back end knows internal dates only.
  const dateFromOutside = isBeverageCart ? (externalDate ?? internalDate) : externalDate;
  // The external points belong to this order only when it is external and alone; in a split basket
  // they go to the second one. In the tests that is 9 points for Spain's external order, and 7 for
  // the first of two.
  const firstPart = {
    ...common,
    products: internal,
    splitType,
    isBeverageCart,
    deliveryEstimateDeliveryDate: isExternal ? dateFromOutside : internalDate,
    estimatedPoints: isExternal && !external ? order.externalEstimatedPoints : order.estimatedPoints,
    deposits: basket.depositData,
    // Unlike in the basket, they are not rounded as the market rounds.
    returnableProducts: GetCartProducts(basket.productReturns, { siteId: undefined, isReturn: true }),
  };
  const note = choices.orderNote?.trim();
  // Later spreads win over earlier ones, so the route and payment fields replace whatever was
  // prepared under the same names. The condition tests the choice and not its translation, which
  // is why an empty translated paymentType is still sent.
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
  // Deposits and returns are left out, since the first order has credited them already and
  // orderTotal would count them twice.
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

/** What the basket will cost. The summary may differ by a cent, since it rounds goods and returns apart. */
export const orderTotal = (state: RootState): number =>
  exactSumOf(orderRequests(state, {}, false), ({ totalPrice }) => totalPrice);
