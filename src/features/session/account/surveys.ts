/*
 * Loads the welcome surveys, sends the user's answers to them and sends free feedback. Loading is
 * a plain request, whereas both sending thunks go through withNewToken. Answers that were taken
 * lead to a reload of the account, and feedback only yields a boolean.
 */
import { outcome } from '@/api/outcome';
import { AccountAPI } from '@/api/services/AccountAPI';
import { anyRecord, listOf } from '@/api/shapes';
import type { RequestConfig } from '@/api/types';
import { withNewToken } from '@/features/session/renewal/withNewToken';
import type { StoreRefreshParams } from '@/features/session/stores/storeRefresh';
import { whileLoading } from '@/features/session/whileLoading';
import { isStillWanted } from '@/state/calls/isStillWanted';
import { showFailureAction } from '@/state/popups/overlay';
import type { AppThunk } from '@/state/types';

import { getAccountAction } from './account';

type TextsByLanguage = Readonly<Record<string, string>>;

export interface WelcomeSurvey {
  title: string;
  question: TextsByLanguage;
  answer: TextsByLanguage[];
}

const surveysShape = listOf({ question: anyRecord, answer: listOf() });

/** Resolves nothing when the surveys can't be had, which the user is told unless `isQuiet`. */
export const getWelcomeSurveyAction =
  ({ isQuiet }: { isQuiet?: boolean } = {}, config: RequestConfig): AppThunk<Promise<WelcomeSurvey[] | undefined>> =>
  async (dispatch, getState) => {
    const answer = await outcome(AccountAPI.getWelcomeSurvey<WelcomeSurvey[]>(config), surveysShape);
    // A call that is no longer wanted ends without a message, even when it failed.
    if (!isStillWanted(config, getState())) return undefined;
    // An empty list is passed on as it is, so a caller can tell no surveys from surveys that could
    // not be had.
    if (answer.ok) return answer.data;
    if (!isQuiet) dispatch(showFailureAction(answer));
    return undefined;
  };

interface SurveyAnswer extends StoreRefreshParams {
  answer: {
    survey: readonly {
      title: string;
      storeid: string;
      question: string;
      /** Null when the user closed the survey. */
      answer: string | null;
      date: string;
      time: string;
    }[];
  };
}

/** The account knows which stores have answered, so it is loaded anew. */
export const sendWelcomeSurveyResponseAction = whileLoading(
  (request: SurveyAnswer, config) =>
    async (dispatch, getState): Promise<void> => {
      // Handed over as a function and not as a running call, so that withNewToken decides when the
      // request goes out.
      const send = () => AccountAPI.sendWelcomeSurveyResponses<{ success?: boolean }>(request, config);
      const answer = await outcome(dispatch(withNewToken(config, send)), anyRecord);
      if (!isStillWanted(config, getState(), 'signIn')) return;
      // The request extends the parameters of a store refresh, which is why the same object can be
      // passed on. The reload is not awaited, so this thunk resolves before the account is there.
      if (answer.ok && answer.data.success) dispatch(getAccountAction(request, config));
    },
);

interface Feedback {
  storeId: string | null;
  storeName: string;
  note: string;
}

export const sendUserFeedbackAction = whileLoading(
  (request: Feedback, config) =>
    async (dispatch): Promise<boolean> => {
      const send = () => AccountAPI.sendUserFeedback<{ success?: boolean }>(request, config);
      const answer = await outcome(dispatch(withNewToken(config, send)), anyRecord);
      // The comparison with true turns a missing success field into false.
      return answer.ok && answer.data.success === true;
    },
);
