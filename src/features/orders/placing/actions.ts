import * as v from 'valibot';

import { outcome } from '@/api/outcome';
import { OrderAPI } from '@/api/services/OrderAPI';
import type { RequestConfig } from '@/api/types';
import { baseMessages } from '@/config/codes/errorMessages';
import { InstrumentationValues } from '@/config/codes/instrumentationKeys';
import { responseStatus } from '@/config/codes/responseStatus';
import { OrderPaymentMethod } from '@/config/constants/orders';
import { CHECKOUT_SUCCESS } from '@/features/basket/actionTypes';
import { UPDATE_LAST_ORDER_PAYMENT_METHOD } from '@/features/session/actionTypes';
import { exactSumOf } from '@/pricing/amounts';
import type { RewardOrderRequest } from '@/pricing/loyalty/rewardOrder';
import { isStillWanted } from '@/state/calls/isStillWanted';
import { showOverlayAction } from '@/state/popups/overlay';
import type { AppThunk } from '@/state/types';

import { getResponseOrderIds } from './orderResponses';
import {
  type CreatedOrder,
  type OrderAnswer,
  orderAnswerShape,
  type PlacedOrders,
  type PlaceOrderRequest,
  type PlaceOrderResult,
  type RewardOrderCheckoutResult,
} from './types';

const isOrderAnswer = (body: unknown): body is OrderAnswer => v.is(orderAnswerShape, body);

/** Sent once and never again, whatever comes back: the service could not tell a repetition from a second order. */
async function submit(submission: Parameters<typeof OrderAPI.submitOrder>[0], config: RequestConfig) {
  const answer = await outcome(OrderAPI.submitOrder<OrderAnswer>(submission, config), orderAnswerShape);
  const body: OrderAnswer = isOrderAnswer(answer.data) ? answer.data : {};
  return { answer, body };
}

const withIds = (orders: CreatedOrder[] | null | undefined) => (orders ?? []).filter(({ orderId }) => orderId);

const pointsOf = (orders: CreatedOrder[]) => exactSumOf(orders, ({ estimatedPoints }) => Number(estimatedPoints) || 0);

/** One list may hold the ids of both parts. */
function ordersIn({ Internal, External }: OrderAnswer, asked: number): PlacedOrders | undefined {
  const [internal, external] = [withIds(Internal), withIds(External)];
  const created = internal.length + external.length;
  if (created === 0) return undefined;
  return {
    success: true,
    msg: InstrumentationValues.Success,
    estimatedPoints: pointsOf(internal) + pointsOf(external),
    internalOrderIds: getResponseOrderIds(internal),
    externalOrderIds: getResponseOrderIds(external),
    ...(created < asked && { missingPart: internal.length === 0 ? 'Internal' : 'External' }),
  };
}

interface Checkout {
  /** The internal part first. */
  request: PlaceOrderRequest[];
  isBFFEnabled?: boolean;
}

/** Sends a basket's orders. It resolves what became of them even when nobody is left to be told. */
export const checkoutAction =
  ({ request, isBFFEnabled }: Checkout, config: RequestConfig): AppThunk<Promise<PlaceOrderResult>> =>
  async (dispatch, getState) => {
    const { answer, body } = await submit({ request, isBFFEnabled }, config);
    const isHeard = isStillWanted(config, getState(), 'signIn');

    const placed = answer.ok ? ordersIn(body, request.length) : undefined;
    if (placed) {
      const { CARD, COD } = OrderPaymentMethod;
      const method = request[0]?.paymentTransactionCardLastFourDigits ? CARD : COD;
      if (isStillWanted(config, getState())) dispatch({ type: UPDATE_LAST_ORDER_PAYMENT_METHOD, payload: method });
      if (isHeard) dispatch({ type: CHECKOUT_SUCCESS, payload: body });
      if (isHeard && placed.missingPart) dispatch(showOverlayAction());
      return placed;
    }

    const refused = { success: false, msg: body.msg, estimatedPoints: null } as const;
    if (String(body.errorCode) === responseStatus.MAXIMUM_ORDER_LIMIT_EXCEED) {
      return { ...refused, dailyLimit: { amount: body.internalMaximumOrderLimitPerDay } };
    }
    const hasFailed = !answer.ok && answer.rejected;
    if (isHeard) dispatch(hasFailed ? showOverlayAction() : showOverlayAction(body, true));
    return hasFailed ? { ...refused, msg: baseMessages.networkError } : refused;
  };

/** Sends an order of rewards; its caller tells the user what became of it. */
export const RewardOrderCheckoutAction =
  (
    { request }: { request: RewardOrderRequest[] },
    config: RequestConfig,
  ): AppThunk<Promise<RewardOrderCheckoutResult>> =>
  async (_, getState) => {
    const { answer, body: data } = await submit({ request }, config);
    if (!isStillWanted(config, getState(), 'signIn')) return { success: false, data: {} };
    if (answer.ok && data.Internal?.[0]?.orderId) return { success: true, msg: InstrumentationValues.Success, data };
    return { success: false, msg: data.msg ?? (answer.ok ? undefined : answer.message), data };
  };
