/*
 * Shows the open tickets; this list has loads set, unlike the closed one.
 */
import { CustomerSupportStatus } from '@/config/constants/account';
import { TicketList } from '@/features/support/components/tickets/TicketList';

export function CustomerSupportActiveRequestView() {
  return <TicketList status={CustomerSupportStatus.OPEN} loads cardIdPrefix="customer_support_card_" />;
}
