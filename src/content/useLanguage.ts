import { useMemo } from 'react';

import { useEnv } from '@/config/build';
import { marketOf } from '@/config/markets';
import { useFeatureFlagHook } from '@/hooks/flags/useFeatureFlagHook';
import { useReduxApi } from '@/hooks/useReduxApi';
import { setCurrentLanguageAction } from '@/state/global/actions';
import { getTranslationAction } from '@/state/global/loaders';
import { useAppSelector, useAppStore } from '@/state/hooks';

import { languagesOf } from './languages';

/** How a language is loaded. */
interface LanguageOptions {
  locale?: string;
  /** Loads it again although it is there. */
  refresh?: boolean;
  /** Whatever the age of the texts. */
  forceChange?: boolean;
  /** Asked when the texts are there: false leaves the current language. */
  isWanted?: () => boolean;
}

export function useLanguage() {
  const { dispatch, dispatchApi } = useReduxApi();
  const { getState } = useAppStore();
  const { Config_NumMinutesToStale: numMinutesToStale } = useFeatureFlagHook();
  const { API_DEFAULT_LANGUAGE_CODE, API_SITE_ID } = useEnv();
  const stored = useAppSelector(state => state.global.currentLanguage);
  const currentLanguageCode = stored || API_DEFAULT_LANGUAGE_CODE;

  return useMemo(
    () => ({
      currentLanguageCode,
      handleGetCurrentLanguage: () => stored,

      /** Loads a language's texts where they are missing or old, then makes it the current one. */
      async handleGetTranslation(options: LanguageOptions = {}): Promise<void> {
        const { locale = currentLanguageCode, refresh = true, forceChange = false, isWanted } = options;
        const loaded = await dispatchApi(getTranslationAction, { numMinutesToStale, locale, refresh, forceChange });

        if (isWanted?.() === false) return;
        const { currentLanguage, locales } = getState().global;
        // Without its texts a new language would leave every screen blank.
        if (!loaded && currentLanguage && !locales.translation.includes(locale)) return;
        const market = marketOf(API_SITE_ID);
        const code = locale || API_DEFAULT_LANGUAGE_CODE;
        dispatch(setCurrentLanguageAction(market && languagesOf(market).find(row => row.languageCode === code)));
      },
    }),
    [
      API_DEFAULT_LANGUAGE_CODE,
      API_SITE_ID,
      currentLanguageCode,
      dispatch,
      dispatchApi,
      getState,
      numMinutesToStale,
      stored,
    ],
  );
}
