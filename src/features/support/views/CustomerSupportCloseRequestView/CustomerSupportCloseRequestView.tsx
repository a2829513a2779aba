/*
 * Shows the closed tickets with loads off, so it asks for no loading itself.
 */
import { CustomerSupportStatus } from '@/config/constants/account';
import { TicketList } from '@/features/support/components/tickets/TicketList';

export function CustomerSupportCloseRequestView() {
  return <TicketList status={CustomerSupportStatus.CLOSE} loads={false} />;
}
