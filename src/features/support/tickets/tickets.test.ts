/*
 * Checks how names of issue types are matched to words, how a reason leads to its title, and how a
 * tab's tickets are picked and ordered.
 */
import type { IssueType, SupportTicket } from '@/features/support/types';

import { asksForReason, getIssueNameFromReasonId, isAboutOrder, isOffered } from './issueTypes';
import { ticketsWithStatus } from './ticketLists';

// "My order" marked 'es' is not offered, because its own language looks for "pedido", yet it has
// the order's icon in an English app. 'en_US' is not 'en', so "Sales" is looked up among the other
// words and fails.
test.each([
  // name, its language, the app's language, offered, asks for a reason, has the order's icon
  ['Mi PEDIDO', 'es', 'es_MX', true, false, true],
  ['Producto faltante', undefined, 'es_MX', true, false, false],
  ['Mi vendedor', 'es', 'es_MX', true, true, false],
  ['Mi vendedor', 'es', 'en', true, false, false],
  ['My order', 'es', 'en', false, false, true],
  ['My order', 'en', 'es_MX', true, false, false],
  ['SALES', 'en', 'en', true, true, false],
  ['Repairs', 'en', 'en', true, true, false],
  ['Sales', 'en_US', 'es_MX', false, false, false],
  ['Access to the app', 'en', 'en', false, false, false],
  [undefined, 'en', 'en', false, false, false],
])('"%s" in %s, with the app in %s', (issueName, locale, language, ...expected) => {
  expect([
    isOffered({ issueName, locale }),
    asksForReason(issueName, language),
    isAboutOrder(issueName, language),
  ]).toEqual(expected);
});

test.each([
  [7, 'First'],
  ['7', ''],
  [undefined, ''],
])('the reason %p has the title "%s"', (reason, title) => {
  // Both types share this reason, so the expected title "First" shows that the order of the list
  // decides.
  const reasons = [{ reasonId: 7, reasonName: '' }];
  const types: IssueType[] = [
    { issueTypeId: 1, issueName: 'Without reasons' },
    { issueTypeId: 2, issueName: 'First', reasons },
    { issueTypeId: 3, issueName: 'Second', reasons },
  ];
  expect(getIssueNameFromReasonId(types, reason)).toBe(title);
});

/**
 * Frozen, so sorting the given list in place would throw. The status "En proceso" and the ticket
 * without one must turn up in neither tab.
 */
const tickets: readonly SupportTicket[] = Object.freeze([
  { ticketId: 'B-2', status: 'Abierto' },
  { ticketId: '9', status: 'Abierto' },
  { ticketId: 100, status: 'ABIERTO' },
  { ticketId: '3a', status: 'Abierto' },
  { ticketId: '10', status: 'abierto' },
  { ticketId: '11', status: 'cerrado' },
  { ticketId: '12', status: 'En proceso' },
  { ticketId: '13' },
]);

// 100 precedes '10' and '9' although one id is a number and the others text. 'B-2' and '3a' tie at
// the end and keep their order.
test.each([
  ['Abierto', [100, '10', '9', 'B-2', '3a']],
  ['Cerrado', ['11']],
] as const)('the tickets that are %s, newest first', (status, ids) => {
  expect(ticketsWithStatus(tickets, status).map(({ ticketId }) => ticketId)).toEqual(ids);
});
