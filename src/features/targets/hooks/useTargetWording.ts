import { useMemo } from 'react';

import { useLanguage } from '@/content/useLanguage';
import type { Wording } from '@/features/targets/cards/wording';
import { useCurrencyFormatter } from '@/hooks/formats/useCurrencyFormatter';
import { useTranslate } from '@/hooks/formats/useTranslate';
import { joinTexts } from '@/translations/joinTexts';

type Translations = ReturnType<typeof useTranslate>;

// Every card reads the same record, until the language changes.
const joined = new WeakMap<Translations, Wording['texts']>();

function textsOf(translations: Translations): Wording['texts'] {
  const texts = joined.get(translations) ?? joinTexts(translations.TargetsViewTranslation, translations.Translate);
  joined.set(translations, texts);
  return texts;
}

export function useTargetWording(): Wording {
  const texts = textsOf(useTranslate());
  const { currentLanguageCode: language } = useLanguage();
  const { currencyFormatForRewards: money, pointFormat: points } = useCurrencyFormatter();
  return useMemo(() => ({ texts, language, money, points }), [texts, language, money, points]);
}
