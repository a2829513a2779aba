/*
 * Prepares a survey's web page: its address with the store's id, a check of each navigation, and
 * the popups at its end. Reaching the completion address marks the survey as finished and hands it
 * to useActivityReport, whose state decides which popup shows. Closing the success popup leads
 * back to the surveys.
 */
import { useRef } from 'react';

import { ActivitySlugTypes } from '@/config/constants/activities';
import { SurveyCompletedURL } from '@/config/constants/app';
import { views } from '@/config/routes/views';
import type { SuccessFailureModalProps } from '@/features/activities/components/SuccessFailureModal';
import { useActivityReport } from '@/features/activities/hooks/useActivityReport';
import { useOpenActivityTab } from '@/features/activities/hooks/useOpenActivityTab';
import type { SurveyEntry } from '@/features/activities/types';
import { useTranslate } from '@/hooks/formats/useTranslate';
import { currentStoreId } from '@/state/currentStoreId';
import { useAppSelector } from '@/state/hooks';
import { addQueryParam } from '@/utils/queryStrings';

/**
 * Also the sign that an address has its place for the store already: if the name occurs anywhere
 * in it, nothing is added.
 */
const storeParameter = 'STOREID';

export function useSurveyWebView(item: SurveyEntry) {
  const { SurveyViewTranslation: texts, TabTranslation } = useTranslate();
  const storeId = useAppSelector(currentStoreId);
  const openSurveys = useOpenActivityTab(views.surveys);
  const result = useActivityReport(ActivitySlugTypes.SurveyActivity, texts.Helpline_number, openSurveys);

  // Nothing drawn depends on this, so a ref will do, and a restart sees the new value without
  // waiting for a render.
  const isFinished = useRef(false);

  const popups: SuccessFailureModalProps = {
    ...result.popups,
    successTranslate: {
      headerText: texts.Surveys_success_header,
      messageText: result.earnedMessage(texts.Surveys_earned_point_message),
      secondryMessageText: result.balanceMessage(texts.Surveys_total_points_message),
      confirmationText: texts.Surveys_Success_Ok_Button_Title,
    },
    failureTranslate: {
      title: texts.Sorry_we_could_not_complete_your_request_label,
      description: texts.Try_again_header,
      primaryBtnTitle: texts.Try_again_content,
      secondaryBtnTitle: texts.Helpline_call_help_center,
    },
  };

  return {
    popups,
    headerLabel: TabTranslation.Activity_label,
    address: item.url?.includes(storeParameter) ? item.url : addQueryParam(item.url, storeParameter, storeId),
    /** A survey ends by leading to the maker's site. It stays on its last page instead. */
    allowsNavigation(address: string): boolean {
      const isCompletion = address.includes(SurveyCompletedURL);
      if (isCompletion) {
        isFinished.current = true;
        // Can run several times for one ending; useActivityReport drops a repeat while a report is
        // out or once one was accepted.
        result.report(item);
      }
      return !isCompletion;
    },
    /** Nobody answers twice for a report that has failed. */
    handleOnRestart(): void {
      if (isFinished.current) result.report(item);
    },
  };
}
