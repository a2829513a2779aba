import { outcome } from '@/api/outcome';
import { AllOrdersAPI } from '@/api/services/orderHistory';
import type { RequestConfig } from '@/api/types';
import { ORDER_STATUS } from '@/config/codes/orderVocabulary';
import { OrderType } from '@/config/codes/rewardTypes';
import type { ProductCartState } from '@/features/basket/types';
import { orderPageShape } from '@/features/orders/history/actions';
import type { OrderRecord, RewardOrderRecord } from '@/features/orders/types';
import type { RewardCartState } from '@/features/rewards/types';
import { Sorting } from '@/filters/sorting';
import type { RewardOrderRequest } from '@/pricing/loyalty/rewardOrder';
import type { Id } from '@/pricing/products/types';
import { requestConfig } from '@/state/calls/requestConfig';
import { HOUR, type Listed, ownNotes, type Sending, type SentList } from '@/state/sending/sendOnce';
import type { RewardChoices } from '@/state/storage/StorageService';
import type { RootState } from '@/state/types';
import { createHashCode } from '@/utils/hashes';

import type { CreatedOrder, OrderAnswer, PlaceOrderRequest, RewardDestination, Warehouse } from './types';

type Sought<Entry> = Omit<Sending<Entry, OrderAnswer>, 'send'>;

type AnyRecord = Pick<OrderRecord, 'id' | 'orderDate' | 'orderStatus'>;

function listed<Entry extends AnyRecord>(entry: Entry, content: string): Listed<Entry> {
  const isCancelled = entry.orderStatus?.toLowerCase() === ORDER_STATUS.CANCELLED;
  return { id: String(entry.id), content: isCancelled ? '' : content, date: entry.orderDate, entry };
}

/** Asks directly: the history's loaders would replace the user's lists. */
const newestPage =
  <Entry extends AnyRecord>(query: object, listedAs: (order: Entry) => Listed<Entry>) =>
  async (config: RequestConfig, limit: number): Promise<Listed<Entry>[] | undefined> => {
    const call = AllOrdersAPI.getOrder<{ orders?: Entry[] | null }>({ limit, ...query }, config);
    const answer = await outcome(call, orderPageShape, {});
    return answer.ok ? (answer.data.orders ?? []).map(listedAs) : undefined;
  };

/** By then the goods are there: who presses again wants more of them. */
const lifetime = 48 * HOUR;

const priceText = (price: number | string | undefined) => String(Number(price));

export const listedOrder = (order: OrderRecord): Listed<OrderRecord> => ({
  ...listed(order, priceText(order.totalPrice)),
  products: order.items?.map(({ id }) => String(id)),
});

const idsIn = ({ Internal, External }: OrderAnswer): string[] =>
  [...(Internal ?? []), ...(External ?? [])].flatMap(({ orderId }) => (orderId ? String(orderId) : []));

export const sentOrders: SentList<OrderRecord, OrderAnswer> = {
  name: 'orders',
  lifetime,
  load: newestPage({ orderType: OrderType.ZOR, sortBy: Sorting.DESC }, listedOrder),
  idsIn,
  underWay: new Set(),
};

/** Gifts and containers follow from the rest. */
export const chosenFor = ({ cartItems, rewardItems }: PlaceOrderRequest) => [
  ...cartItems
    .filter(({ isPromotional, type }) => !isPromotional && !type)
    .map(({ id, quantity, isReturnItem }) => `${id}:${isReturnItem ? -quantity : quantity}`),
  ...rewardItems.map(({ itemId, orderNumber }) => `${itemId}_${orderNumber}`),
];

/** Neither gifts nor what is lent or handed back. */
const boughtIn = ({ cartItems }: PlaceOrderRequest) =>
  cartItems.flatMap(({ id, isReturnItem }) => (isReturnItem === false ? String(id) : []));

/** A basket's orders as they can be found in the list. One that was changed is another one, also when changed back. */
export const soughtOrders = (
  request: readonly PlaceOrderRequest[],
  { expirationDate: lastChange }: Pick<ProductCartState, 'expirationDate'>,
): Sought<OrderRecord> => ({
  edition: lastChange,
  parts: request.map(order => ({
    chosen: chosenFor(order),
    content: priceText(order.totalPrice),
    products: boughtIn(order),
    warehouse: order.splitType,
  })),
  answerOf(found, { parts }) {
    const created: Record<Warehouse, CreatedOrder[]> = { Internal: [], External: [] };
    found.forEach((order, place) => {
      if (!order) return;
      // An earlier version of the app has noted no warehouse.
      const warehouse = parts[place]?.warehouse ?? request[place]?.splitType ?? 'Internal';
      const { id: orderId, estimatedPoints, paymentTransactionCardLastFourDigits } = order;
      created[warehouse].push({ orderId, estimatedPoints, paymentTransactionCardLastFourDigits });
    });
    return created;
  },
});

const rewardTexts = (rewards: readonly { id: Id; quantity?: number }[] | null | undefined) =>
  (rewards ?? []).map(({ id, quantity }) => `${id}:${quantity}`).sort();

export const listedRewardOrder = <Entry extends OrderRecord | RewardOrderRecord>(order: Entry) =>
  listed(order, rewardTexts(order.items).join());

export const sentRewardOrders: SentList<RewardOrderRecord, OrderAnswer> = {
  name: 'rewardOrders',
  lifetime,
  load: newestPage({ orderType: OrderType.REWARDS }, listedRewardOrder<RewardOrderRecord>),
  idsIn,
  underWay: new Set(),
};

/** A reward order of the list as the back end tells of one that it has just taken. */
export function createdReward(order: RewardOrderRecord | undefined): CreatedOrder {
  const codes = order?.items?.flatMap(({ counponInfo }) => counponInfo?.map(({ Url, code }) => Url || code) ?? []);
  return { orderId: order?.id, orderNumber: order?.orderNumber, voucherCode: codes?.join() || undefined };
}

/**
 * As with a basket. Who sends the same bag to somebody else after a failure wants that only if the first did not arrive.
 * An order that holds points is settled before the next one in any case.
 */
export function soughtRewardOrder(
  [order]: readonly RewardOrderRequest[],
  { changes }: Pick<RewardCartState, 'changes'>,
  { phone, choices }: Pick<RewardDestination, 'phone' | 'choices'>,
): Sought<RewardOrderRecord> {
  const rewards = rewardTexts(order?.cartItems);
  const points = order?.pointDeduction;
  const destination = createHashCode([order?.vendorId, order?.beneficiary, order?.soldTo, phone]);
  return {
    edition: changes,
    parts: [{ chosen: points === undefined ? rewards : [...rewards, destination], content: rewards.join() }],
    points,
    destination,
    choices,
    answerOf: ([found], sent) => ({ Internal: [{ ...createdReward(found), pointDeduction: sent.points }] }),
  };
}

/** What the last try of this bag had chosen, as long as it may have arrived. */
export const lastRewardChoices = (state: RootState): RewardChoices =>
  ownNotes(sentRewardOrders, requestConfig(state), state).findLast(
    ({ edition }) => edition === state.rewardCart.changes,
  )?.choices ?? {};
