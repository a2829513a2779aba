/*
 * Supplies the games screen with its cards and opens the game that is chosen. The loaded games
 * pass through `listedGames`, which judges them by the clock and the weekday at that moment. A set
 * `updateGameList` in the shared context asks for a fresh list. A lost quiz arrives as the route
 * parameter `isLose` and is told in a toast.
 */
import { type NavigationProp, type RouteProp, useNavigation, useRoute } from '@react-navigation/native';
import { useCallback, useContext, useEffect, useEffectEvent, useMemo } from 'react';

import { ToastType } from '@/config/codes/toastTypes';
import { GamesType } from '@/config/constants/activities';
import type { RouteParameters } from '@/config/routes/routeParameters';
import { views } from '@/config/routes/views';
import { getGamesListData } from '@/features/activities/games/actions';
import { type ListedGame, listedGames } from '@/features/activities/games/listedGames';
import type { ActivityGame } from '@/features/activities/types';
import { CommonContext } from '@/hooks/CommonContext';
import { useDateTime } from '@/hooks/formats/useDateTime';
import { useLoad } from '@/hooks/loading/useLoad';
import { useNavigate } from '@/hooks/navigation/useNavigate';
import { useToast } from '@/hooks/toasts/useToast';
import { useReduxApi } from '@/hooks/useReduxApi';

/**
 * One shared array, so that `games` keeps its identity between renders while there is nothing to
 * show.
 */
const noGames: ListedGame[] = [];

export function useActivityGames() {
  const { dispatchApi } = useReduxApi();
  const { RedirectToView } = useNavigate();
  const { dateTime } = useDateTime();
  const { commonData, handleUpdateData } = useContext(CommonContext);
  const { data, isLoading, loadState, reload } = useLoad(
    useCallback(async () => (await dispatchApi(getGamesListData))?.data, [dispatchApi]),
  );
  useWrongAnswerToast();

  const isStale = commonData[views.games]?.updateGameList;
  useEffect(() => {
    if (!isStale) return;
    // The flag is taken back along with the reload; left set, it would cause another one at the
    // next mount.
    handleUpdateData({ [views.games]: {} });
    reload();
  }, [isStale, handleUpdateData, reload]);

  // As `isLoading` is a dependency, the end of a reload reads the clock again even if the data is
  // the same.
  const games = useMemo(
    () => (data && !isLoading ? listedGames(data, new Date(), dateTime().format('dddd')) : noGames),
    [data, isLoading, dateTime],
  );

  return {
    games,
    loadState,
    handleRedirectToView(item: ActivityGame): void {
      if (item.GameType === GamesType.SpinTheWheel) RedirectToView(views.activityGamesWheelOfFortune, { item });
      else if (item.GameType === GamesType.FreeKick || item.GameType === GamesType.Backgammon) {
        RedirectToView(views.activityGameLaunch, { item });
      }
    },
  };
}

function useWrongAnswerToast(): void {
  const isLose = useRoute<RouteProp<RouteParameters, 'Games'>>().params?.isLose;
  const navigation = useNavigation<NavigationProp<RouteParameters, 'Games'>>();
  const { showToast } = useToast();
  const tell = useEffectEvent(() => {
    showToast({ type: ToastType.GAME_QUIZ_FAIL });
    // Taken back at once, so that the next loss changes the parameter again and the effect runs
    // for it.
    navigation.setParams({ isLose: false });
  });
  useEffect(() => {
    if (isLose) tell();
  }, [isLose]);
}
