/*
 * Two reducers: one keeps the sales targets of the last load, the other the product ids of the
 * chosen campaign. Neither changes its state in place, and an action that they don't know gives
 * back the same object, so selectors see no change.
 */
import type { CampaignProductsAction, TargetAction } from './actions';
import {
  CAMPAIGN_TARGET_PRODUCTS_CLEAR,
  CAMPAIGN_TARGET_PRODUCTS_SUCCESS,
  JOIN_CAMPAIGN_ERROR,
  JOIN_CAMPAIGN_SUCCESS,
  TARGETS_ERROR,
  TARGETS_SUCCESS,
} from './actionTypes';
import type { CampaignProductsState, TargetState } from './types';

const noTargets: TargetState = { loadFailed: false, loading: false };

export function targetReducer(state = noTargets, action: TargetAction): TargetState {
  switch (action.type) {
    case TARGETS_SUCCESS:
      return { targets: action.payload, loadFailed: false, loading: false };
    case TARGETS_ERROR:
      // The old targets are not kept here when a load fails. What the tab goes on showing after a
      // failed reload comes from its hook.
      return { targets: [], loadFailed: true, loading: false };
    case JOIN_CAMPAIGN_SUCCESS: {
      // Nothing but optedIn is taken over from the answer. With targets "5" and "6" and an answer
      // for 5, the first is copied with the new value and the second stays the same object. Before
      // the first load there is no list, and the join makes none.
      const { salesTargetId, optedIn } = action.payload;
      // The list and the join need not send an id in the same type.
      const targets = state.targets?.map(target =>
        String(target.salesTargetId) === String(salesTargetId) ? { ...target, optedIn } : target,
      );
      return { ...state, targets, loading: false };
    }
    case JOIN_CAMPAIGN_ERROR:
      return { ...state, targets: [], loading: false };
    default:
      return state;
  }
}

const noCampaign: CampaignProductsState = { productIds: [] };

export function campaignProductsReducer(state = noCampaign, action: CampaignProductsAction): CampaignProductsState {
  switch (action.type) {
    case CAMPAIGN_TARGET_PRODUCTS_SUCCESS:
      return { productIds: action.payload };
    case CAMPAIGN_TARGET_PRODUCTS_CLEAR:
      // Gives back the shared starting object, so clearing twice in a row changes nothing for
      // selectors.
      return noCampaign;
    default:
      return state;
  }
}
