import { useMemo } from 'react';

import { useLocalFeatureFlag } from '@/config/flags/featureFlags';
import { useFeatureFlagHook } from '@/hooks/flags/useFeatureFlagHook';
import { useTranslate } from '@/hooks/formats/useTranslate';
import type { TopUpPaymentConfig } from '@/pricing/loyalty/types';
import { useAppSelector } from '@/state/hooks';

/** How missing points are paid in money. The record keeps its identity while its fields do. */
export function useTopUpPaymentConfig(): TopUpPaymentConfig {
  const {
    YourRewards_TopUpPaymentURL: page,
    Config_CurrencyType: currencyType,
    Config_CurrencyCode: currencyCode,
  } = useFeatureFlagHook();
  const { pointsCurrencyCheckEnabled } = useLocalFeatureFlag();
  const pointsPerCurrencyUnit = useAppSelector(state => state.reward.pointsPerCurrencyUnit);
  const pointsLabel = useTranslate().RewardsViewTranslation.Order_Content_Pts;

  return useMemo(() => {
    const settings = { pointsPerCurrencyUnit, currencyType, currencyCode, pointsLabel };
    // A flag that the remote list lacks reads as true, which is no address.
    return pointsCurrencyCheckEnabled && typeof page === 'string' && page !== ''
      ? { enabled: true, URL: page, ...settings }
      : { enabled: false, URL: page, ...settings };
  }, [page, pointsCurrencyCheckEnabled, pointsPerCurrencyUnit, currencyType, currencyCode, pointsLabel]);
}
