import { useState } from 'react';

import { useEnv } from '@/config/build';
import { marketOf } from '@/config/markets';
import { useAppSelector } from '@/state/hooks';

import { languagesOf } from './languages';
import { useContent } from './useContent';
import { useLanguage } from './useLanguage';

/** Of all pickers: the language that was chosen last stays, whichever texts come last. */
let choices = 0;

/** What the language picker shows and does. */
export function useLanguagePicker() {
  const market = marketOf(useEnv().API_SITE_ID);
  const { currentLanguageCode, handleGetTranslation, handleGetCurrentLanguage } = useLanguage();
  const { handleAllContent, handleAllContentWithToken } = useContent();
  const isSignedIn = useAppSelector(state => state.user.loginstatus === true);
  const [showPicker, setShowPicker] = useState(false);
  const [loading, setLoading] = useState<Record<string, boolean>>({});

  const languageList = market ? languagesOf(market) : [];

  async function setLanguage(locale: string): Promise<void> {
    const choice = ++choices;
    const isWanted = () => choice === choices;
    setLoading({ [locale]: true });
    const options = { locale, forceChange: true, refresh: false };
    // In this order: the documents are those of the list that came last.
    await handleAllContent(options);
    if (isSignedIn) await handleAllContentWithToken(options);
    await handleGetTranslation({ ...options, isWanted });
    if (isWanted()) setShowPicker(false);
    setLoading(others => ({ ...others, [locale]: false }));
  }

  return {
    languageList,
    currentLanguage: languageList.find(language => language.languageCode === currentLanguageCode),
    showPicker,
    loading,
    onPickerButtonClick: () => setShowPicker(shown => !shown),
    setLanguage,
    handleGetCurrentLanguage,
  };
}
