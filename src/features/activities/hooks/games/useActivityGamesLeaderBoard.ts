/*
 * Loads one game's leader board and lays it out as a fixed series of titled sections. Each row of
 * `sections` ties a list in the answer to its title and type, and the rows' order is the order of
 * the result. The sections are built anew on each render, so they follow the current texts.
 */
import { useCallback } from 'react';

import { GameLeaderBoardType } from '@/config/constants/activities';
import { views } from '@/config/routes/views';
import { getLeaderBoardData } from '@/features/activities/games/actions';
import type { GameId, LeaderBoardSection } from '@/features/activities/types';
import { useTranslate } from '@/hooks/formats/useTranslate';
import { useLoad } from '@/hooks/loading/useLoad';
import { useNavigate } from '@/hooks/navigation/useNavigate';
import { useReduxApi } from '@/hooks/useReduxApi';

const { Prizes, Ranking } = GameLeaderBoardType;

/**
 * `as const` keeps the keys as literal types, so that `boards[list]` and `texts[title]` are
 * checked by the compiler.
 */
const sections = [
  ['WeeklyPrizes', 'activities_games_weeklyLeague', Prizes],
  ['MonthlyPrizes', 'activities_games_monthlyLeague', Prizes],
  ['WeeklyRanking', 'activities_games_thisWeekLeaderBoard', Ranking],
  ['MonthlyRanking', 'activities_games_thisMonthLeaderBoard', Ranking],
  ['WinnerOfPreviousWeek', 'activities_games_lastWeekLeaderBoard', Ranking],
  ['WinnerOfPreviousMonth', 'activities_games_lastMonthLeaderBoard', Ranking],
] as const;

export function useActivityGamesLeaderBoard(id: GameId) {
  const { dispatchApi } = useReduxApi();
  const { RedirectToView } = useNavigate();
  const { GamesViewTranslation: texts } = useTranslate();
  const {
    data: boards,
    isLoading,
    loadState,
  } = useLoad(useCallback(() => dispatchApi(getLeaderBoardData, id), [dispatchApi, id]));

  // A missing list still gets its section, with no entries. Ids are places counted from 1, so
  // `WeeklyRanking` has 3, and inserting a row shifts those after it.
  const leaderBoardData: LeaderBoardSection[] = boards
    ? sections.map(([list, title, type], place) => ({
        id: place + 1,
        list: boards[list] ?? [],
        title: texts[title],
        type,
      }))
    : [];

  return {
    loading: isLoading,
    loadState,
    leaderBoardData,
    redirectToLeaderBoardDetail: (item: LeaderBoardSection, logo?: string) =>
      RedirectToView(views.activityGamesLeaderBoardDetail, { item, logo }),
  };
}
