/*
 * Builds the market's money formatter from its currency flags and site id.
 */
import { useMemo } from 'react';

import { useEnv } from '@/config/build';
import { useFeatureFlagHook } from '@/hooks/flags/useFeatureFlagHook';
import { moneyFormatter } from '@/pricing/money';

/** Money and points as the market writes them. */
export function useCurrencyFormatter() {
  const { API_SITE_ID: siteId } = useEnv();
  const {
    Config_CurrencyType: currencyType,
    Config_CurrencyCode: currencyCode,
    Config_CurrencyOnLeading: leading,
  } = useFeatureFlagHook();
  // Depends on the four values and not on the record they come from: that one is new whenever the
  // list of flags is, while the formatter can stay.
  return useMemo(
    () => moneyFormatter({ currencyType, currencyCode, leading, siteId }),
    [currencyType, currencyCode, leading, siteId],
  );
}
