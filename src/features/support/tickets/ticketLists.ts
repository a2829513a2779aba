/*
 * Sorts the tickets into tabs by status and turns one ticket into the fields its popup shows.
 */
import type { CustomerSupportStatus } from '@/config/constants/account';
import type { IssueType, SupportTicket, SupportTicketDetail } from '@/features/support/types';
import type { ValueOf } from '@/utils/values';

import { getIssueNameFromReasonId } from './issueTypes';

export type TicketStatus = ValueOf<typeof CustomerSupportStatus>;

/**
 * Case is ignored on both sides, so "ABIERTO" matches "Abierto". A ticket without a status matches
 * no tab.
 */
export const hasStatus = ({ status }: Pick<SupportTicket, 'status'>, wanted: TicketStatus): boolean =>
  status?.toLowerCase() === wanted.toLowerCase();

/**
 * Compares ids as numbers, since as text "9" would come before "10" in a descending sort. "B-2",
 * "3a" and a missing id all give -1, which puts them below any real number.
 */
const numberOf = ({ ticketId }: SupportTicket) => (/^\d+$/.test(String(ticketId)) ? Number(ticketId) : -1);

/** A tab's tickets, newest first; those whose id is no number come last, as the service sent them. */
export const ticketsWithStatus = (tickets: readonly SupportTicket[], status: TicketStatus): SupportTicket[] =>
  tickets.filter(ticket => hasStatus(ticket, status)).sort((a, b) => numberOf(b) - numberOf(a));

/**
 * The title is looked up by the ticket's reason id and is '' when no issue type has it. The reason
 * shown is the text in SubClase, not that id.
 */
export const detailOf = (ticket: SupportTicket, issueTypes: readonly IssueType[]): SupportTicketDetail => ({
  title: getIssueNameFromReasonId(issueTypes, ticket.reason),
  status: ticket.status,
  id: ticket.ticketId,
  createdDate: ticket.createdDate,
  closeDate: ticket.closeDate,
  providerName: ticket.additionalInfo?.Empresa,
  reason: ticket.additionalInfo?.SubClase,
  ticketComments: ticket.description,
});
