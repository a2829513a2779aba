import { memo } from 'react';

import { useJiraValidation } from '@/features/registration/hooks/useJiraValidation';
import { useFeatureFlagHook } from '@/hooks/flags/useFeatureFlagHook';

import { SurveyModal } from './SurveyModal';

/** The welcome survey, in markets that ask for it. */
export const WrapperSurveyModal = memo(function WrapperSurveyModal() {
  // It would cover the popup that holds the user of an unchecked store, or on an iPhone keep it from opening.
  const isHeldBack = useJiraValidation() !== undefined;
  return useFeatureFlagHook().Registration_SurveyPrompt && !isHeldBack && <SurveyModal />;
});
