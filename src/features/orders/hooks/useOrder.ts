/*
 * Joins the order actions with the settings they need, such as flags, language and top-up payment,
 * and hands screens plain functions to call. Basket orders go straight to the placing action,
 * while reward orders have follow-up steps here: spend the points, empty the bag, load the balance
 * and ask for delivery dates. State is read inside each call, so no component renders again
 * because a basket or bag changed.
 */
import { useFeatureIsOn } from '@growthbook/growthbook-react';
import { useMemo } from 'react';

import { useEnv } from '@/config/build';
import { permissions } from '@/config/constants/stores';
import { growthBookFeatureFlags } from '@/config/flags/experiments';
import { useLocalFeatureFlag } from '@/config/flags/featureFlags';
import { useLanguage } from '@/content/useLanguage';
import {
  clearEasyOrderAction,
  clearRewardHistoryAction,
  getAllOrdersAction,
  getSalesHistoryOrderDetailsAction,
  getSalesHistoryOrdersAction,
} from '@/features/orders/history/actions';
import { RewardOrderCheckoutAction } from '@/features/orders/placing/actions';
import { type ConfirmedOrder, confirmationSteps } from '@/features/orders/placing/confirmationSteps';
import { noteRewardOrder } from '@/features/orders/placing/monitoring';
import { placeOrderAction, wasOrderedAction } from '@/features/orders/placing/placeOrder';
import type { OrderChoices } from '@/features/orders/placing/requestList';
import { endReservedOrderAction } from '@/features/orders/placing/reservedOrder';
import type { RewardDestination } from '@/features/orders/placing/types';
import { getRewardOrderDetailAction } from '@/features/orders/requests';
import { getSplitOrderDecisionTableAction, updateSplitRuleAction } from '@/features/orders/splitRules';
import type { OrderQuery } from '@/features/orders/types';
import { emptyCartAction as emptyBagAction } from '@/features/rewards/bag/actions';
import { useTopUpPaymentConfig } from '@/features/rewards/hooks/useTopUpPaymentConfig';
import { updateLoyaltyCouponAction } from '@/features/rewards/loyaltyOffers';
import { getRewardPointsAction } from '@/features/session/stores/points';
import { spendPointsAction } from '@/features/session/stores/stores';
import type { TermsAcceptedEntry } from '@/features/session/types';
import { useFeatureFlagHook } from '@/hooks/flags/useFeatureFlagHook';
import { useCurrencyFormatter } from '@/hooks/formats/useCurrencyFormatter';
import { useTranslate } from '@/hooks/formats/useTranslate';
import { useReduxApi } from '@/hooks/useReduxApi';
import type { SplitRule } from '@/pricing/basket/types';
import { GetCartRewards } from '@/pricing/loyalty/checkout';
import { CreateRewardOrder, CreateRewardUpdate, type RewardOrderBeneficiary } from '@/pricing/loyalty/rewardOrder';
import type { Id } from '@/pricing/products/types';
import { atMost, NEWS_WAIT } from '@/state/calls/atMost';
import { currentStoreId } from '@/state/currentStoreId';
import { useAppStore } from '@/state/hooks';

import { useDeliveryEstimate } from './useDeliveryEstimate';

/**
 * Kept apart from the basket's operations because its functions depend on other settings, so a
 * change in one group leaves the other's functions as they were.
 */
function useRewardOrders() {
  const { getState } = useAppStore();
  const { dispatch, dispatchApi } = useReduxApi();
  const topUp = useTopUpPaymentConfig();
  const { getDeliveryEstimate } = useDeliveryEstimate();
  const { isMexico, isTurkey } = useLocalFeatureFlag();
  const hasDeliveryService = useFeatureIsOn(growthBookFeatureFlags.DELIVERY_ESTIMATE_BFF_ENABLED);

  return useMemo(
    () => ({
      /** Orders what the rewards bag holds; resolves nothing when that is nothing. */
      async handleRewardOrderCheckout(
        vendorId?: Id | null,
        soldTo?: object | null,
        termsAccepted?: readonly TermsAcceptedEntry[] | null,
        beneficiary?: RewardOrderBeneficiary | null,
        destination?: RewardDestination,
      ) {
        const { rewardCart, user, store } = getState();
        const rewards = GetCartRewards(rewardCart.rewardsData);
        // An empty bag sends nothing, so a caller has to tell undefined apart from a refusal.
        if (rewards.length === 0) return undefined;
        // A balance not loaded yet counts as 0.
        const balance = user.userRewardPoints ?? 0;
        const request = CreateRewardOrder(rewards, vendorId, soldTo, topUp, balance, termsAccepted, beneficiary);
        // The destination travels beside the request, not inside it.
        const result = await dispatchApi(RewardOrderCheckoutAction, { request, ...destination });
        // Noted before the check below, so refusals are recorded as well.
        noteRewardOrder(result);
        // A refusal leaves points and bag untouched, so the user can try again.
        if (!result.success) return result;

        // These come from the state read before the request, so the points are charged to the
        // store that ordered, even if the user has switched since.
        const { storeId, permissions: permission } = store.currentStore;
        // Without a deduction of its own, the request costs its total: two rewards of 50 points
        // give 100.
        const [{ totalPoints, pointDeduction = totalPoints }] = request;
        // The server's figure wins over the request's, and a 0 from it counts, as only null or
        // undefined falls back.
        const points = result.data.Internal?.[0]?.pointDeduction ?? pointDeduction;
        if (storeId) dispatch(spendPointsAction({ storeId, points, balance: result.balance }));
        // After a switch of store the bag and balance on screen belong to another store, so
        // neither is touched.
        if (storeId && storeId === currentStoreId(getState())) {
          // Before any waiting, as with the basket. A reserved order keeps its bag until it is paid.
          if (!topUp.enabled) dispatch(emptyBagAction());
          // The order is already placed, so a slow balance may hold up the result only for a
          // limited time.
          await atMost(dispatchApi(getRewardPointsAction, { storeId }), NEWS_WAIT);
        }
        // Not awaited: the result does not depend on the dates.
        if (permission !== permissions.CE && !isMexico && !isTurkey) getDeliveryEstimate(hasDeliveryService);
        return result;
      },

      async createLoyaltyOfferOrder(loyaltyId: Id): Promise<void> {
        const storeId = currentStoreId(getState());
        // An offer is ordered as a single reward that costs 0 points, so no points are spent
        // afterwards.
        const request = CreateRewardOrder([{ id: loyaltyId, quantity: 1, points: 0 }]);
        const { success, data } = await dispatchApi(RewardOrderCheckoutAction, { request, isOffer: true });
        const voucherCode = data.Internal?.[0]?.voucherCode;
        // The code is stored only while the store that ordered is still the current one; otherwise
        // it would land among another store's rewards.
        if (success && voucherCode && storeId === currentStoreId(getState())) {
          dispatch(updateLoyaltyCouponAction({ loyaltyId, voucherCode }));
        }
      },

      handleGetOrderDetail: (query: { orderNumber: string }) => dispatchApi(getRewardOrderDetailAction, query),
      handleUpdateRewardOrder: (...update: Parameters<typeof CreateRewardUpdate>) =>
        dispatchApi(endReservedOrderAction, CreateRewardUpdate(...update)),
    }),
    [getState, dispatch, dispatchApi, topUp, getDeliveryEstimate, hasDeliveryService, isMexico, isTurkey],
  );
}

/** Places orders and loads past ones. It watches no basket: each function reads the state when it is called. */
export function useOrder() {
  const { dispatch, dispatchApi } = useReduxApi();
  const rewardOrders = useRewardOrders();
  const { API_SITE_ID: siteId } = useEnv();
  const { Translate: texts } = useTranslate();
  const { currentLanguageCode: languageCode } = useLanguage();
  const { pointFormat } = useCurrencyFormatter();
  const { OrderHistory_EnableNetPrice: enableNetPrice } = useFeatureFlagHook();
  const isBFFEnabled = useFeatureIsOn(growthBookFeatureFlags.ORDER_BFF_ENABLED);

  // The functions keep their identity until a flag changes, so they can serve as effect
  // dependencies.
  const operations = useMemo(
    () => ({
      // The flag is spread last, so the choices cannot override it.
      handleOrderCheckout: (choices: OrderChoices & { isPaidBefore?: boolean }) =>
        dispatchApi(placeOrderAction, { ...choices, isBFFEnabled }),
      wasOrdered: () => dispatchApi(wasOrderedAction),
      // Here too the market's setting for net prices wins over the query.
      getAllOrders: (query: Parameters<typeof getAllOrdersAction>[0]) =>
        dispatchApi(getAllOrdersAction, { ...query, enableNetPrice }),
      getSalesHistoryOrders: (query: OrderQuery) => dispatchApi(getSalesHistoryOrdersAction, query),
      getSalesHistoryOrderDetails: (query: Parameters<typeof getSalesHistoryOrderDetailsAction>[0]) =>
        dispatchApi(getSalesHistoryOrderDetailsAction, query),
      handleClearRewardHistory: () => dispatch(clearRewardHistoryAction()),
      handleClearEasyOrder: () => dispatch(clearEasyOrderAction()),
      getSplitOrderDecisionTable: () => dispatchApi(getSplitOrderDecisionTableAction),
      updateSplitRule(rule?: SplitRule | null): void {
        dispatch(updateSplitRuleAction(rule));
      },
    }),
    [dispatch, dispatchApi, isBFFEnabled, enableNetPrice],
  );

  return {
    ...operations,
    ...rewardOrders,
    // Made anew at each render, unlike the functions above, so it uses the current language and
    // texts but is no stable dependency.
    getConfirmOrderStepData: (order: ConfirmedOrder) =>
      confirmationSteps(order, { texts, siteId, languageCode, pointFormat }),
  };
}
