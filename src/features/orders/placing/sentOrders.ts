import { outcome } from '@/api/outcome';
import { AllOrdersAPI } from '@/api/services/orderHistory';
import type { RequestConfig } from '@/api/types';
import { ORDER_STATUS, orderbatchSize } from '@/config/codes/orderVocabulary';
import { OrderType } from '@/config/codes/rewardTypes';
import { orderPageShape } from '@/features/orders/history/actions';
import type { OrderRecord, RewardOrderRecord } from '@/features/orders/types';
import { Sorting } from '@/filters/sorting';
import type { RewardOrderRequest } from '@/pricing/loyalty/rewardOrder';
import type { Id } from '@/pricing/products/types';
import type { Listed, Sending, SentList } from '@/state/sending/sendOnce';

import type { CreatedOrder, OrderAnswer, PlaceOrderRequest, Warehouse } from './types';

type Sought<Entry> = Omit<Sending<Entry, OrderAnswer>, 'send'>;

/** Asks directly: the history's loaders would replace the user's lists. */
const newestPage =
  <Entry extends Pick<OrderRecord, 'id' | 'orderStatus'>>(query: object, contentOf: (order: Entry) => string) =>
  async (config: RequestConfig): Promise<Listed<Entry>[] | undefined> => {
    const call = AllOrdersAPI.getOrder<{ orders?: Entry[] | null }>({ limit: orderbatchSize, ...query }, config);
    const answer = await outcome(call, orderPageShape);
    if (!answer.ok) return undefined;
    return answer.data.orders?.map(order => {
      const isCancelled = order.orderStatus?.toLowerCase() === ORDER_STATUS.CANCELLED;
      return { id: String(order.id), content: isCancelled ? '' : contentOf(order), entry: order };
    });
  };

const priceText = (price: number | string | undefined) => String(Number(price));

export const sentOrders: SentList<OrderRecord> = {
  name: 'orders',
  load: newestPage({ orderType: OrderType.ZOR, sortBy: Sorting.DESC }, ({ totalPrice }) => priceText(totalPrice)),
};

/** Gifts and containers follow from the rest. */
const chosenFor = ({ cartItems, rewardItems }: PlaceOrderRequest) => [
  ...cartItems
    .filter(({ isPromotional, type }) => !isPromotional && !type)
    .map(({ id, quantity, isReturnItem }) => `${id}:${isReturnItem ? -quantity : quantity}`),
  ...rewardItems.map(({ itemId, orderNumber }) => `${itemId}_${orderNumber}`),
];

/** A basket's orders as they can be found in the list. */
export const soughtOrders = (request: readonly PlaceOrderRequest[]): Sought<OrderRecord> => ({
  parts: request.map(order => ({ chosen: chosenFor(order), content: priceText(order.totalPrice) })),
  answerOf(found) {
    const created: Record<Warehouse, CreatedOrder[]> = { Internal: [], External: [] };
    found.forEach((order, place) => {
      const { splitType = 'Internal' } = request[place] ?? {};
      if (!order) return;
      const { id: orderId, estimatedPoints, paymentTransactionCardLastFourDigits } = order;
      created[splitType].push({ orderId, estimatedPoints, paymentTransactionCardLastFourDigits });
    });
    return created;
  },
});

const rewardsText = (rewards: readonly { id: Id; quantity?: number }[] | null | undefined) =>
  (rewards ?? [])
    .map(({ id, quantity }) => `${id}:${quantity}`)
    .sort()
    .join();

export const sentRewardOrders: SentList<RewardOrderRecord> = {
  name: 'rewardOrders',
  load: newestPage({ orderType: OrderType.REWARDS }, ({ items }) => rewardsText(items)),
};

export function soughtRewardOrder([order]: readonly RewardOrderRequest[]): Sought<RewardOrderRecord> {
  const content = rewardsText(order?.cartItems);
  return {
    parts: [{ chosen: [content], content }],
    points: order?.pointDeduction,
    answerOf([found], pointDeduction) {
      const codes = found?.items?.flatMap(({ counponInfo }) => counponInfo?.map(({ Url, code }) => Url || code) ?? []);
      const voucherCode = codes?.join() || undefined;
      return { Internal: [{ orderId: found?.id, orderNumber: found?.orderNumber, voucherCode, pointDeduction }] };
    },
  };
}
