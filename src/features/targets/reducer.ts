import type { SharedAction } from '@/state/sharedActionTypes';

import type { CampaignProductsState, TargetState } from './types';

const noTargets: TargetState = { loading: false };

export const targetReducer = (state = noTargets, _action: SharedAction): TargetState => state;

const noCampaign: CampaignProductsState = { campaignProductList: [], loading: false };

export const campaignProductsReducer = (state = noCampaign, _action: SharedAction): CampaignProductsState => state;
