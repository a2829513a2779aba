import { useMemo } from 'react';

import { useEnv } from '@/config/build';
import { useLanguage } from '@/content/useLanguage';
import type { OrderSetting } from '@/features/orders/history/list/orderRow';
import type { HistoryTab } from '@/features/orders/types';
import { useFeatureFlagHook } from '@/hooks/flags/useFeatureFlagHook';
import { useCurrencyFormatter } from '@/hooks/formats/useCurrencyFormatter';
import { useTranslate } from '@/hooks/formats/useTranslate';

/** All that a row or a summary needs beside its order. It stays the same record until one of its parts changes. */
export function useOrderSetting(tab: HistoryTab | undefined, permission: string | undefined): OrderSetting {
  const { API_SITE_ID: siteId } = useEnv();
  const { Translate: texts } = useTranslate();
  const { currentLanguageCode: languageCode } = useLanguage();
  const formats = useCurrencyFormatter();
  const hasTabs = !!useFeatureFlagHook().OrderHistory_YourOrders_Tabs;

  return useMemo(
    () => ({ siteId, texts, languageCode, ...formats, hasTabs, tab, permission }),
    [siteId, texts, languageCode, formats, hasTabs, tab, permission],
  );
}
