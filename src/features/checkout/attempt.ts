import type { RequestConfig } from '@/api/types';
import type { ConfirmOrderStep } from '@/features/orders/placing/confirmationSteps';
import type { CardPayment } from '@/features/orders/placing/types';

/** What a press asked for. All else is read when the order is placed. */
export interface PendingOrder extends Pick<RequestConfig, 'sentFor'> {
  orderNote?: string;
  stripePaymentObject?: CardPayment;
  /** The card was held in an earlier attempt, whose order may have arrived. */
  isPaidBefore?: boolean;
}

/** Made before the basket is emptied. */
export interface Confirmation {
  steps: ConfirmOrderStep[];
  isCreditBlock: boolean;
  /** What was chosen last has not been sent, since an earlier try had arrived. */
  isAsFirstChosen: boolean;
}

/** One attempt to order. */
type Attempt =
  | { kind: 'idle' }
  /** The card is being confirmed and authorised. */
  | { kind: 'paying' }
  /** For further presses, which count as one. */
  | { kind: 'waiting'; order: PendingOrder }
  | { kind: 'placing'; order: PendingOrder }
  | { kind: 'confirmed'; confirmation: Confirmation };

export type AttemptEvent =
  | { type: 'pressed' | 'paid'; order: PendingOrder }
  | { type: 'placed'; confirmation: Confirmation }
  | { type: 'pay' | 'notPaid' | 'due' | 'notPlaced' };

export const idle: Attempt = { kind: 'idle' };

/** What an event makes of an attempt: the same one where it does not count. A confirmed attempt is the screen's last. */
export function nextAttempt(attempt: Attempt, event: AttemptEvent): Attempt {
  switch (attempt.kind) {
    case 'idle':
      if (event.type === 'pay') return { kind: 'paying' };
      return event.type === 'pressed' ? { kind: 'waiting', order: event.order } : attempt;
    case 'paying':
      if (event.type === 'notPaid') return idle;
      return event.type === 'paid' ? { kind: 'waiting', order: event.order } : attempt;
    case 'waiting':
      // Laid over the last press, so that a payment stays with its order.
      if (event.type === 'pressed') return { kind: 'waiting', order: { ...attempt.order, ...event.order } };
      return event.type === 'due' ? { kind: 'placing', order: attempt.order } : attempt;
    case 'placing':
      if (event.type === 'notPlaced') return idle;
      return event.type === 'placed' ? { kind: 'confirmed', confirmation: event.confirmation } : attempt;
    case 'confirmed':
      return attempt;
  }
}

/** The loader shows, and there is no way back. */
export const isUnderWay = ({ kind }: Attempt) => kind === 'paying' || kind === 'waiting' || kind === 'placing';
