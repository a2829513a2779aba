import { memo } from 'react';

import { useFeatureFlagHook } from '@/hooks/flags/useFeatureFlagHook';

import { SurveyModal } from './SurveyModal';

/** The welcome survey, in markets that ask for it. */
export const WrapperSurveyModal = memo(function WrapperSurveyModal() {
  return useFeatureFlagHook().Registration_SurveyPrompt && <SurveyModal />;
});
