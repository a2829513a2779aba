/*
 * Joins the reducers of the features and of the shared state into the one reducer of the Redux
 * store. An action reaches all of them, and each sees and returns its own slice alone. A slice
 * that does not know an action has to return its state as it was, never undefined.
 */
import { combineReducers } from 'redux';

import { activityReducer } from '@/features/activities/reducer';
import { cartReducer, productCartReducer } from '@/features/basket/reducer';
import {
  productCategoriesReducer,
  productReducer,
  promotionReducer,
  searchReducer,
} from '@/features/catalogue/reducer';
import { tutorialReducer } from '@/features/home/reducer';
import { orderReducer } from '@/features/orders/reducer';
import { vistrelReducer } from '@/features/photoTasks/reducer';
import { rewardCartReducer, rewardReducer } from '@/features/rewards/reducer';
import { sellMoreReducer } from '@/features/sellMore/reducer';
import { storeReducer, userReducer } from '@/features/session/reducer';
import { customerServiceReducer, helpBottomSheetReducer } from '@/features/support/reducer';
import { campaignProductsReducer, targetReducer } from '@/features/targets/reducer';

import { globalReducer } from './global/reducer';
import { creditReducer } from './popups/credit';
import { modalReducer } from './popups/modal';
import { overlayReducer } from './popups/overlay';
import type { SharedAction } from './sharedActionTypes';

/**
 * The Snackbar slice starts as this object and keeps it, since its reducer returns what it is
 * given.
 */
const noMessages = {};

/**
 * The keys are the paths by which the state is read: remoteFlagsOf takes global.featureFlags, and
 * the tests read overlay.showOverlay. Renaming a key therefore breaks its readers and any state
 * prepared for a store.
 */
export const rootReducer = combineReducers({
  global: globalReducer,
  // Nothing fills it yet.
  Snackbar: (state: object = noMessages, _action: SharedAction) => state,
  user: userReducer,
  tutorial: tutorialReducer,
  product: productReducer,
  productCategories: productCategoriesReducer,
  cart: cartReducer,
  modal: modalReducer,
  reward: rewardReducer,
  promotion: promotionReducer,
  target: targetReducer,
  overlay: overlayReducer,
  order: orderReducer,
  search: searchReducer,
  campaignProducts: campaignProductsReducer,
  sellMore: sellMoreReducer,
  store: storeReducer,
  activity: activityReducer,
  productCart: productCartReducer,
  rewardCart: rewardCartReducer,
  customerService: customerServiceReducer,
  helpBottomSheet: helpBottomSheetReducer,
  credit: creditReducer,
  vistrel: vistrelReducer,
});
