import { RewardsType, VisaRewardType } from '@/config/codes/rewardTypes';
import type { CardFormat, RewardTermsItem } from '@/features/rewardOrders/types';
import { originOf } from '@/platform/webView/originOf';
import { GetTotalRewardPoints } from '@/pricing/loyalty/checkout';
import type { CartReward, TopUpPaymentConfig } from '@/pricing/loyalty/types';

import type { Obstacle } from './orderFlow';

export const isDigitalCard = (kind: string | null, format: CardFormat | undefined) =>
  kind === RewardsType.VisaCards && format === VisaRewardType.digital;

/** Where money is due, the payment page shows the sales terms. */
export const isTermsGateOn = (isWanted: boolean, withTopUp: boolean, totalTopUpAmount: number) =>
  isWanted && !(withTopUp && totalTopUpAmount !== 0);

interface Entries {
  kind: string | null;
  format: CardFormat | undefined;
  isGateOn: boolean;
  hasCardTerms: boolean;
  terms: readonly Pick<RewardTermsItem, 'isSelected'>[];
  isFormValid: boolean;
}

/** With the gate on, a wrong form leaves the button enabled: its press then shows what is wrong. */
export function canPlaceOrder({ kind, format, isGateOn, hasCardTerms, terms, isFormValid }: Entries): boolean {
  if (kind === RewardsType.VisaCards && !format) return false;
  const isAccepted = terms.every(({ isSelected }) => isSelected);
  if (isGateOn) return isAccepted;
  return !isDigitalCard(kind, format) || (isFormValid && (isAccepted || !hasCardTerms));
}

/** Why an order with a top-up must not leave at all. */
export function obstacleOf(
  topUp: TopUpPaymentConfig,
  { lines, balance, isCatalogueLoaded }: { lines: readonly CartReward[]; balance: number; isCatalogueLoaded: boolean },
): Obstacle | undefined {
  if (!topUp.enabled) return undefined;
  if (!originOf(topUp.URL)) return 'noPaymentPage';
  // What a point costs comes with the catalogue: without it missing points would be free.
  return !isCatalogueLoaded && GetTotalRewardPoints(lines) > balance ? 'noPointValue' : undefined;
}

export function cardIdFault(id: string, messages: { idRequired: string; idInvalid: string }): string | true {
  if (!id) return messages.idRequired;
  return /^[a-zA-Z0-9]\d{7}[a-zA-Z]$/.test(id) || messages.idInvalid;
}
