/*
 * Holds the state of one game's launch screen: the how-to-play step, the game itself and the score
 * that its page reports. A report closes the game and waits briefly for a later one before
 * `submit` sends it, and the score is kept only once it is accepted. Going back closes the game
 * first, then the instructions, and leaves the screen when neither is open.
 */
import { useRef, useState } from 'react';

import { views } from '@/config/routes/views';
import { useLanguage } from '@/content/useLanguage';
import { submitGameScore } from '@/features/activities/games/actions';
import type { ActivityGame, GameLaunchParams } from '@/features/activities/types';
import { useCloseOnBack } from '@/hooks/navigation/useCloseOnBack';
import { useNavigate } from '@/hooks/navigation/useNavigate';
import { useReduxApi } from '@/hooks/useReduxApi';
import { textIn } from '@/utils/texts';

import { useGameListReload } from './useGameListReload';

/** A page may report several scores in a row; the last one counts. */
const lastReportAfter = 500;

export function useActivityGameLaunch(item: ActivityGame) {
  const { dispatchApi } = useReduxApi();
  const { GoBack, RedirectToView } = useNavigate();
  const { currentLanguageCode } = useLanguage();
  const reloadGames = useGameListReload();
  const [howToPlayStep, setHowToPlayStep] = useState(false);
  const [gameWebViewStep, setGameWebViewStep] = useState(false);
  const [submittingScore, setSubmittingScore] = useState(false);
  /** The last one that was accepted, as the page reported it. */
  const [score, setScore] = useState<unknown>();
  // Not ended with the screen: a score that was reached is sent.
  const submission = useRef<ReturnType<typeof setTimeout>>(undefined);

  const launch: GameLaunchParams = {
    id: item.Id,
    title: textIn(item.Title, currentLanguageCode),
    subTitle: textIn(item.LogoDescription, currentLanguageCode),
    logo: item.LogoImage,
    content: textIn(item.HowToPlayRule, currentLanguageCode),
    url: item.Url,
  };
  // Compared with undefined and null rather than by truth, so that an accepted 0 is still shown,
  // as '0'.
  const hasScore = score !== undefined && score !== null;

  async function submit(reached: unknown): Promise<void> {
    setSubmittingScore(true);
    setHowToPlayStep(false);
    const answer = await dispatchApi(submitGameScore, { score: reached, id: item.Id });
    setSubmittingScore(false);
    // Without an answer the earlier score stays, so a refused one is neither shown nor a reason to
    // reload the list.
    if (answer) setScore(reached);
  }

  function leave(): void {
    if (hasScore) reloadGames();
    GoBack();
  }

  function handleOnBackClick(): void {
    if (gameWebViewStep) setGameWebViewStep(false);
    else if (howToPlayStep) setHowToPlayStep(false);
    else leave();
  }
  useCloseOnBack(handleOnBackClick);

  return {
    launch,
    score: hasScore ? String(score) : undefined,
    howToPlayStep,
    gameWebViewStep,
    submittingScore,
    handleOnBackClick,
    /** After a game that counted, the list has to say whether another play is left. */
    handleOnPressPlayNow: () => (score ? leave() : setGameWebViewStep(true)),
    handleOnPressHowToPlay: () => setHowToPlayStep(true),
    handleOnPressLatestWinners: () => RedirectToView(views.activityGamesLeaderBoard, { item: launch }),
    handleOnGameScore(reached: unknown): void {
      setGameWebViewStep(false);
      // Each report starts the wait afresh: with reports at 0 and 300 ms, the first is dropped and
      // the second is sent at about 800 ms.
      clearTimeout(submission.current);
      submission.current = setTimeout(() => submit(reached), lastReportAfter);
    },
  };
}
