import { useCallback } from 'react';

import { useLocalFeatureFlag } from '@/config/flags/featureFlags';
import { ShareFeedback } from '@/features/support/components/rating/ShareFeedback';
import { useCustomerService } from '@/features/support/hooks/rating/useCustomerService';
import { useForeground } from '@/hooks/device/useForeground';
import { firstScreen } from '@/hooks/navigation/firstScreen';
import { useAppSelector } from '@/state/hooks';

/** Asks for the rating of a closed support ticket, for which it looks at the start and at each return to the app. */
export function TicketRatingPopup() {
  return useLocalFeatureFlag().isMexico ? <PendingRating /> : null;
}

function PendingRating() {
  const { checkForCustomerServiceTickets, invalidatePendingTicket } = useCustomerService();
  const ticketId = useAppSelector(state => state.customerService.pendingTicketId);
  // Before the first screen the session is not restored yet.
  useForeground(
    useCallback(() => firstScreen.whenOpen(checkForCustomerServiceTickets), [checkForCustomerServiceTickets]),
  );

  return ticketId === null ? null : <ShareFeedback key={ticketId} onCloseModal={invalidatePendingTicket} />;
}
