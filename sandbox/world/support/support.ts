/*
 * Keeps the support tickets of the sandbox in memory: it opens them, closes them and fills in a
 * few past ones for Mexico. createSupport makes the state that the other functions take as their
 * first argument and change in place. The past tickets go through the same openTicket and
 * closeTicket as new ones, with dates set back, so both kinds have the same shape and share one
 * run of numbers.
 */
import type { User } from '@sandbox/world/session/users';

import { CustomerSupportStatus } from '@/config/constants/account';
import type { Market } from '@/config/markets';

import { businessUnits, issueTypes, ratings } from './topics';

/**
 * A ticket starts open with a null closeDate; closeTicket changes the status and the date
 * together. The reason is the id from the issue types, while additionalInfo holds readable names:
 * the business unit's value and the reason's Spanish text.
 */
export interface Ticket {
  ticketId: string;
  customerId: string;
  status: string;
  reason: number;
  description: string;
  createdDate: string;
  closeDate: string | null;
  additionalInfo: { Empresa: string; SubClase: string };
  feedback?: { ratingId: number; comments: string };
}

export interface Support {
  issueTypes: typeof issueTypes;
  businessUnits: typeof businessUnits;
  ratings: typeof ratings;
  /** Of all stores, oldest first. */
  tickets: Ticket[];
  /** What users wrote into the app's feedback form, oldest first. */
  notes: { storeId: string | null; storeName: string; note: string }[];
}

interface NewTicket {
  customerId: string;
  reason: unknown;
  unit: unknown;
  description: string;
}

// So that the numbers grow by a digit among the first tickets.
const firstNumber = 997;

/** Nothing for an unknown reason or unit. */
export function openTicket(support: Support, { customerId, description, ...named }: NewTicket, at = new Date()) {
  // Compared strictly with a numeric id, so 21 is found and the text '21' is not.
  const reason = support.issueTypes.flatMap(({ reasons }) => reasons).find(({ id }) => id === named.reason);
  // Here the key is turned into text first, so the caller has to pass '2' and not 2.
  const unit = support.businessUnits.find(({ key }) => String(key) === named.unit);
  if (!reason || !unit) return undefined;
  const ticket: Ticket = {
    ticketId: String(firstNumber + support.tickets.length),
    customerId,
    status: CustomerSupportStatus.OPEN,
    reason: reason.id,
    description,
    createdDate: at.toISOString(),
    closeDate: null,
    additionalInfo: { Empresa: unit.value, SubClase: reason.es },
  };
  // The next ticket's number comes from the length of this list: the five past tickets of Mexico
  // take 997 to 1001, and the next is 1002. Removing a ticket would make a number come up twice.
  support.tickets.push(ticket);
  return ticket;
}

/**
 * An unknown id is passed over in silence, and a ticket that is closed already keeps its first
 * closing date.
 */
export function closeTicket({ tickets }: Support, ticketId: string, at = new Date()): void {
  const ticket = tickets.find(candidate => candidate.ticketId === ticketId);
  if (ticket && !ticket.closeDate) {
    ticket.status = CustomerSupportStatus.CLOSE;
    ticket.closeDate = at.toISOString();
  }
}

/**
 * The line breaks and indents of the source shrink to single spaces, so the description is one
 * long paragraph.
 */
const longStory = `El pedido del martes llegó con dos cajas de galletas aplastadas y una de papas abierta. El repartidor
  no quiso recibirlas de vuelta porque ya había cerrado su ruta, y me dijo que levantara un reporte. Tengo las cajas
  guardadas en la bodega, con la nota de remisión. Necesito saber si pasan por ellas o si me las descuentan en el
  próximo pedido, porque me quitan mucho espacio.`.replace(/\s+/g, ' ');

/** The closed ones have their rating: one that waited for it would lay its popup over every other screen. */
const stories = [
  {
    owner: '101',
    daysAgo: 40,
    reason: 41,
    unit: '1',
    ratingId: 3,
    description: 'No puedo entrar desde mi celular nuevo.',
  },
  {
    owner: '101',
    daysAgo: 21,
    reason: 21,
    unit: '2',
    ratingId: 4,
    description: 'Faltó una caja de galletas de avena.',
  },
  { owner: '101', daysAgo: 6, reason: 31, unit: '4', description: 'Hace dos semanas que no pasa el vendedor.' },
  { owner: '101', daysAgo: 2, reason: 11, unit: '2', description: longStory },
  { owner: '202', daysAgo: 1, reason: 21, unit: '3', description: 'Cobraron tres cajas de dulces y llegaron dos.' },
];

/**
 * A day has 86,400,000 milliseconds.
 */
const daysBack = (days: number) => new Date(Date.now() - days * 86_400_000);

export function createSupport(market: Market, users: readonly User[]): Support {
  // The three topic lists are the module's own objects, shared by every world; only tickets and
  // notes are new for each.
  const support: Support = { issueTypes, businessUnits, ratings, tickets: [], notes: [] };
  // The stories run from 40 days ago to 1 day ago, and pushing them in that order keeps the
  // tickets oldest first.
  for (const { owner, daysAgo, ratingId, ...story } of market === 'Mexico' ? stories : []) {
    // The owner is found by the last digits of the phone number, and the ticket goes to the first
    // of their stores. Without a match the ticket is still opened, with an empty customer id.
    const customerId = users.find(({ customer }) => customer.phone.endsWith(owner))?.customer.contact[0]?.storeId ?? '';
    const ticket = openTicket(support, { ...story, customerId }, daysBack(daysAgo));
    // A story without a rating stays open.
    if (!ticket || !ratingId) continue;
    // Closed two days after it was opened: the one from 40 days ago closes 38 days ago.
    closeTicket(support, ticket.ticketId, daysBack(daysAgo - 2));
    ticket.feedback = { ratingId, comments: '' };
  }
  return support;
}
