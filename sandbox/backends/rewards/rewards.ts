/*
 * Serves the reward lists of a store, hands out the codes of loyalty offers and confirms clicks on
 * them. The lists share one address and are told apart by rewardType. An order for a loyalty offer
 * stores a code on the offer under the store's id, and the offers list later reads it from there
 * as loyaltyCoupon. Orders for anything else are passed on with next, so another handler for the
 * same address has to come after this back end.
 */
import { forStore } from '@sandbox/access/credentials';
import { answerWithPictures } from '@sandbox/pictures/pictures';
import { backend } from '@sandbox/serving/backend';
import { ordersOf } from '@sandbox/world/orders/orders';
import type { Reward, Rewards } from '@sandbox/world/rewards/rewards';
import type { World } from '@sandbox/world/world';

import { RewardsType } from '@/config/codes/rewardTypes';
import type { BonusRewards, RewardCatalogueItem, RewardsResponse } from '@/features/rewards/types';
import type { RewardOrderRequest } from '@/pricing/loyalty/rewardOrder';

type Query = Readonly<Partial<Record<string, string>>>;

/**
 * Stock, quota and codeStyle are dropped by name, so a new internal field on Reward would reach
 * the app unless it is added here.
 */
const asSent = ({ stock, quota, codeStyle, ...reward }: Reward): RewardCatalogueItem => ({
  ...reward,
  inStock: stock > 0,
});

function catalogue(
  { catalogue, settings }: Rewards,
  { rewardType = 'All', order, onlyInStock }: Query,
): RewardsResponse {
  // 'A,B' asks for two kinds at once, and 'All', which is also the default, lets every kind
  // through.
  const asked = rewardType.split(',');
  // Collected from the unfiltered catalogue, so choosing one kind doesn't hide the others from the
  // app.
  const kinds = [...new Set(catalogue.map(reward => reward.rewardType))];
  // Filtering first yields a new array; sort changes its array in place and must not touch the one
  // in the world. Any order but 'desc' sorts from the fewest points up.
  const items = catalogue
    .filter(reward => rewardType === 'All' || asked.includes(reward.rewardType))
    .filter(reward => onlyInStock !== 'true' || reward.stock > 0)
    .sort((a, b) => (order === 'desc' ? b.points - a.points : a.points - b.points))
    .map(asSent);
  return { items, rewardType: kinds, rewardTypeCount: kinds.length, ...settings };
}

function bonus(world: World, { showAlert }: Query, storeId: string): BonusRewards {
  const { bonusRewards, bonusRule, announcedAt } = world.rewards;
  // Stores in announcedAt get a different count and may see the alert; for others the alert stays
  // at 0 whatever showAlert says.
  const isAnnounced = announcedAt.includes(storeId);
  // The order count starts from a base and grows with the store's orders. A store that isn't
  // announced starts at 2, so one order makes 3; an announced one starts at the rule's orderCount,
  // so with a rule of 5 one order makes 6.
  return {
    items: bonusRewards.map(asSent),
    ...bonusRule,
    zorOrderCount: (isAnnounced ? bonusRule.orderCount : 2) + ordersOf(world, storeId).length,
    alertDisplayCount: isAnnounced && showAlert === 'true' ? 1 : 0,
  };
}

/**
 * Offers closed to this store are left out. closedTo and codes are removed from what is sent,
 * since they hold the ids and codes of other stores; the store gets its own code, or undefined
 * when it has none.
 */
const offers = (rewards: Rewards, { code }: Query, storeId: string): RewardsResponse => ({
  items: rewards.offers
    .filter(offer => (code !== 'true' && code !== 'false') || code === String(offer.isCouponBasedLoyaltyReward))
    .filter(offer => !offer.closedTo.includes(storeId))
    .map(({ codes, closedTo, ...offer }) => ({ ...asSent(offer), loyaltyCoupon: codes.get(storeId) })),
});

/** One address for three lists: the catalogue, the bonus rewards and the loyalty offers. */
const lists = backend().get('/rewards', forStore, context => {
  const store = context.get('store');
  const { world } = context.get('site');
  const { rewards } = world;
  const query = context.req.query();
  // An unknown or missing rewardType falls to the catalogue, which filters by it again.
  switch (query.rewardType) {
    case RewardsType.BonusProducts:
      return answerWithPictures(context, bonus(world, query, store.storeId));
    case RewardsType.Loyalty:
      return answerWithPictures(context, offers(rewards, query, store.storeId));
    default:
      return answerWithPictures(context, catalogue(rewards, query));
  }
});

/** An offer's order gives the store its code and costs nothing. Other orders go on to who answers there next. */
const offerDesk = backend().post('/order', forStore, async (context, next) => {
  const { storeId } = context.get('store');
  // The first order of the list and the first item of its cart decide whether this is about an
  // offer.
  const [order] = await context.req.json<RewardOrderRequest[]>();
  const offer = context.get('site').world.rewards.offers.find(({ id }) => id === order?.cartItems[0]?.id);
  // Hono keeps the body it has read, so the next handler can read the same JSON again.
  if (!order || !offer) return next();
  // The order must cost 0 points and the offer must work with codes. An offer that has run out
  // still answers a store that already has its code.
  if (!offer.isCouponBasedLoyaltyReward || order.totalPoints !== 0 || (offer.stock < 1 && !offer.codes.has(storeId))) {
    return context.json({ msg: 'This offer gives no code.' }, 400);
  }
  // A code given before is used again, so asking twice yields the same one. Otherwise it is built
  // from the offer and the last four characters of the store id: offer 12 and a store ending in
  // 3456 give CLUB-123456.
  const voucherCode = offer.codes.get(storeId) ?? `CLUB-${offer.id}${storeId.slice(-4)}`;
  offer.codes.set(storeId, voucherCode);
  const orderNumber = `${offer.id}${storeId.slice(-4)}`;
  return context.json({ Internal: [{ orderId: orderNumber, orderNumber, voucherCode }] });
});

export const rewards = backend()
  .route('/', lists)
  .route('/', offerDesk)
  .get('/capture/click/reward', forStore, context => {
    const { offers } = context.get('site').world.rewards;
    // The id is turned into text because a query value is a string.
    const isKnown = offers.some(({ id }) => String(id) === context.req.query('rewardId'));
    return isKnown ? context.json({ success: true }) : context.json({ message: 'There is no such offer.' }, 404);
  });
