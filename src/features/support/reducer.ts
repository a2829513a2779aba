import type { SharedAction } from '@/state/sharedActionTypes';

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

export const helpBottomSheetReducer = (state = closed, _action: SharedAction): HelpBottomSheetState => state;
