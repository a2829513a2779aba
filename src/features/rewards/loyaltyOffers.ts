/*
 * Loads loyalty offers into the store and records the code that the user gets for one of them.
 * `getLoyaltyRewardsAction` ends in one of three ways: a filtered list is stored, a refusal is
 * dispatched, or the store stays as it was. The type of the actions is derived from their
 * creators, so it follows a change of payload.
 */
import { API } from '@/api/callParams';
import { outcome } from '@/api/outcome';
import { RewardAPI } from '@/api/services/RewardAPI';
import type { RequestConfig } from '@/api/types';
import { RewardsType } from '@/config/codes/rewardTypes';
import type { Id } from '@/pricing/products/types';
import { isStillWanted } from '@/state/calls/isStillWanted';
import type { AppThunk } from '@/state/types';

import { LOYALTY_REWARDS_ERROR, LOYALTY_REWARDS_SUCCESS, UPDATE_LOYALTY_COUPON_SUCCESS } from './actionTypes';
import { type RewardCatalogueItem, type RewardsResponse, rewardsShape } from './types';
import { wasUnanswered } from './wasUnanswered';

const loaded = (offers: RewardCatalogueItem[]) => ({ type: LOYALTY_REWARDS_SUCCESS, payload: offers });
/**
 * Carries no payload; the store's offers are emptied by it.
 */
const refused = () => ({ type: LOYALTY_REWARDS_ERROR });

/** The store has got its code for an offer. */
export const updateLoyaltyCouponAction = (payload: { loyaltyId: Id; voucherCode: string }) => ({
  type: UPDATE_LOYALTY_COUPON_SUCCESS,
  payload,
});

export type LoyaltyOfferAction = ReturnType<typeof loaded | typeof refused | typeof updateLoyaltyCouponAction>;

interface OffersRequest {
  rewardType: typeof RewardsType.Loyalty;
  /** "true": only offers with a code, "false": only the others, null: all. */
  code: string | null;
  plainText: boolean;
  /** Takes the sample instead of asking. */
  type?: typeof API.IgnoreAPI;
}

/**
 * Gives two offers, `sample-0` with a coupon and `sample-1` without, so both kinds can be drawn.
 */
const sampleOffers = (): RewardCatalogueItem[] =>
  [true, false].map((isCouponBasedLoyaltyReward, index) => ({
    id: `sample-${index}`,
    rewardType: RewardsType.Loyalty,
    title: { en: 'Sample offer', tr: 'Örnek teklif' },
    isCouponBasedLoyaltyReward,
    loyaltyUrl: 'https://example.com/offer',
    points: 0,
    inStock: true,
  }));

/** Resolves the offers that are in stock or of which the store has a code; nothing after a failure. */
export const getLoyaltyRewardsAction =
  (request: OffersRequest, config: RequestConfig): AppThunk<Promise<RewardCatalogueItem[] | undefined>> =>
  async (dispatch, getState) => {
    // Dispatching returns the action itself, so its payload is the list just stored.
    if (request.type === API.IgnoreAPI) return dispatch(loaded(sampleOffers())).payload;

    const answer = await outcome(RewardAPI.getLoyaltyRewards<RewardsResponse>(request, config), rewardsShape, {});
    // Checked before either dispatch, so an outdated answer neither fills nor empties the offers.
    if (!isStillWanted(config, getState())) return undefined;
    if (!answer.ok) {
      // A refusal such as a 401 clears the offers, while a call that counts as unanswered, such as
      // a 500, keeps the old ones.
      if (!wasUnanswered(answer)) dispatch(refused());
      return undefined;
    }
    // An answer without `items` stores an empty list. An offer that is out of stock stays if it
    // has a code, because the user may still need to see it.
    const offers = (answer.data.items ?? []).filter(offer => offer.loyaltyCoupon || offer.inStock);
    dispatch(loaded(offers));
    return offers;
  };
