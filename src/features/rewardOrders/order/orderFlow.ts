import type { RewardDestination } from '@/features/orders/placing/types';
import type { OrderOutcome, OrderResponse } from '@/features/rewardOrders/types';
import type { TermsAcceptedEntry } from '@/features/session/types';
import type { RewardOrderDetail } from '@/pricing/loyalty/buyer';
import type { RewardOrderBeneficiary } from '@/pricing/loyalty/rewardOrder';
import type { Id } from '@/pricing/products/types';

/** What the order carries beside the bag. */
interface OrderChoices extends RewardDestination {
  vendorId?: Id;
  soldTo?: object;
  termsAccepted?: TermsAcceptedEntry[];
  beneficiary: RewardOrderBeneficiary;
}

/** The order holds its points until the payment page has had its say. */
export interface Reservation {
  orderNumber: string;
  detail: RewardOrderDetail;
  /** What an order took that an earlier press has sent. */
  points?: number;
}

export type OrderState =
  | { step: 'editing' }
  | {
      step: 'placing';
      withTopUp: boolean;
      hasCardTerms: boolean;
      points?: number;
      isResumed?: boolean;
      losses?: number;
    }
  | { step: 'paying'; reservation: Reservation; isPageLoading: boolean; losses?: number }
  /** The payment page stays behind the popup. */
  | { step: 'succeeded'; response: OrderResponse; reservation?: Reservation }
  | { step: 'failed'; response: OrderResponse }
  | { step: 'left' };

export type Obstacle = 'noPointValue' | 'noPaymentPage';

export type OrderEvent =
  /** An earlier press has sent the order. */
  | { type: 'resumed'; orderNumber: string; points?: number }
  | { type: 'pressed'; choices: OrderChoices; withTopUp: boolean; obstacle?: Obstacle }
  /** Without an outcome the bag was empty. */
  | { type: 'answered'; outcome?: OrderOutcome }
  | { type: 'accountReloaded'; outcome: OrderOutcome }
  /** Paid: with what a success shows. */
  | { type: 'readBack'; orderNumber: string; detail?: RewardOrderDetail; paid?: OrderResponse }
  | { type: 'pageWaitEnded' }
  /** The phone has ended the payment page: it may have been paid, and can't say so. */
  | { type: 'pageLost' }
  | { type: 'paymentEnded'; outcome: OrderOutcome }
  | { type: 'cancelled' }
  | { type: 'popupClosed' };

export type OrderTask =
  | { type: 'place'; choices: OrderChoices }
  | { type: 'reloadAccount'; outcome: OrderOutcome }
  | { type: 'readBack'; orderNumber: string }
  /** Only of a paid order is the user told when that fails. */
  | { type: 'update'; orderNumber: string; payment: OrderResponse; isPaid: boolean }
  | { type: 'noteErrors'; orderNumber?: string; response: OrderResponse }
  | { type: 'emptyBag' | 'reloadPoints' | 'reloadCatalogue' | 'openCatalogue' };

interface Turn {
  state: OrderState;
  /** Each waits for the one before. */
  tasks: OrderTask[];
}

const to = (state: OrderState, ...tasks: OrderTask[]): Turn => ({ state, tasks });
/** A page that is lost whenever it shows is not opened for ever. */
const mostLosses = 2;
const failed = (response: OrderResponse = {}): OrderState => ({ step: 'failed', response });
const numberOf = ({ Internal }: OrderResponse) => String(Internal?.[0]?.orderNumber ?? '');

/** The points are free again afterwards: with the lower balance the next try would charge them in money. */
const release = (orderNumber: string, payment: OrderResponse = {}): OrderTask[] => [
  { type: 'update', orderNumber, payment, isPaid: false },
  { type: 'reloadPoints' },
  { type: 'reloadCatalogue' },
];

/** The reward can cost more by now, or the points be spent: the next try must not be the same one. */
const refused = (response: OrderResponse): Turn =>
  to(failed(response), { type: 'noteErrors', response }, { type: 'reloadPoints' }, { type: 'reloadCatalogue' });

function endWithoutPayment({ success, data: response }: OrderOutcome): Turn {
  if (!success) return refused(response);
  return to({ step: 'succeeded', response }, ...(numberOf(response) ? [{ type: 'reloadCatalogue' } as const] : []));
}

function whileEditing(event: OrderEvent): Turn | undefined {
  if (event.type === 'resumed') {
    const { orderNumber, points } = event;
    return to(
      { step: 'placing', withTopUp: true, hasCardTerms: false, points, isResumed: true },
      { type: 'readBack', orderNumber },
    );
  }
  if (event.type !== 'pressed') return undefined;
  const { choices, withTopUp, obstacle } = event;
  if (obstacle === 'noPaymentPage') return to(failed());
  if (obstacle === 'noPointValue') return to(failed(), { type: 'reloadCatalogue' });
  return to({ step: 'placing', withTopUp, hasCardTerms: !!choices.termsAccepted }, { type: 'place', choices });
}

function whilePlacing(state: Extract<OrderState, { step: 'placing' }>, event: OrderEvent): Turn | undefined {
  switch (event.type) {
    case 'answered': {
      const { outcome } = event;
      if (!outcome) return to({ step: 'left' }, { type: 'openCatalogue' });
      if (!state.withTopUp) {
        return state.hasCardTerms ? to(state, { type: 'reloadAccount', outcome }) : endWithoutPayment(outcome);
      }
      const orderNumber = numberOf(outcome.data);
      return outcome.success && orderNumber
        ? to({ ...state, points: outcome.data.Internal?.[0]?.pointDeduction }, { type: 'readBack', orderNumber })
        : refused(outcome.data);
    }
    case 'accountReloaded':
      return endWithoutPayment(event.outcome);
    case 'readBack': {
      const { orderNumber, detail, paid } = event;
      if (paid) return to({ step: 'succeeded', response: paid }, { type: 'emptyBag' }, { type: 'reloadCatalogue' });
      const { points, losses = 0 } = state;
      if (detail && losses < mostLosses) {
        return to({ step: 'paying', reservation: { orderNumber, detail, points }, isPageLoading: true, losses });
      }
      // An earlier order may be paid by now: the next checkout settles it.
      return to(failed(), ...(state.isResumed ? [] : release(orderNumber)));
    }
    default:
      return undefined;
  }
}

function whilePaying(state: Extract<OrderState, { step: 'paying' }>, event: OrderEvent): Turn | undefined {
  const { reservation } = state;
  const { orderNumber } = reservation;
  switch (event.type) {
    case 'pageWaitEnded':
      return to({ ...state, isPageLoading: false });
    case 'pageLost': {
      const { losses = 0 } = state;
      const asking = { withTopUp: true, hasCardTerms: false, points: reservation.points, isResumed: true };
      return to({ step: 'placing', ...asking, losses: losses + 1 }, { type: 'readBack', orderNumber });
    }
    case 'cancelled':
      return to({ step: 'left' }, { type: 'openCatalogue' }, ...release(orderNumber));
    case 'paymentEnded': {
      const { success, data: response } = event.outcome;
      if (!success) {
        return to(failed(response), { type: 'noteErrors', orderNumber, response }, ...release(orderNumber, response));
      }
      return to(
        { step: 'succeeded', response, reservation },
        { type: 'emptyBag' },
        { type: 'update', orderNumber, payment: response, isPaid: true },
        { type: 'reloadCatalogue' },
      );
    }
    default:
      return undefined;
  }
}

function turnOf(state: OrderState, event: OrderEvent): Turn | undefined {
  switch (state.step) {
    case 'editing':
      return whileEditing(event);
    case 'placing':
      return whilePlacing(state, event);
    case 'paying':
      return whilePaying(state, event);
    case 'succeeded':
      // Where it leads is the choice of the popup's button.
      return event.type === 'popupClosed' ? to({ step: 'left' }) : undefined;
    case 'failed':
      return event.type === 'popupClosed' ? to({ step: 'left' }, { type: 'openCatalogue' }) : undefined;
    case 'left':
      return undefined;
  }
}

/** From the press to the end of a reward order. An event that does not fit the state does nothing. */
export const orderFlow = (state: OrderState, event: OrderEvent): Turn => turnOf(state, event) ?? to(state);
