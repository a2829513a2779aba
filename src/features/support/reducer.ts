import type { SharedAction } from '@/state/sharedActionTypes';

import type { HelpBottomSheetAction } from './actions';
import { CUSTOMER_SERVICE_GENERATE_IDPV_SUCCESS, HIDE_HELP_BOTTOM_SHEET, SHOW_HELP_BOTTOM_SHEET } from './actionTypes';
import type { IdentityVerificationAction } from './identityVerification';
import type { CustomerServiceState, HelpBottomSheetState } from './types';

const noTickets: CustomerServiceState = {
  ratings: [],
  IDPV: null,
  pendingTicketId: null,
  customerSupportData: [],
  issueTypes: [],
  businessUnits: [],
  refreshTickets: false,
};

export function customerServiceReducer(
  state = noTickets,
  action: IdentityVerificationAction | SharedAction,
): CustomerServiceState {
  switch (action.type) {
    case CUSTOMER_SERVICE_GENERATE_IDPV_SUCCESS:
      return { ...state, IDPV: action.payload?.registrationId ?? null };
    default:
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
      return closed;
    default:
      return state;
  }
}
