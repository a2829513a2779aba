/*
 * Sends basket orders and reward orders and turns what comes back into a result for the caller.
 * Both thunks post through submit, which tells a taken order from a refused one. Baskets and
 * ordinary rewards go through sendOnce, which hands back a note with the answer, while loyalty
 * offers are posted directly. State changes and overlays depend on the request still being wanted
 * after the wait.
 */
import * as v from 'valibot';

import { type Ending, ending } from '@/api/ending';
import { OrderAPI } from '@/api/services/OrderAPI';
import type { RequestConfig } from '@/api/types';
import { baseMessages } from '@/config/codes/errorMessages';
import { InstrumentationValues } from '@/config/codes/instrumentationKeys';
import { responseStatus } from '@/config/codes/responseStatus';
import { OrderPaymentMethod } from '@/config/constants/orders';
import { CHECKOUT_SUCCESS } from '@/features/basket/actionTypes';
import { UPDATE_LAST_ORDER_PAYMENT_METHOD } from '@/features/session/actionTypes';
import { onceRenewed } from '@/features/session/renewal/onceRenewed';
import { exactSumOf } from '@/pricing/amounts';
import type { RewardOrderRequest } from '@/pricing/loyalty/rewardOrder';
import { isStillWanted } from '@/state/calls/isStillWanted';
import { showOverlayAction } from '@/state/popups/overlay';
import { sendOnce, type Taken, userOf } from '@/state/sending/sendOnce';
import type { OrderFacts, ReservedOrder, SentNote } from '@/state/storage/StorageService';
import type { AppThunk } from '@/state/types';

import { getResponseOrderIds } from './orderResponses';
import { rememberReserved } from './reservedOrder';
import { chosenFor, sentOrders, sentRewardOrders, soughtOrders, soughtRewardOrder } from './sentOrders';
import {
  type CreatedOrder,
  type OrderAnswer,
  orderAnswerShape,
  type PlacedOrders,
  type PlaceOrderRequest,
  type PlaceOrderResult,
  type RewardDestination,
  type RewardOrderCheckoutResult,
} from './types';

const isOrderAnswer = (body: unknown): body is OrderAnswer => v.is(orderAnswerShape, body);

/**
 * An unreadable body becomes an empty answer, so later reads find no orders, message or code and
 * need no check of their own.
 */
const bodyOf = (data: unknown): OrderAnswer => (isOrderAnswer(data) ? data : {});

/** Posts once and never again, whatever comes back: the service could not tell a repetition from a second order. */
const submit = (
  submission: Parameters<typeof OrderAPI.submitOrder>[0],
  config: RequestConfig,
  isTaken: (answer: OrderAnswer) => boolean,
) =>
  onceRenewed(
    ending(OrderAPI.submitOrder<OrderAnswer>(submission, config), {
      done: v.custom(body => isTaken(bodyOf(body))),
      refused: v.custom(body => {
        // A message or a code alone makes a refusal. A body with neither, and without a taken
        // order, passes neither check.
        const { msg, errorCode } = bodyOf(body);
        return Boolean(msg || errorCode);
      }),
    }),
  );

/**
 * An entry without an id doesn't count as an order, and a null list counts as empty.
 */
const withIds = (orders: CreatedOrder[] | null | undefined) => (orders ?? []).filter(({ orderId }) => orderId);

/**
 * Missing or unreadable points count as 0, so one such order can't turn the whole sum into NaN.
 */
const pointsOf = (orders: CreatedOrder[]) => exactSumOf(orders, ({ estimatedPoints }) => Number(estimatedPoints) || 0);

const countOf = ({ Internal, External }: OrderAnswer) => withIds(Internal).length + withIds(External).length;

/** What has sold out since is no longer missed. */
function isPartMissing({ answer, note, missing }: Taken<OrderAnswer>, chosen: readonly string[]): boolean {
  // Without a list of missing parts the numbers decide: one order for a note of two parts gives 1
  // < 2, so a part is missing.
  if (!missing) return countOf(answer) < note.parts.length;
  // With a list, a missing part matters only while one of its choices is still among those of the
  // present request.
  return missing.some(part => part.chosen.some(choice => chosen.includes(choice)));
}

/** A part of a split basket that is found later was paid for as the other one, and all else is told of it alone. */
function factsOf({ order, parts }: SentNote, latest: OrderFacts | undefined): OrderFacts | undefined {
  // The noted facts stand as they are when there is nothing newer, or when the note has as many
  // parts as the order has lines.
  if (!order || !latest || parts.length === order.lines.length) return order;
  const { choices, paymentType, isPaidByCard } = order;
  // The order of the spread matters: the noted choices and payment replace those of the latest
  // facts.
  return { ...latest, choices, paymentType, isPaidByCard };
}

/** One list may hold the ids of both parts. */
function placedIn(taken: Taken<OrderAnswer>, request: readonly PlaceOrderRequest[], latest?: OrderFacts): PlacedOrders {
  const { answer, note } = taken;
  const [internal, external] = [withIds(answer.Internal), withIds(answer.External)];
  // Digits on a created order prove a card payment. Failing that the note decides, even when it
  // says false, and the request is asked only if the note holds no order.
  const hasDigits = (order: CreatedOrder | PlaceOrderRequest) => order.paymentTransactionCardLastFourDigits;
  // missingPart is set only when a part is missing: the internal one if no internal order has an
  // id, otherwise the external one.
  return {
    success: true,
    msg: InstrumentationValues.Success,
    estimatedPoints: pointsOf(internal) + pointsOf(external),
    internalOrderIds: getResponseOrderIds(internal),
    externalOrderIds: getResponseOrderIds(external),
    isPaidByCard: [...internal, ...external].some(hasDigits) || (note.order?.isPaidByCard ?? request.some(hasDigits)),
    facts: factsOf(note, latest),
    ...(isPartMissing(taken, request.flatMap(chosenFor)) && {
      missingPart: internal.length === 0 ? 'Internal' : 'External',
    }),
  };
}

interface Checkout {
  /** The internal part first. */
  request: PlaceOrderRequest[];
  isBFFEnabled?: boolean;
  /** The card was held for an order that may have arrived: it is looked for, and nothing is sent. */
  isPaidBefore?: boolean;
  facts?: OrderFacts;
}

/** Sends a basket's orders. It resolves what became of them even when nobody is left to be told. */
export const checkoutAction =
  (
    { request, isBFFEnabled, isPaidBefore, facts }: Checkout,
    config: RequestConfig,
  ): AppThunk<Promise<PlaceOrderResult>> =>
  async (dispatch, getState) => {
    // One order with an id is enough to count as taken. A second part that didn't make it is
    // reported as missingPart beside the success, not as a failure.
    const send = () => submit({ request, isBFFEnabled }, config, answer => countOf(answer) > 0);
    const sending = {
      ...soughtOrders(request, getState().productCart),
      order: facts,
      send: isPaidBefore ? undefined : send,
      isPaid: request.some(({ paymentMethodCode }) => paymentMethodCode),
    };
    const end = await dispatch(sendOnce(sentOrders, sending, config));
    // Asked only after the sending, since the sign-in may have changed meanwhile. This check
    // guards the basket and the overlays; the payment method below has its own, without the signIn
    // scope.
    const isHeard = isStillWanted(config, getState(), 'signIn');

    if (end.kind === 'done') {
      const placed = placedIn(end.data, request, facts);
      const { CARD, COD } = OrderPaymentMethod;
      const method = placed.isPaidByCard ? CARD : COD;
      if (isStillWanted(config, getState())) dispatch({ type: UPDATE_LAST_ORDER_PAYMENT_METHOD, payload: method });
      if (isHeard) dispatch({ type: CHECKOUT_SUCCESS, payload: end.data.answer });
      if (isHeard && placed.missingPart) dispatch(showOverlayAction());
      return placed;
    }

    const body = bodyOf(end.data);
    const refused = { success: false, msg: body.msg, estimatedPoints: null } as const;
    // Compared as text, so a numeric code matches too. This return comes before the overlay,
    // leaving the daily limit to the caller.
    if (String(body.errorCode) === responseStatus.MAXIMUM_ORDER_LIMIT_EXCEED) {
      return { ...refused, dailyLimit: { amount: body.internalMaximumOrderLimitPerDay } };
    }
    // A rejected end shows the general overlay and gives the network message; otherwise the body
    // goes to the overlay and its message to the caller.
    if (isHeard) dispatch(end.rejected ? showOverlayAction() : showOverlayAction(body, true));
    return end.rejected ? { ...refused, msg: baseMessages.networkError } : refused;
  };

/**
 * Gives an offer's end the shape that sendOnce returns, only without a note, so the code after it
 * can read both alike.
 */
const withoutNote = (end: Ending<OrderAnswer>): Ending<{ answer: OrderAnswer; note?: SentNote }> =>
  end.kind === 'done' ? { kind: 'done', data: { answer: end.data } } : end;

interface RewardCheckout extends RewardDestination {
  request: RewardOrderRequest[];
  /** The store has one code of a loyalty offer, however often it is ordered. */
  isOffer?: boolean;
}

/** Sends an order of rewards; its caller tells the user what became of it. */
export const RewardOrderCheckoutAction =
  (
    { request, isOffer, ...destination }: RewardCheckout,
    config: RequestConfig,
  ): AppThunk<Promise<RewardOrderCheckoutResult>> =>
  async (dispatch, getState) => {
    const [order] = request;
    const { storeId } = config.sentFor;
    // Only the first internal order is looked at, and it must have an id.
    const send = () => submit({ request }, config, ({ Internal }) => Boolean(Internal?.[0]?.orderId));
    const sought = soughtRewardOrder(request, getState().rewardCart, destination);
    // Set only when the first order is reserved; otherwise both writes below are skipped. The
    // order number stays empty until the answer brings one.
    const reserved: ReservedOrder | undefined = order?.isResereved && {
      user: userOf(getState()),
      edition: sought.edition,
      points: order.pointDeduction,
      address: destination.address,
      orderNumber: '',
    };
    // Before the call goes out: when its answer gets lost, nobody else knows the address.
    if (reserved) await rememberReserved(storeId, reserved);
    // Read before the order goes out. The result returns the balance of the note instead, so an
    // offer, which has no note, returns none.
    const balance = getState().user.userRewardPoints ?? 0;
    const end = isOffer
      ? withoutNote(await send())
      : await dispatch(sendOnce(sentRewardOrders, { ...sought, balance, send }, config));
    const taken = end.kind === 'done' ? end.data.answer.Internal?.[0] : undefined;
    if (reserved && taken?.orderNumber) {
      // Points in the answer win over the reserved ones: with 100 reserved and 80 answered, 80 is
      // stored. Only an absent value falls back to the 100.
      const { orderNumber, pointDeduction: points = reserved.points } = taken;
      await rememberReserved(storeId, { ...reserved, points, orderNumber: String(orderNumber) });
    }
    // Stands after the second write, so the number of a reserved order is kept even when the
    // caller gets this bare failure.
    if (!isStillWanted(config, getState(), 'signIn')) return { success: false, data: {} };
    if (end.kind === 'done') {
      const { answer, note } = end.data;
      // The note may name another destination than the one sought now. The answer is then cut to
      // its first internal order, which carries the mark.
      const goesElsewhere = note && note.destination !== sought.destination;
      const data = goesElsewhere ? { ...answer, Internal: [{ ...taken, goesElsewhere }] } : answer;
      return { success: true, msg: InstrumentationValues.Success, data, balance: note?.balance };
    }
    const data = bodyOf(end.data);
    return { success: false, msg: data.msg ?? end.message, data };
  };
