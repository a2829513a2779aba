import { useMemo } from 'react';

import { getCurrentLevelTier, getTargetLevels } from '@/pricing/targets/levels';
import type { TargetModel } from '@/pricing/targets/types';

import { useTargetWording } from './useTargetWording';

/** A layered target's levels, the one that the store works on, and the line that says what it has bought for it. */
export function useLevels(target: TargetModel, tiersPerLevel: number) {
  const { texts, money, points } = useTargetWording();
  return useMemo(() => {
    const levels = getTargetLevels(
      target.tierTable,
      target.tierAchieved,
      texts.JoinCampaign_level_message_template,
      texts.JoinCampaign_level_achieved_message_template,
      money,
      points,
      true,
      tiersPerLevel,
      target.pointDisplay,
    );
    const current = getCurrentLevelTier(levels);
    const bought = Math.min(target.dollarSpend, current?.maxDollarTarget ?? target.dollarSpend);
    return { levels, current, boughtLine: `${texts.JoinCampaign_bought_label}: ${money(bought)}` };
  }, [target, tiersPerLevel, texts, money, points]);
}
