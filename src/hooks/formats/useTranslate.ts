import { useEnv } from '@/config/build';
import { useAppSelector } from '@/state/hooks';
import { type Translations, useTranslation } from '@/translations/useTranslation';

type ScreenTexts = Omit<
  Translations,
  'RewardHistoryCalendarTranslation' | 'Month' | 'GameView' | 'SurveyPromptTranslation' | 'ChangePhoneTranslation'
>;

/** The texts of the current language. Every component gets the same record until the language or its texts change. */
export function useTranslate(): ScreenTexts {
  const language = useAppSelector(state => state.global.currentLanguage);
  const table = useAppSelector(state => state.global.translation);
  return useTranslation(useEnv().API_SITE_ID, language, table);
}
