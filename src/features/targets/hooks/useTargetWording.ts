/*
 * Brings together what the target cards need to write their lines: the texts, the language and the
 * formatters for money and points. The joined texts and the returned object are memoized, so while
 * their sources stay the same, a memo or component that depends on the wording has no reason to
 * run again.
 */
import { useMemo } from 'react';

import { useLanguage } from '@/content/useLanguage';
import type { Wording } from '@/features/targets/cards/wording';
import { useCurrencyFormatter } from '@/hooks/formats/useCurrencyFormatter';
import { useTranslate } from '@/hooks/formats/useTranslate';
import { joinTexts } from '@/translations/joinTexts';

export function useTargetWording(): Wording {
  const { TargetsViewTranslation, Translate } = useTranslate();
  const texts = useMemo(() => joinTexts(TargetsViewTranslation, Translate), [TargetsViewTranslation, Translate]);
  const { currentLanguageCode: language } = useLanguage();
  const { currencyFormatForRewards: money, pointFormat: points } = useCurrencyFormatter();
  return useMemo(() => ({ texts, language, money, points }), [texts, language, money, points]);
}
