/*
 * Keeps the promotions part of the state: the store's rules, the products bound to them, the
 * welcome discount, and the lists and filters of the page. A request raises `loading`, and the
 * actions that bring a result or an error lower it through `ended`. Signing out or replacing the
 * store takes the discount but leaves the rules; only `CLEAR_PROMOTION_STATE` returns everything
 * to the start.
 */
import type { CatalogueAction } from '@/features/catalogue/actions';
import {
  ALL_PROMOTIONAL_PRODUCT_SUCCESS,
  CLEAR_PROMOTION_STATE,
  GET_FILTERED_PROMOTION_SUCCESS,
  PROMOTION_CALL_API,
  PROMOTION_ERROR,
  PROMOTION_PRODUCT_ERROR,
  PROMOTION_PRODUCT_SUCCESS,
  PROMOTION_SUCCESS,
  PROMOTIONS_FILTERS_SUCCESS,
  PROMOTIONS_PRODUCT_SUCCESS,
} from '@/features/catalogue/actionTypes';
import type { PromotionState } from '@/features/catalogue/types';
import { CalculateWelcomeDiscount } from '@/pricing/promotions/promotionalProducts';
import {
  CHANGE_CURRENT_STORE,
  LOGOUT_USER_SUCCESS,
  type SharedAction,
  STORE_REPLACED,
} from '@/state/sharedActionTypes';

import type { PromotionAction } from './actions';

/**
 * `selectedFilteredPromotionProducts` is not set here, so it is undefined until a filter action
 * brings it.
 */
const noPromotions: PromotionState = {
  loading: false,
  promotions: [],
  promotionRules: {},
  allPromotionFilters: {},
  promotionFilters: [],
  promotionProducts: [],
  allPromotionalProducts: [],
  welcomeDiscount: null,
};

export function promotionReducer(
  state = noPromotions,
  action: PromotionAction | CatalogueAction | SharedAction,
): PromotionState {
  const ended = (change: Partial<PromotionState>) => ({ ...state, ...change, loading: false });
  switch (action.type) {
    case PROMOTION_CALL_API:
      // Old rules and bound products go as soon as a request starts; the welcome discount stays
      // until a later action replaces it.
      return { ...state, loading: true, promotionRules: {}, allPromotionalProducts: [] };
    case PROMOTION_SUCCESS:
      return ended({ promotions: action.payload });
    case PROMOTION_ERROR:
      return ended({ promotions: [] });
    case PROMOTION_PRODUCT_SUCCESS:
      // The discount is derived from the same payload, so it matches the rules. A later
      // `ALL_PROMOTIONAL_PRODUCT_SUCCESS` overwrites it with the one it carries.
      return ended({ promotionRules: action.payload, welcomeDiscount: CalculateWelcomeDiscount(action.payload) });
    case PROMOTION_PRODUCT_ERROR:
      return ended({ promotionRules: {} });
    case ALL_PROMOTIONAL_PRODUCT_SUCCESS:
      return ended({
        allPromotionalProducts: action.payload.promotionalProducts,
        welcomeDiscount: action.payload.welcomeDiscount,
      });
    case GET_FILTERED_PROMOTION_SUCCESS:
      return ended({
        selectedFilteredPromotionProducts: action.payload.filteredPromotionProducts,
        promotionFilters: action.payload.promotionFiltersSelected,
      });
    case PROMOTIONS_FILTERS_SUCCESS:
      return ended({ allPromotionFilters: action.payload });
    case PROMOTIONS_PRODUCT_SUCCESS:
      return ended({ promotionProducts: action.payload });
    case CHANGE_CURRENT_STORE:
      // Does not use `ended`, so a load that is under way keeps its `loading` flag.
      return { ...state, welcomeDiscount: null };
    case STORE_REPLACED:
    case LOGOUT_USER_SUCCESS:
      return ended({ welcomeDiscount: null });
    case CLEAR_PROMOTION_STATE:
      return noPromotions;
    default:
      return state;
  }
}
