import { useMemo } from 'react';

import { emptyCartAction, updateCartAction, updateFormattedRewardsAction } from '@/features/rewards/bag/actions';
import type { FormattedReward, RewardCartLine } from '@/features/rewards/types';
import { useAppDispatch } from '@/state/hooks';

/** Changes the reward bag. It reads nothing, because every add-to-basket control calls it. */
export function useRewardCart() {
  const dispatch = useAppDispatch();

  return useMemo(
    () => ({
      handleAddToBasket({ id, item, callBack }: Omit<RewardCartLine, 'quantity'> & { callBack?: () => void }) {
        dispatch(updateCartAction({ id, item, quantity: 1, isAdd: true }));
        callBack?.();
      },
      handleQuantityChange({ id, item, quantity }: RewardCartLine) {
        dispatch(updateCartAction({ id, item, quantity }));
      },
      handleDeleteItem({ id }: Pick<RewardCartLine, 'id'>) {
        dispatch(updateCartAction({ id, quantity: 0 }));
      },
      handleEmptyCart() {
        dispatch(emptyCartAction());
      },
      /** Drops the lines that this whole catalogue lacks or has sold out; bonus lines stay while those are unknown. */
      handleFormattedRewards(formattedRewards: FormattedReward[], isBonusUnknown = false) {
        dispatch(updateFormattedRewardsAction({ formattedRewards, isBonusUnknown }));
      },
    }),
    [dispatch],
  );
}
