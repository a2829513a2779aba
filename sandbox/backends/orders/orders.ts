import { backend } from '@sandbox/backend';
import { forStore } from '@sandbox/credentials';
import { answerWithPictures } from '@sandbox/pictures/pictures';
import { ordersOf, pointsFor, type RewardOrder } from '@sandbox/world/orders';
import { withWaitingProducts } from '@sandbox/world/rewards/rewardOrders';

import { ORDER_MODE } from '@/config/orderVocabulary';
import type { OrderRecord } from '@/features/orders/types';

import { deliveryEstimates } from './deliveries';
import { orderDesk } from './placing';

type Query = Readonly<Record<string, string | undefined>>;
type Listed = Omit<OrderRecord, 'items'>;

/** A filter names what it lets through, separated by commas and in any letter case. */
function passes(filter: string | undefined, value = ''): boolean {
  const wanted = filter?.toUpperCase().split(',');
  return !wanted || wanted.includes(ORDER_MODE.ALL) || wanted.includes(value.toUpperCase());
}

function pageOf<Order extends Listed>(orders: readonly Order[], query: Query) {
  const { status, orderType, categoryType, from, till, sortBy, offset = 0, limit = orders.length } = query;
  const dayOf = ({ orderDate = '' }: Listed) => orderDate.slice(0, 10);
  const oldestFirst = orders
    .filter(order => passes(status, order.orderStatus) && passes(orderType, order.orderType))
    .filter(order => passes(categoryType, order.categoryType?.[0]))
    .filter(order => (!from || dayOf(order) >= from.slice(0, 10)) && (!till || dayOf(order) <= till.slice(0, 10)))
    .sort((a, b) => dayOf(a).localeCompare(dayOf(b)));
  const found = sortBy === 'asc' ? oldestFirst : oldestFirst.reverse();
  return {
    orders: found.slice(Number(offset), Number(offset) + Number(limit)),
    metadata: { totalItems: found.length },
  };
}

function rewardPageOf(all: readonly RewardOrder[], { status, offset, limit }: Query) {
  const found = status === 'REDEEMED' ? withWaitingProducts(all) : all;
  const rewardType = [...new Set(found.flatMap(({ items }) => items.flatMap(item => item.rewardType ?? [])))];
  return { ...pageOf(found, { offset, limit }), rewardType, rewardTypeCount: rewardType.length };
}

/** What the main API knows of a store's orders, past and to come. */
export const orders = backend()
  .route('/', deliveryEstimates)
  .route('/', orderDesk('/order'))
  .get('/splitDecisionList', forStore, context => context.json(context.get('site').world.splitRules))
  .get('/order/rewardsEstimatedPoints', forStore, context => {
    const pointsOf = (total: string) => {
      const amount = Number(context.req.query(total));
      return Number.isFinite(amount) ? pointsFor(context.get('site').market, amount) : null;
    };
    const internalPointsEarned = pointsOf('internalTotalPrice');
    const externalPointsEarned = pointsOf('externalTotalPrice');
    const pointsEarned = (internalPointsEarned ?? 0) + (externalPointsEarned ?? 0);
    return context.json({ pointsEarned, internalPointsEarned, externalPointsEarned });
  })
  .get('/order', forStore, context => {
    const { world } = context.get('site');
    const { storeId } = context.get('store');
    const query = context.req.query();
    const page =
      query.orderType === 'REWARDS'
        ? rewardPageOf(world.rewardOrders.get(storeId) ?? [], query)
        : pageOf(ordersOf(world, storeId), query);
    return answerWithPictures(context, page);
  })
  .get('/salesHistory', forStore, context =>
    answerWithPictures(
      context,
      pageOf(ordersOf(context.get('site').world, context.get('store').storeId), context.req.query()),
    ),
  )
  .get('/salesHistory/:id', forStore, context => {
    const all = ordersOf(context.get('site').world, context.get('store').storeId);
    const order = all.find(({ id }) => String(id) === context.req.param('id'));
    return order
      ? answerWithPictures(context, pageOf([order], {}))
      : context.json({ message: 'There is no such order.' }, 404);
  });
