import type { CatalogueAction } from '@/features/catalogue/actions';
import {
  ALL_PROMOTIONAL_PRODUCT_SUCCESS,
  CLEAR_PROMOTION_STATE,
  PROMOTION_CALL_API,
  PROMOTION_ERROR,
  PROMOTION_PRODUCT_ERROR,
  PROMOTION_PRODUCT_SUCCESS,
} from '@/features/catalogue/actionTypes';
import type { PromotionState } from '@/features/catalogue/types';
import { CalculateWelcomeDiscount } from '@/pricing/promotions/promotionalProducts';
import {
  CHANGE_CURRENT_STORE,
  LOGOUT_USER_SUCCESS,
  type SharedAction,
  STORE_REPLACED,
} from '@/state/sharedActionTypes';

const noPromotions: PromotionState = {
  loading: false,
  promotionRules: {},
  allPromotionalProducts: [],
  welcomeDiscount: null,
};

export function promotionReducer(state = noPromotions, action: CatalogueAction | SharedAction): PromotionState {
  const ended = (change: Partial<PromotionState>) => ({ ...state, ...change, loading: false });
  switch (action.type) {
    case PROMOTION_CALL_API:
      return { ...state, loading: true, promotionRules: {}, allPromotionalProducts: [] };
    case PROMOTION_ERROR:
      return ended({});
    case PROMOTION_PRODUCT_SUCCESS:
      return ended({ promotionRules: action.payload, welcomeDiscount: CalculateWelcomeDiscount(action.payload) });
    case PROMOTION_PRODUCT_ERROR:
      return ended({ promotionRules: {} });
    case ALL_PROMOTIONAL_PRODUCT_SUCCESS:
      return ended({
        allPromotionalProducts: action.payload.promotionalProducts,
        welcomeDiscount: action.payload.welcomeDiscount,
      });
    case CHANGE_CURRENT_STORE:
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
