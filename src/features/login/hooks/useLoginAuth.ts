/*
 * Gives the pure `react` a state to live in and connects it with the world outside. An event goes
 * through `send`, which stores the next state and starts the tasks that follow; the outcome of a
 * task, if it has one, comes back through `send` as another event. Once a sign-in is complete, an
 * effect reads the store and sends where to go next.
 */
import { useCallback, useEffect, useEffectEvent, useRef, useState } from 'react';

import { useEnv } from '@/config/build';
import { ToastType } from '@/config/codes/toastTypes';
import { migrationStatus } from '@/config/constants/account';
import { addFeatureForCountry } from '@/config/flags/featureFlags';
import { keysForFeatureAddition } from '@/config/flags/featureTables';
import { marketOf } from '@/config/markets';
import { type LoginEvent, type LoginTask, loginStart, react } from '@/features/login/loginFlow';
import { perform } from '@/features/login/loginTasks';
import { nextScreen } from '@/features/login/nextScreen';
import { useAuth } from '@/features/session/hooks/useAuth';
import { session } from '@/features/session/session';
import { useFeatureFlagHook } from '@/hooks/flags/useFeatureFlagHook';
import { useTranslate } from '@/hooks/formats/useTranslate';
import { useGoBackHandler, useNavigate } from '@/hooks/navigation/useNavigate';
import { useToast } from '@/hooks/toasts/useToast';
import { useAppStore } from '@/state/hooks';

/** Runs the log-in flow for as long as its screen is open. */
export function useLoginAuth() {
  const { dispatch, getState } = useAppStore();
  const { API_SITE_ID } = useEnv();
  const { Login_PilotMigration: isMigrationSite } = useFeatureFlagHook();
  const { show401ErrorModal, setShow401ErrorModal } = useAuth();
  const { Translate: texts } = useTranslate();
  const { showToast } = useToast();
  const { GoBack } = useNavigate();

  const [state, setState] = useState(loginStart);
  // Events come between two drawings too.
  const latest = useRef(loginStart);

  const rules = {
    isMigrationSite,
    hasTermsStep: addFeatureForCountry(keysForFeatureAddition.login_Terms_Conditions, API_SITE_ID),
    migratesWithoutTerms: marketOf(API_SITE_ID) === 'Romania',
  };

  // The ref is written before any task starts. A second event before the next drawing, or one that
  // a task sends, therefore builds on this state and not on the one last drawn.
  function send(event: LoginEvent): void {
    const [next, ...tasks] = react(latest.current, event, rules);
    latest.current = next;
    setState(next);
    // Started in order but not awaited: a later task does not wait for the outcome of an earlier
    // one.
    for (const task of tasks) run(task);
  }

  async function run(task: LoginTask) {
    // Needs the toast and the texts from this component's hooks, and has no outcome to send.
    if (task.do === 'tellOfBrowserFailure') {
      showToast({
        type: ToastType.ERROR,
        customProps: {
          title: texts.MexicoLoginView_google_login_failed_title,
          message: texts.MexicoLoginView_google_login_failed_message,
        },
      });
      return;
    }
    const outcome = await dispatch(perform(task));
    if (outcome) send(outcome);
  }

  // Runs after the drawing in which the flag turned true, with the store as it is then. The event
  // sets the flag back to false, so the next sign-in turns it true again and the effect runs once
  // more.
  const leave = useEffectEvent(() => send({ type: 'storesKnown', next: nextScreen(getState()) }));
  useEffect(() => {
    if (state.loginRedirectPending) leave();
  }, [state.loginRedirectPending]);

  // Whoever left now would be signed in without a word, for a store that nobody chose.
  useGoBackHandler(useCallback(() => session.isIn('signInByHand') || latest.current.loginRedirectPending, []));

  return {
    ...state,
    ...rules,
    send,
    /** False while the user still has to move to the new log-in, for which the phone number is enough. */
    asksForPassword: !isMigrationSite || state.userMigrationStatus === migrationStatus.Completed,
    /** The session that the user had is over. */
    hasExpired: show401ErrorModal,
    // The expired session is noted outside the flow's state, so it has to be reset separately, or
    // `hasExpired` would stay true.
    closePopup() {
      send({ type: 'popupClosed' });
      if (show401ErrorModal) setShow401ErrorModal(false);
    },
    goBack: GoBack,
  };
}

export type LoginFlow = ReturnType<typeof useLoginAuth>;
