import { useEffect, useEffectEvent } from 'react';

import { useLanguage } from '@/content/useLanguage';

/** Calls the handler when a step is shown and whenever its language changes, so that no message stays in the old one. */
export function useLanguageChange(handler: () => void): void {
  const { currentLanguageCode } = useLanguage();
  const startAnew = useEffectEvent((_language: string) => handler());
  useEffect(() => startAnew(currentLanguageCode), [currentLanguageCode]);
}
