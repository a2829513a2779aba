import { useMemo } from 'react';

import { useTranslate } from '@/hooks/formats/useTranslate';
import { validationTexts } from '@/translations/texts/validation';
import { mapValues } from '@/utils/values';

/** The messages that forms give as those of their rules. */
export function useValidation() {
  const { translateTo } = useTranslate();
  // It changes with the language and its texts.
  return useMemo(() => ({ ValidationMessage: mapValues(validationTexts, translateTo) }), [translateTo]);
}
