import type { SharedAction } from '@/state/sharedActionTypes';

import type { HelpBottomSheetAction } from './actions';
import { HIDE_HELP_BOTTOM_SHEET, SHOW_HELP_BOTTOM_SHEET } from './actionTypes';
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

export const customerServiceReducer = (state = noTickets, _action: SharedAction): CustomerServiceState => state;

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
