/*
 * Loads the welcome surveys for a store that has not answered yet, offers the first one and sends
 * the answer back. Whether the popup is open and which answer is marked are both worked out by
 * comparing survey objects, so a newly loaded survey opens with nothing chosen and no reset is
 * needed. Submitting sends first and closes afterwards; dismissing closes at once and sends null
 * as the answer.
 */
import { useCallback, useRef, useState } from 'react';

import { useLanguage } from '@/content/useLanguage';
import {
  getWelcomeSurveyAction,
  sendWelcomeSurveyResponseAction,
  type WelcomeSurvey,
} from '@/features/session/account/surveys';
import { useTranslate } from '@/hooks/formats/useTranslate';
import { useLoad } from '@/hooks/loading/useLoad';
import { useLastPresent } from '@/hooks/useLastPresent';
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
  // Once: nobody is waiting for the question.
  const isFailureTold = useRef(false);
  const loadSurvey = useCallback(async () => {
    const surveys = await dispatchApi(getWelcomeSurveyAction, { isQuiet: isFailureTold.current });
    // An empty result counts as a failure. A ref is enough, since the flag is read only when the
    // next request starts and nothing drawn depends on it.
    if (!surveys) isFailureTold.current = true;
    return surveys;
  }, [dispatchApi]);
  const asked = useLoad(isAnswered ? undefined : loadSurvey, { isQuiet: true }).data?.[0];
  // Stays while the popup fades.
  const survey = useLastPresent(asked);
  const [closed, setClosed] = useState<WelcomeSurvey>();
  const [answer, setAnswer] = useState<{ to?: WelcomeSurvey; index: number }>({ index: noAnswer });
  // A choice holds only for the survey it was made for: with index 2 chosen and another survey in
  // its place, this is -1 again.
  const answerIndex = answer.to === survey ? answer.index : noAnswer;
  const [isSending, setSending] = useState(false);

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
    visible: !!asked && asked !== closed,
    survey,
    currentLanguageCode,
    answerIndex,
    Translate,
    handleSurveyAnswer: (index: number) => setAnswer({ to: survey, index }),

    async handleSubmit(): Promise<void> {
      // Without a choice the index is -1, which finds no answer, so submitting does nothing.
      const chosen = survey?.answer[answerIndex];
      if (!chosen || isSending) return;
      // While this is set, a second submit and a dismissal are both ignored, so one survey isn't
      // answered twice at the same time.
      setSending(true);
      await send(chosen[currentLanguageCode] ?? '');
      setSending(false);
      setClosed(survey);
    },

    /** To close the question is an answer too. */
    onCloseModal(): void {
      if (isSending) return;
      setClosed(survey);
      send(null);
    },
  };
}
