/*
 * Gathers the translations, the language, a market rule and the number formatters into one object.
 * Plain functions can then build texts from it as an argument, without calling hooks themselves.
 */
import { useMemo } from 'react';

import { useEnv } from '@/config/build';
import { countsNoDisplays } from '@/config/byMarket/marketRules';
import { useLanguage } from '@/content/useLanguage';
import type { Wording } from '@/features/sellMore/types';
import { useCurrencyFormatter } from '@/hooks/formats/useCurrencyFormatter';
import { useTranslate } from '@/hooks/formats/useTranslate';

export function useWording(): Wording {
  const { SellMoreViewTranslation, RacksAndCooler: racks, Translate } = useTranslate();
  const { pointFormat, currencyFormatForRewards, decimalFormat } = useCurrencyFormatter();
  const { currentLanguageCode: language } = useLanguage();
  const { API_SITE_ID } = useEnv();

  // Keeps the same object until one of its inputs changes, so that it can serve as a dependency of
  // other memos.
  return useMemo(() => {
    // These two come from the general translations and join the feature's own, so the text
    // functions find them all under `texts`.
    const { Points_Keys, TargetProgress_startOrdering } = Translate;
    return {
      texts: { ...SellMoreViewTranslation, Points_Keys, TargetProgress_startOrdering },
      racks,
      language,
      countsNoDisplays: countsNoDisplays(API_SITE_ID),
      pointFormat,
      currencyFormatForRewards,
      decimalFormat,
    };
  }, [
    SellMoreViewTranslation,
    racks,
    Translate,
    language,
    API_SITE_ID,
    pointFormat,
    currencyFormatForRewards,
    decimalFormat,
  ]);
}
