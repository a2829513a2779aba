import {
  LOGIN_USER_SUCCESS,
  ORDER_CREDIT_RESET,
  ORDER_CREDIT_UPDATE,
  type SharedAction,
  SPLIT_RULE_SUCCESS,
  STORE_REPLACED,
} from '@/state/sharedActionTypes';

import { SPLIT_ORDER_DECISION_TABLE_SUCCESS } from './actionTypes';
import type { SplitRulesAction } from './splitRules';
import type { OrderState } from './types';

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
  orderBatchCount: 0,
  splitDecisionData: [],
  splitRule: null,
  salesHistory: [],
  salesHistoryBatchCount: 0,
  rewardTypes: [],
  orderCredit: {},
  moa: {},
};

export function orderReducer(state = initialState, action: SharedAction | SplitRulesAction): OrderState {
  switch (action.type) {
    case LOGIN_USER_SUCCESS:
      return { ...initialState, splitRule: state.splitRule, splitDecisionData: state.splitDecisionData };
    case STORE_REPLACED:
      return {
        ...state,
        orderCredit: {},
        moa: {},
        estimatedDeliveryDate: null,
        estimatedDeliveryDates: [],
        deliveryDateExpiration: null,
      };
    case ORDER_CREDIT_UPDATE:
      return { ...state, orderCredit: action.payload.credit };
    case ORDER_CREDIT_RESET:
      return { ...state, orderCredit: {} };
    case SPLIT_ORDER_DECISION_TABLE_SUCCESS:
      return { ...state, splitDecisionData: action.payload };
    case SPLIT_RULE_SUCCESS:
      return { ...state, splitRule: action.payload };
    default:
      return state;
  }
}
