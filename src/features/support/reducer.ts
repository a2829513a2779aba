/*
 * Keeps the customer support data and, in a second reducer, the flag that asks for the help sheet.
 * Loaded answers are cut down to what the app uses, and a failed load of topics, units, ratings or
 * tickets empties its list. A change of store clears only what belongs to the store, while a
 * logout clears the whole support state.
 */
import { LOGOUT_USER_SUCCESS, type SharedAction, STORE_REPLACED } from '@/state/sharedActionTypes';

import type { HelpBottomSheetAction } from './actions';
import {
  CUSTOMER_SERVICE_GENERATE_IDPV_SUCCESS,
  CUSTOMER_SERVICE_GET_RATINGS_ERROR,
  CUSTOMER_SERVICE_GET_RATINGS_SUCCESS,
  CUSTOMER_SERVICE_HAS_PENDING_FEEDBACK,
  CUSTOMER_SERVICE_INVALIDATE_PENDING_TICKET,
  CUSTOMER_SERVICE_POST_FEEDBACK_USER_ACK,
  CUSTOMER_SUPPORT_LOADING_FAILED,
  CUSTOMER_SUPPORT_LOADING_SUCCESS,
  GET_BUSINESS_UNITS_ERROR,
  GET_BUSINESS_UNITS_SUCCESS,
  GET_ISSUE_TYPES_ERROR,
  GET_ISSUE_TYPES_SUCCESS,
  HIDE_HELP_BOTTOM_SHEET,
  SET_REFRESH_TICKETS,
  SHOW_HELP_BOTTOM_SHEET,
} from './actionTypes';
import type { IdentityVerificationAction } from './identityVerification';
import type { RatingAction } from './rating/actions';
import type { TicketAction } from './tickets/actions';
import { isOffered } from './tickets/issueTypes';
import type { CustomerServiceState, HelpBottomSheetState } from './types';

/**
 * Serves both as the first state and as the state after a logout, so a new field needs only its
 * empty value here to be cleared for the next user.
 */
const noTickets: CustomerServiceState = {
  ratings: [],
  IDPV: null,
  pendingTicketId: null,
  customerSupportData: [],
  haveTicketsFailed: false,
  issueTypes: [],
  businessUnits: [],
  refreshTickets: false,
};

export function customerServiceReducer(
  state = noTickets,
  action: TicketAction | RatingAction | IdentityVerificationAction | SharedAction,
): CustomerServiceState {
  switch (action.type) {
    case GET_ISSUE_TYPES_SUCCESS:
      return { ...state, issueTypes: action.payload.data.issueTypes.filter(isOffered) };
    case GET_ISSUE_TYPES_ERROR:
      return { ...state, issueTypes: [] };
    case GET_BUSINESS_UNITS_SUCCESS: {
      const pairs = action.payload.catalogoBUResult.value.keyValueOfintstring;
      // The numeric key becomes text, for both the value and the key: { key: 12, value: 'Crunvel'
      // } gives value '12', label 'Crunvel', key '12'.
      const businessUnits = pairs.map(({ key, value }) => ({ value: String(key), label: value, key: String(key) }));
      return { ...state, businessUnits };
    }
    case GET_BUSINESS_UNITS_ERROR:
      return { ...state, businessUnits: [] };
    case CUSTOMER_SUPPORT_LOADING_SUCCESS:
      // An empty list is a success as well, and takes back an earlier failure.
      return { ...state, customerSupportData: action.payload, haveTicketsFailed: false };
    case CUSTOMER_SUPPORT_LOADING_FAILED:
      // The flag tells this empty list from a store without tickets. useTicketList keeps showing
      // the last tickets it had.
      return { ...state, customerSupportData: [], haveTicketsFailed: true };
    case SET_REFRESH_TICKETS:
      return { ...state, refreshTickets: action.payload };
    case CUSTOMER_SERVICE_GET_RATINGS_SUCCESS: {
      // Copies four fields by name, so anything else the service sends stays out of the store.
      const ratings = action.payload.data.map(({ ratingId, ratingValue, ratingText, applicationId }) => ({
        ratingId,
        ratingValue,
        ratingText,
        applicationId,
      }));
      return { ...state, ratings };
    }
    case CUSTOMER_SERVICE_GET_RATINGS_ERROR:
      return { ...state, ratings: [] };
    case CUSTOMER_SERVICE_HAS_PENDING_FEEDBACK:
      return { ...state, pendingTicketId: action.payload.pendingTicketId };
    // Acknowledging a posted rating and dismissing the request end the same way: nothing is left
    // to rate.
    case CUSTOMER_SERVICE_POST_FEEDBACK_USER_ACK:
    case CUSTOMER_SERVICE_INVALIDATE_PENDING_TICKET:
      return { ...state, pendingTicketId: null };
    case STORE_REPLACED:
      // Topics, units and ratings stay, since they are not tied to a store.
      return { ...state, customerSupportData: [], haveTicketsFailed: false, pendingTicketId: null };
    case LOGOUT_USER_SUCCESS:
      return noTickets;
    case CUSTOMER_SERVICE_GENERATE_IDPV_SUCCESS:
      // A declined verification has a null payload and so also removes an earlier id.
      return { ...state, IDPV: action.payload?.registrationId ?? null };
    default:
      // Returns the same object, so selectors see no change. The failed verification and both
      // results of posting feedback end here.
      return state;
  }
}

const closed: HelpBottomSheetState = { shouldShowHelpBottomSheet: false };

export function helpBottomSheetReducer(
  state = closed,
  action: HelpBottomSheetAction | SharedAction,
): HelpBottomSheetState {
  switch (action.type) {
    case SHOW_HELP_BOTTOM_SHEET:
      return { shouldShowHelpBottomSheet: true };
    case HIDE_HELP_BOTTOM_SHEET:
      // Returns the one shared object, so hiding a sheet that is already hidden changes nothing.
      // The help sheets rely on this, as they dispatch it on every opening and closing.
      return closed;
    default:
      return state;
  }
}
