/*
 * Joins the order endpoints of a store into one router and adds three small ones of its own: split
 * rules, estimated points and the list of reward orders. Hono tries handlers in the order they are
 * added, so a POST to /order reaches orderDesk here first. The reward list reads what the world
 * holds for the store and treats a store without any as an empty list.
 */
import { forStore } from '@sandbox/access/credentials';
import { answerWithPictures } from '@sandbox/pictures/pictures';
import { backend } from '@sandbox/serving/backend';
import { pointsFor, type RewardOrder } from '@sandbox/world/orders/orders';
import { withWaitingProducts } from '@sandbox/world/rewards/rewardOrders';

import { deliveryEstimates } from './deliveries';
import { orderHistory } from './history';
import { invoiceLinks } from './invoices';
import { pageOf, type Query } from './pages';
import { orderDesk } from './placing';

function rewardPageOf(all: readonly RewardOrder[], { status, offset, limit }: Query) {
  const found = status === 'REDEEMED' ? withWaitingProducts(all) : all;
  // Collected before the page is cut, so the types and their count cover the whole result and not
  // just the orders on this page.
  const rewardType = [...new Set(found.flatMap(({ items }) => items.flatMap(item => item.rewardType ?? [])))];
  return { ...pageOf(found, { offset, limit }), rewardType, rewardTypeCount: rewardType.length };
}

/** What the main API knows of a store's orders, past and to come. */
export const orders = backend()
  .route('/', deliveryEstimates)
  .route('/', orderDesk('/order'))
  .route('/', orderHistory)
  .route('/', invoiceLinks)
  .get('/splitDecisionList', forStore, context => context.json(context.get('site').world.splitRules))
  .get('/order/rewardsEstimatedPoints', forStore, context => {
    const pointsOf = (total: string) => {
      // A missing query value becomes NaN and is answered with null, which tells it apart from an
      // amount that earns 0 points. The sum below counts that null as 0.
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
    return answerWithPictures(context, rewardPageOf(world.rewardOrders.get(storeId) ?? [], context.req.query()));
  });
