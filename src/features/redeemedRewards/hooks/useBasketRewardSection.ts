/*
 * Gathers what the basket needs to show its redeemed products. The basket lines, the rewards, the
 * store type and the balance come from shared state, while the redeemed products themselves are
 * passed in by the caller. The free goods found among the lines are returned and also subtracted
 * from the passed products to get the count that can still be added.
 */
import { useMemo } from 'react';

import { permissions } from '@/config/constants/stores';
import { ContentTag } from '@/config/content/contentTags';
import { useContent } from '@/content/useContent';
import type { FreeGoodReward } from '@/features/orders/types';
import { useBalance } from '@/features/points/hooks/useBalance';
import { getRewardProductsAvailableCount, isQelProductAvailable } from '@/features/redeemedRewards/rewardCounts';
import type { BasketProduct } from '@/pricing/basket/types';
import { useAppSelector } from '@/state/hooks';

/** The redeemed products in the basket and outside it, and whether the balance reaches for another one. */
export function useBasketRewardSection(rewardProducts: readonly FreeGoodReward[]) {
  const lines = useAppSelector(state => state.productCart.cartProducts.cartproducts);
  const balance = useBalance();
  const canTrade = useAppSelector(state => isQelProductAvailable(state.reward.rewards ?? [], balance));
  const hasPoints = useAppSelector(state => state.store.storeType !== permissions.DO);
  const [content] = useContent().handleContentData(ContentTag.REDEEMED_PRODUCT_AVAILABLE_ID) ?? [];
  // Mapping and filtering give a new array each time, so the memo keeps one array until the lines
  // change.
  const basketRewardProducts = useMemo(() => (lines ?? []).map(line => line.product).filter(isFreeGood), [lines]);

  return {
    basketRewardProducts,
    rewardProductsAvailableCount: getRewardProductsAvailableCount(rewardProducts, basketRewardProducts),
    redeemedProductAvailableImageUrl: content?.images[0]?.image,
    totalRewardPoints: balance,
    /** Stores that only order have no tab to spend them on. */
    hasPoints,
    canTrade,
  };
}

/**
 * A missing or null flag counts as an ordinary product.
 */
const isFreeGood = (product: BasketProduct): product is BasketProduct & FreeGoodReward =>
  product.isRewardProduct === true;
