import { useMemo } from 'react';

import { useLocalFeatureFlag } from '@/config/flags/featureFlags';
import { useLanguage } from '@/content/useLanguage';
import type { RewardHistoryItem } from '@/features/orders/types';
import type { RewardHistoryRow } from '@/features/redeemedRewards/rows';
import { rewardHistoryRow } from '@/features/redeemedRewards/rows';
import { useTranslate } from '@/hooks/formats/useTranslate';

/** Makes the history's rows. An item keeps its row while the language stays, so a further page draws no row again. */
export function useYourRewardItem() {
  const { Translate: texts } = useTranslate();
  const { currentLanguageCode: language } = useLanguage();
  const { isTurkey } = useLocalFeatureFlag();

  return useMemo(() => {
    const rows = new WeakMap<RewardHistoryItem, RewardHistoryRow | undefined>();
    function rowOf(item: RewardHistoryItem) {
      if (!rows.has(item)) rows.set(item, rewardHistoryRow(item, { texts, language, isTurkey }));
      return rows.get(item) ?? [];
    }
    return { updateRewardsHistory: (items: readonly RewardHistoryItem[]) => items.flatMap(rowOf) };
  }, [texts, language, isTurkey]);
}
