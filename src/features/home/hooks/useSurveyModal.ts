import { useEffect, useState } from 'react';

import { useLanguage } from '@/content/useLanguage';
import {
  getWelcomeSurveyAction,
  sendWelcomeSurveyResponseAction,
  type WelcomeSurvey,
} from '@/features/session/account/surveys';
import { useTranslate } from '@/hooks/formats/useTranslate';
import { useReduxApi } from '@/hooks/useReduxApi';
import { currentStoreId } from '@/state/currentStoreId';
import { useAppSelector } from '@/state/hooks';
import { GetCurrentDate, GetCurrentDateInServerFormat } from '@/utils/dates';

const noAnswer = -1;

/** The question that each store is asked once. */
export function useSurveyModal() {
  const { dispatchApi } = useReduxApi();
  const { Translate } = useTranslate();
  const { currentLanguageCode } = useLanguage();
  const storeId = useAppSelector(currentStoreId);
  const isAnswered = useAppSelector(state => !!state.store.currentStore.surveyCompleted);
  const [survey, setSurvey] = useState<WelcomeSurvey | null>(null);
  const [visible, setVisible] = useState(false);
  const [answerIndex, setAnswerIndex] = useState(noAnswer);
  const [isSending, setSending] = useState(false);

  useEffect(() => {
    if (isAnswered) return;
    let isCurrent = true;
    dispatchApi(getWelcomeSurveyAction).then(surveys => {
      const [first] = surveys ?? [];
      if (!first || !isCurrent) return;
      setSurvey(first);
      setAnswerIndex(noAnswer);
      setVisible(true);
    });
    return () => {
      isCurrent = false;
    };
  }, [dispatchApi, isAnswered]);

  async function send(answer: string | null): Promise<void> {
    if (!survey) return;
    const response = {
      title: survey.title,
      storeid: storeId,
      question: survey.question[currentLanguageCode] ?? '',
      answer,
      date: GetCurrentDateInServerFormat(),
      time: GetCurrentDate('HH:mm:ss'),
    };
    await dispatchApi(sendWelcomeSurveyResponseAction, {
      answer: { survey: [response] },
      options: { updateCurrentStore: true },
      useCurrentAsDefault: true,
    });
  }

  return {
    visible,
    survey,
    currentLanguageCode,
    answerIndex,
    Translate,
    handleSurveyAnswer: setAnswerIndex,

    async handleSubmit(): Promise<void> {
      const chosen = survey?.answer[answerIndex];
      if (!chosen || isSending) return;
      setSending(true);
      await send(chosen[currentLanguageCode] ?? '');
      setSending(false);
      setVisible(false);
    },

    /** To close the question is an answer too. */
    onCloseModal(): void {
      if (isSending) return;
      setVisible(false);
      send(null);
    },
  };
}
