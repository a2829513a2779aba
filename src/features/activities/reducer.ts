import type { SharedAction } from '@/state/sharedActionTypes';

import type { ActivityState } from './types';

const initialState: ActivityState = {
  isLoading: false,
  firstPositionData: {},
  isLoadingMustHave: false,
  mustHaveProducts: {},
  storeExecutionTarget: {},
  notifyUsersTargetsCompleted: [],
  isLoadingRacksCoolers: false,
  racksAndCoolersData: {},
};

export const activityReducer = (state = initialState, _action: SharedAction): ActivityState => state;
