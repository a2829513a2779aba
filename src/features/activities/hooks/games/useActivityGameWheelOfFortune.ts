/*
 * Takes the wheel from the press to the claimed win. `spin` asks the server for the slice and only
 * then turns the wheel to it, so the turn shows a result that is already settled. When the wheel
 * stops, `onGetWinner` sends the win through the claim hook or, where the game has a quiz, invites
 * the user to it. `phase` becomes the flags that the screen reads, while refs hold what is needed
 * before the next render or after unmounting.
 */
import { useEffect, useMemo, useRef, useState } from 'react';

import { ToastType } from '@/config/codes/toastTypes';
import { LanguageCodes } from '@/config/constants/screens';
import { views } from '@/config/routes/views';
import { useLanguage } from '@/content/useLanguage';
import type { WheelHandle, WheelSegment } from '@/features/activities/components/WheelOfFortune';
import { getGameWOFSpinResultAction } from '@/features/activities/games/actions';
import { sliceIndex } from '@/features/activities/games/wheel';
import type { ActivityGame } from '@/features/activities/types';
import { useFeatureFlagHook } from '@/hooks/flags/useFeatureFlagHook';
import { useTranslate } from '@/hooks/formats/useTranslate';
import { useCloseOnBack } from '@/hooks/navigation/useCloseOnBack';
import { useNavigate } from '@/hooks/navigation/useNavigate';
import { useToast } from '@/hooks/toasts/useToast';
import { useReduxApi } from '@/hooks/useReduxApi';
import { forgetWaysOn, isClosingLeft, stayOpen } from '@/platform/window';
import { showOverlayAction } from '@/state/popups/overlay';
import { getPointTextForPoland } from '@/translations/pointsTexts';
import { getMessageFromTemplate, textIn } from '@/utils/texts';

import { useActivityGamesQuiz } from './useActivityGamesQuiz';
import { useGameListReload } from './useGameListReload';

export function useActivityGameWheelOfFortune(item: ActivityGame) {
  const { dispatch, dispatchApi } = useReduxApi();
  const { GoBack, RedirectToView } = useNavigate();
  const { Translate, GamesViewTranslation: texts } = useTranslate();
  const { currentLanguageCode: language } = useLanguage();
  const { showToast } = useToast();
  const reloadGames = useGameListReload();
  const claim = useActivityGamesQuiz();
  // A quiz needs the flag and at least one question in the current language. A game with questions
  // only in another language pays out directly.
  const hasQuiz = useFeatureFlagHook().Activities_EnableQuiz && !!item.GameSettings?.Quiz?.[language]?.length;

  const wheel = useRef<WheelHandle>(null);
  const [phase, setPhase] = useState<'idle' | 'asking' | 'turning' | 'inviting'>('idle');
  const [pointsWon, setPointsWon] = useState(0);
  /** Shuts out a second press that is quicker than the button's change. */
  const isAsking = useRef(false);
  /** Sends the win that the wheel is turning towards, should the user not wait for it. */
  const onLeave = useRef<() => void>(undefined);
  // The ref is read in the cleanup and not before, so leaving sends whatever win is pending at
  // that moment.
  useEffect(() => () => onLeave.current?.(), []);

  // The order of the settings has to be kept, because the server names the slice won by its place.
  const segments = useMemo(
    () =>
      (item.GameSettings?.SliceSettings ?? []).map(
        (slice): WheelSegment => ({
          point: Number(slice.Point) || 0,
          color: slice.SliceColor,
          text: textIn(slice.SliceText, language),
        }),
      ),
    [item, language],
  );
  // A win without a quiz is claimed as a passed one, hence `true`.
  const sendPass = (points: number) => claim.handleSubmitQuiz(true, item.Id, points);

  async function spin(): Promise<void> {
    // `isTaken` refuses another spin while a win is being claimed and after it was accepted.
    if (isAsking.current || claim.isTaken()) return;
    isAsking.current = true;
    setPhase('asking');
    const answer = await dispatchApi(getGameWOFSpinResultAction, item.Id);
    isAsking.current = false;
    // Of eight slices, a `sliceWon` of 3 gives index 2, while 0 or 9 gives undefined and is
    // treated like a failed call.
    const index = answer?.success === true ? sliceIndex(answer.data?.sliceWon, segments.length) : undefined;
    // What may be claimed without the user doing more: nothing where a quiz has to be passed
    // first.
    const pointsAhead = index === undefined || hasQuiz ? 0 : (segments[index]?.point ?? 0);

    // The wheel was unmounted during the wait. The cleanup that calls `onLeave` has already run by
    // then, so the win has to be sent from here.
    if (!wheel.current) {
      if (pointsAhead) sendPass(pointsAhead);
    } else if (index === undefined) {
      setPhase('idle');
      dispatch(showOverlayAction());
    } else {
      // Set before the turn begins, so that leaving at any point of it still claims the points.
      onLeave.current = pointsAhead ? () => sendPass(pointsAhead) : undefined;
      setPhase('turning');
      wheel.current.spinTo(index);
    }
  }

  function onGetWinner(points: number): void {
    // From here on this method deals with the win, so leaving must no longer send it.
    onLeave.current = undefined;
    setPointsWon(points);
    // A slice worth 0 points leads to no quiz, even in a game that has one.
    setPhase(points && hasQuiz ? 'inviting' : 'idle');
    if (!points) showToast({ type: ToastType.GAME_ZERO_FAIL });
    else if (!hasQuiz) sendPass(points);
  }

  function onBackClick(): void {
    reloadGames();
    GoBack();
  }
  useCloseOnBack(claim.loading ? stayOpen : onBackClick);

  function getMsgText(template: string, points: number): string {
    const message = getMessageFromTemplate(template, { points });
    return language === LanguageCodes.pl_PL ? getPointTextForPoland(points, Translate, message) : message;
  }

  return {
    wheel,
    segments,
    hasQuiz,
    loading: phase === 'asking' || claim.loading,
    started: phase === 'turning',
    isQuiz: phase === 'inviting',
    isWin: claim.isWin,
    pointsMessage: getMsgText(texts.activity_games_quiz_correctly_and_earn, pointsWon),
    balanceMessage:
      claim.totalPoints === undefined
        ? undefined
        : getMsgText(texts.activities_games_quiz_reached_point_message, claim.totalPoints || pointsWon),
    // After a claim that got no answer, the press sends the same win again instead of asking for
    // another spin.
    onPressSpinToWin: () => (claim.isPassUnsent ? sendPass(pointsWon) : spin()),
    onGetWinner,
    onBackClick,
    onCloseModal(): void {
      claim.redirectToGames();
      setPhase('idle');
      // The wheel is still there, behind another screen.
      if (isClosingLeft()) claim.startOver();
    },
    onConfirmQuizModal(): void {
      // A message that was read before the invitation would lead away from the quiz.
      forgetWaysOn();
      // The quiz screen claims the win itself and needs `pointsWon` to recognise it in the
      // balance.
      RedirectToView(views.activityGamesQuizPointRedemption, { item, pointsWon });
      setPhase('idle');
    },
  };
}
