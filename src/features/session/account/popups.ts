/*
 * Marks in the state which one-time steps after signing in are done, by plain actions and one
 * thunk that closes the popup of earned points.
 */
import {
  IS_LOGIN_POPUP_FLOW_EXECUTED,
  IS_STORE_CHANGED_FROM_DROPDOWN,
  IS_WELCOME_DISCOUNT_FLOW_EXECUTED,
  LOGIN_POINTS_EARNED_USER_RESET,
} from '@/features/session/actionTypes';
import type { AppThunk } from '@/state/types';

// What the user is shown once after signing in.

export const isWelcomeDiscountFlowExecutedAction = (done: boolean) => ({
  type: IS_WELCOME_DISCOUNT_FLOW_EXECUTED,
  payload: done,
});
export const isLoginPopUpFlowExecutedAction = (done: boolean) => ({
  type: IS_LOGIN_POPUP_FLOW_EXECUTED,
  payload: done,
});
export const isStoreChangeAction = () => ({ type: IS_STORE_CHANGED_FROM_DROPDOWN });
const loginPointsSeen = () => ({ type: LOGIN_POINTS_EARNED_USER_RESET });

export type PopupAction = ReturnType<
  | typeof isWelcomeDiscountFlowExecutedAction
  | typeof isLoginPopUpFlowExecutedAction
  | typeof isStoreChangeAction
  | typeof loginPointsSeen
>;

/**
 * Closing takes both actions: the first resets the earned points, the second records that the
 * login popup flow has run.
 */
export const onClosePTSEarnedModal = (): AppThunk => dispatch => {
  dispatch(loginPointsSeen());
  dispatch(isLoginPopUpFlowExecutedAction(true));
};
