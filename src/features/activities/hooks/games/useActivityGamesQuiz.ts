import { useEffect, useRef, useState } from 'react';

import { views } from '@/config/routes/views';
import { getPointsAction, submitQuizRedemption } from '@/features/activities/games/actions';
import { useOpenActivityTab } from '@/features/activities/hooks/useOpenActivityTab';
import type { GameId } from '@/features/activities/types';
import { useKnownBalance } from '@/features/points/hooks/useBalance';
import { selectBalance } from '@/features/rewards/bag/selectors';
import { useAwaitedAnswer } from '@/hooks/navigation/useAwaitedAnswer';
import { useReduxApi } from '@/hooks/useReduxApi';
import { atMost, NEWS_WAIT } from '@/state/calls/atMost';
import { currentStoreId } from '@/state/currentStoreId';
import { useAppStore } from '@/state/hooks';
import { showOverlayAction } from '@/state/popups/overlay';

import { useGameListReload } from './useGameListReload';

/** Claims what the wheel has won, with or without a quiz, and leads back to the games. */
export function useActivityGamesQuiz() {
  const { getState } = useAppStore();
  const { dispatch, dispatchApi } = useReduxApi();
  const openGames = useOpenActivityTab(views.games);
  const reloadGames = useGameListReload();
  // A win whose answer is lost shows in the balance, next to the one from before.
  useKnownBalance();
  const [loading, setLoading] = useState(false);
  useAwaitedAnswer(loading);
  const [isWin, setIsWin] = useState(false);
  const [totalPoints, setTotalPoints] = useState<number>();
  const [isPassUnsent, setIsPassUnsent] = useState(false);
  const balanceBefore = useRef<number>(undefined);
  /** A result is out, or its win was accepted. */
  const isTaken = useRef(false);
  const isOpen = useRef(true);
  useEffect(() => {
    isOpen.current = true;
    return () => {
      isOpen.current = false;
    };
  }, []);

  function redirectToGames(isLose = false): void {
    reloadGames();
    openGames({ isLose });
    setIsWin(false);
  }

  /** Also for a screen that was left meanwhile: the points are credited, and nothing is shown. */
  async function handleSubmitQuiz(quizPassed: boolean, id: GameId, pointsWon: number): Promise<void> {
    if (isTaken.current) return;
    isTaken.current = true;
    setLoading(true);
    if (getState().user.userRewardPointsCalled) balanceBefore.current ??= selectBalance(getState());
    const answer = await dispatchApi(submitQuizRedemption, { quizPassed, id });
    const balance = quizPassed
      ? await atMost(dispatchApi(getPointsAction, currentStoreId(getState())), NEWS_WAIT)
      : undefined;
    // The answer can have been lost, now or at an earlier press: then the balance has the points.
    const gained = Math.floor(Number(balance?.points)) - (balanceBefore.current ?? Number.NaN);
    const isAccepted = quizPassed && (answer?.success === true || gained === pointsWon);
    isTaken.current = isAccepted;
    if (!isOpen.current) return;

    setLoading(false);
    setIsPassUnsent(quizPassed && !answer && !isAccepted);
    if (isAccepted) {
      setTotalPoints(balance && (Math.floor(Number(balance.points)) || 0));
      setIsWin(true);
    } else if (quizPassed && !answer) dispatch(showOverlayAction());
    else redirectToGames(true);
  }

  return {
    handleSubmitQuiz,
    redirectToGames,
    loading,
    isWin,
    /** The balance after the win; nothing where it could not be loaded. */
    totalPoints,
    /** The last pass got no answer, so its win is still to be had. */
    isPassUnsent,
    isTaken: () => isTaken.current,
    /** For another win. */
    startOver(): void {
      isTaken.current = false;
      balanceBefore.current = undefined;
    },
  };
}
