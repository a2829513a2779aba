import { RewardStatus } from '@/config/codes/rewardTypes';
import type { RewardHistoryItem } from '@/features/orders/types';
import { DateTime } from '@/utils/dateTime';

import { daysOfWarning } from './rows';

type RedeemedProduct = Pick<RewardHistoryItem, 'rewardStatus' | 'rewardExpirationDate'>;

/** How near a redeemed product is to its end. Days are whole and cut towards zero, so the last day has not expired. */
export function getRewardExpireStatus({ rewardStatus, rewardExpirationDate }: RedeemedProduct, now = new Date()) {
  const status = rewardStatus?.toLowerCase();
  if (status === 'expired') return RewardStatus.Expired;
  if (status !== 'redeemed' || !rewardExpirationDate) return '';
  const daysLeft = DateTime(rewardExpirationDate).diff(now, 'day');
  if (daysLeft < 0) return RewardStatus.Expired;
  return daysLeft <= daysOfWarning ? RewardStatus.ExpiredSoon : '';
}
