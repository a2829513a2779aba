/*
 * Moves the popup one way through three stages: waiting, raised, closed. The discount and the
 * survey's state both come from the store and may arrive in either order. Closing also notes in
 * the store that the login popup flow has run.
 */
import { useState } from 'react';

import { stackViews, views } from '@/config/routes/views';
import { isLoginPopUpFlowExecutedAction } from '@/features/session/account/popups';
import { useFeatureFlagHook } from '@/hooks/flags/useFeatureFlagHook';
import { useTranslate } from '@/hooks/formats/useTranslate';
import { useNavigate } from '@/hooks/navigation/useNavigate';
import { useAppDispatch, useAppSelector } from '@/state/hooks';

/** The popup is raised once while Home lives: as soon as a discount is known and the welcome survey is over. */
export function useWelcomeDiscountModal() {
  const dispatch = useAppDispatch();
  const { Translate } = useTranslate();
  const { RedirectToView } = useNavigate();
  const { Registration_SurveyPrompt: asksSurvey } = useFeatureFlagHook();
  const welcomeDiscount = useAppSelector(state => state.promotion.welcomeDiscount?.percent ?? 0);
  // Where the flag for the survey is off, nothing is pending and the discount alone decides.
  const isSurveyPending = useAppSelector(state => asksSurvey && !state.store.currentStore.surveyCompleted);
  const [stage, setStage] = useState<'waiting' | 'raised' | 'closed'>('waiting');
  // Setting state while rendering makes React render again at once; the check for 'waiting' stops
  // that from repeating, and keeps a closed popup closed.
  if (stage === 'waiting' && welcomeDiscount > 0 && !isSurveyPending) setStage('raised');

  return {
    Translate,
    welcomeDiscount,
    isWelcomeDiscount: stage === 'raised',
    onCloseWelcomeDiscount(): void {
      setStage('closed');
      dispatch(isLoginPopUpFlowExecutedAction(true));
    },
    navigateToProductCatalogueView: () => RedirectToView(stackViews.orderTab, { screen: views.productCatalogueView }),
  };
}
