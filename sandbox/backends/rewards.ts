/*
 * Answers one address with one of three lists, chosen by rewardType: bonus rewards, loyalty offers
 * or, for other values, the catalogue. Each list is built from the world's rewards by its own
 * function and sent through answerWithPictures. All three pass their items through asSent, which
 * swaps the stock count for a yes or no.
 */
import { backend } from '@sandbox/backend';
import { forStore } from '@sandbox/credentials';
import { answerWithPictures } from '@sandbox/pictures/pictures';
import type { Reward, Rewards } from '@sandbox/world/rewards/rewards';

import { RewardsType } from '@/config/rewardTypes';
import type { BonusRewards, RewardCatalogueItem, RewardsResponse } from '@/features/rewards/types';

type Query = Readonly<Partial<Record<string, string>>>;

/**
 * The app learns whether something is left, not how much: a stock of 3 becomes inStock true, 0
 * becomes false.
 */
const asSent = ({ stock, ...reward }: Reward): RewardCatalogueItem => ({ ...reward, inStock: stock > 0 });

function catalogue(
  { catalogue, settings }: Rewards,
  { rewardType = 'All', order, onlyInStock }: Query,
): RewardsResponse {
  // Several kinds may be asked for at once, parted by commas; 'All', also the default, switches
  // this filter off.
  const asked = rewardType.split(',');
  // Taken from the whole catalogue before filtering, so the app can still offer the other kinds
  // after one was chosen.
  const kinds = [...new Set(catalogue.map(reward => reward.rewardType))];
  // The first filter makes a new array, which matters because sort works in place and would
  // otherwise reorder the world's own catalogue.
  const items = catalogue
    .filter(reward => rewardType === 'All' || asked.includes(reward.rewardType))
    .filter(reward => onlyInStock !== 'true' || reward.stock > 0)
    .sort((a, b) => (order === 'desc' ? b.points - a.points : a.points - b.points))
    .map(asSent);
  return { items, rewardType: kinds, rewardTypeCount: kinds.length, ...settings };
}

/**
 * A store without an entry in ordersPlaced counts as 0 orders. The alert count is 1 when showAlert
 * is the text 'true', otherwise 0.
 */
const bonus = (rewards: Rewards, { showAlert }: Query, storeId: string): BonusRewards => ({
  items: rewards.bonusRewards.map(asSent),
  ...rewards.bonusRule,
  zorOrderCount: rewards.ordersPlaced.get(storeId) ?? 0,
  alertDisplayCount: showAlert === 'true' ? 1 : 0,
});

/**
 * code narrows the list to offers with or without coupons when it is 'true' or 'false'; any other
 * value keeps both. The map of codes is taken out of each offer, and the store sees its own code
 * alone.
 */
const offers = (rewards: Rewards, { code }: Query, storeId: string): RewardsResponse => ({
  items: rewards.offers
    .filter(offer => (code !== 'true' && code !== 'false') || code === String(offer.isCouponBasedLoyaltyReward))
    .map(({ codes, ...offer }) => ({ ...asSent(offer), loyaltyCoupon: codes.get(storeId) })),
});

/** One address for three lists: the catalogue, the bonus rewards and the loyalty offers. */
export const rewards = backend().get('/rewards', forStore, context => {
  const store = context.get('store');
  const { rewards } = context.get('site').world;
  const query = context.req.query();
  switch (query.rewardType) {
    case RewardsType.BonusProducts:
      return answerWithPictures(context, bonus(rewards, query, store.storeId));
    case RewardsType.Loyalty:
      return answerWithPictures(context, offers(rewards, query, store.storeId));
    default:
      return answerWithPictures(context, catalogue(rewards, query));
  }
});
