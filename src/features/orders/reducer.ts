import type { SharedAction } from '@/state/sharedActionTypes';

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

export const orderReducer = (state = initialState, _action: SharedAction): OrderState => state;
