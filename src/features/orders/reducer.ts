/*
 * Keeps the loaded order lists, delivery dates, expected points, split rules and credit of the
 * signed-in user. The order list and the sales history have one action for a first page and one
 * for a further page; both run through the same code and differ only in whether they build on the
 * initial state or on the current one. The rewards have a single action and tell a first page by
 * their total. Signing in and replacing the store each clear a different share of the slice.
 */
import { withPage } from '@/state/calls/pagedList';
import {
  LOGIN_USER_SUCCESS,
  ORDER_CREDIT_RESET,
  ORDER_CREDIT_UPDATE,
  type SharedAction,
  SPLIT_ORDER_DECISION_TABLE_ERROR,
  SPLIT_RULE_SUCCESS,
  STORE_REPLACED,
} from '@/state/sharedActionTypes';

import {
  CLEAR_EASY_ORDER,
  DELIVERY_DATE_UPDATE,
  DELIVERY_ESTIMATE_ERROR,
  DELIVERY_ESTIMATE_SUCCESS,
  EMPTY_DELIVERY_DATES,
  ESTIMATED_POINTS_ERROR,
  ESTIMATED_POINTS_SUCCESS,
  ORDER_ERROR,
  ORDER_SUCCESS,
  ORDER_UPDATE_SUCCESS,
  REWARD_HISTORY_CLEAR,
  REWARD_HISTORY_SUCCESS,
  SALES_HISTORY_LOAD_MORE_UPDATE,
  SALES_HISTORY_ORDER_ERROR,
  SALES_HISTORY_ORDER_SUCCESS,
  SPLIT_ORDER_DECISION_TABLE_SUCCESS,
} from './actionTypes';
import type { DeliveriesAction } from './deliveries';
import type { EstimatedPointsAction } from './estimatedPoints';
import type { HistoryAction } from './history/actions';
import type { SplitRulesAction } from './splitRules';
import type { OrderState } from './types';

/**
 * The reducer also reads this as the empty list and offset 0 that a first page builds on.
 */
const initialState: OrderState = {
  allOrders: [],
  estimatedDeliveryDate: null,
  estimatedDeliveryDates: [],
  rewardsHistory: [],
  rewardsHistoryTotalCount: 0,
  rewardTypeCount: 0,
  rewardOrderCount: 0,
  estimatedPoints: null,
  externalEstimatedPoints: null,
  orderOffset: 0,
  orderBatchCount: 0,
  splitDecisionData: [],
  splitRule: null,
  salesHistory: [],
  salesHistoryOffset: 0,
  salesHistoryBatchCount: 0,
  rewardTypes: [],
  orderCredit: {},
  moa: {},
  resets: 0,
};

/**
 * Cleared together, so that no stored time outlives the dates it belongs to.
 */
const noDeliveries = { estimatedDeliveryDate: null, estimatedDeliveryDates: [], deliveryDateExpiration: null };

type OrderAction = SharedAction | HistoryAction | DeliveriesAction | EstimatedPointsAction | SplitRulesAction;

export function orderReducer(state = initialState, action: OrderAction): OrderState {
  switch (action.type) {
    // The split rules survive a sign-in. `resets` has to continue from the old state, as the
    // initial 0 would hide that the lists were emptied again.
    case LOGIN_USER_SUCCESS:
      return {
        ...initialState,
        splitRule: state.splitRule,
        splitDecisionData: state.splitDecisionData,
        resets: state.resets + 1,
      };
    // Drops what was worked out for the old store. `splitDecisionData` stays, because the new
    // store's rule can be chosen from the same table.
    case STORE_REPLACED:
      return { ...state, ...noDeliveries, orderCredit: {}, moa: {}, splitRule: null };

    case ORDER_SUCCESS:
    case ORDER_UPDATE_SUCCESS: {
      const { orders, totalItems } = action.payload;
      // With 20 orders loaded and 20 more arriving, a further page moves the offset to 40, while a
      // first page sets it to 20 whatever was there.
      const { allOrders, orderOffset } = action.type === ORDER_SUCCESS ? initialState : state;
      return {
        ...state,
        allOrders: withPage(allOrders, orders),
        orderOffset: orderOffset + orders.length,
        orderBatchCount: totalItems,
      };
    }
    // Offset and total stay as they were; the next first page sets both anew.
    case ORDER_ERROR:
      return { ...state, allOrders: [] };
    case CLEAR_EASY_ORDER:
      return { ...state, allOrders: [], orderBatchCount: 0 };

    case SALES_HISTORY_ORDER_SUCCESS:
    case SALES_HISTORY_LOAD_MORE_UPDATE: {
      const { orders, totalItems } = action.payload;
      // Works as for the order list, with an offset of its own.
      const { salesHistory, salesHistoryOffset } = action.type === SALES_HISTORY_ORDER_SUCCESS ? initialState : state;
      return {
        ...state,
        salesHistory: withPage(salesHistory, orders),
        salesHistoryOffset: salesHistoryOffset + orders.length,
        salesHistoryBatchCount: totalItems,
      };
    }
    case SALES_HISTORY_ORDER_ERROR:
      return { ...state, salesHistory: [] };

    // A total of 0 marks the first page, so a new query needs REWARD_HISTORY_CLEAR before it, or
    // its rewards join the old ones. `rewardOrderCount` adds up orders, not rewards: 10 orders
    // with 25 rewards move the next offset by 10. The first `rewardTypeCount` other than 0 is kept
    // until the list is cleared.
    case REWARD_HISTORY_SUCCESS: {
      const { rewardsData, totalItems, rewardOrderCount, rewardTypeCount, rewardTypes } = action.payload;
      return {
        ...state,
        rewardsHistory:
          state.rewardsHistoryTotalCount === 0 ? rewardsData : withPage(state.rewardsHistory, rewardsData),
        rewardsHistoryTotalCount: totalItems,
        rewardOrderCount: state.rewardOrderCount + rewardOrderCount,
        rewardTypeCount: state.rewardTypeCount || rewardTypeCount,
        rewardTypes,
      };
    }
    case REWARD_HISTORY_CLEAR:
      return { ...state, rewardsHistory: [], rewardsHistoryTotalCount: 0, rewardTypeCount: 0, rewardOrderCount: 0 };

    case DELIVERY_ESTIMATE_SUCCESS: {
      const { moa, deliveryDates, deliveryDateExpiration, deliveryDate } = action.payload;
      return {
        ...state,
        moa,
        deliveryDateExpiration,
        estimatedDeliveryDates: deliveryDates,
        estimatedDeliveryDate: deliveryDate,
      };
    }
    // Only the chosen delivery is dropped; the list of dates and the minimum order remain.
    case DELIVERY_ESTIMATE_ERROR:
      return { ...state, estimatedDeliveryDate: null };
    case DELIVERY_DATE_UPDATE:
      return { ...state, estimatedDeliveryDate: action.payload };
    case EMPTY_DELIVERY_DATES:
      return { ...state, ...noDeliveries };

    // A split basket's internal points come first, even when they are 0: with 0 internal and 12 in
    // total, 0 is stored. The total is used only if the internal points are null or undefined.
    case ESTIMATED_POINTS_SUCCESS: {
      const { pointsEarned, internalPointsEarned, externalPointsEarned } = action.payload;
      return {
        ...state,
        estimatedPoints: internalPointsEarned ?? pointsEarned,
        externalEstimatedPoints: externalPointsEarned,
      };
    }
    case ESTIMATED_POINTS_ERROR:
      return { ...state, estimatedPoints: null, externalEstimatedPoints: null };

    case SPLIT_ORDER_DECISION_TABLE_SUCCESS:
      return { ...state, splitDecisionData: action.payload };
    // Empties the table but leaves the rule that was already chosen.
    case SPLIT_ORDER_DECISION_TABLE_ERROR:
      return { ...state, splitDecisionData: [] };
    case SPLIT_RULE_SUCCESS:
      return { ...state, splitRule: action.payload };

    case ORDER_CREDIT_UPDATE:
      return { ...state, orderCredit: action.payload.credit };
    case ORDER_CREDIT_RESET:
      return { ...state, orderCredit: {} };
    default:
      return state;
  }
}
