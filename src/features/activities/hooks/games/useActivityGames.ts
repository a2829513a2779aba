import { type NavigationProp, type RouteProp, useNavigation, useRoute } from '@react-navigation/native';
import { useContext, useEffect, useEffectEvent, useState } from 'react';

import { ToastType } from '@/config/codes/toastTypes';
import { GamesType } from '@/config/constants/activities';
import type { RouteParameters } from '@/config/routes/routeParameters';
import { views } from '@/config/routes/views';
import { getGamesListData } from '@/features/activities/games/actions';
import { type ListedGame, listedGames } from '@/features/activities/games/listedGames';
import type { ActivityGame } from '@/features/activities/types';
import { CommonContext } from '@/hooks/CommonContext';
import { useDateTime } from '@/hooks/formats/useDateTime';
import { useNavigate } from '@/hooks/navigation/useNavigate';
import { useToast } from '@/hooks/toasts/useToast';
import { useReduxApi } from '@/hooks/useReduxApi';

const noGames: ListedGame[] = [];

export function useActivityGames() {
  const { dispatchApi } = useReduxApi();
  const { RedirectToView } = useNavigate();
  const { dateTime } = useDateTime();
  const { commonData, handleUpdateData } = useContext(CommonContext);
  /** Nothing while they load. */
  const [games, setGames] = useState<ListedGame[]>();
  const [reloads, setReloads] = useState(0);
  useWrongAnswerToast();

  const isStale = commonData[views.games]?.updateGameList;
  useEffect(() => {
    if (!isStale) return;
    handleUpdateData({ [views.games]: {} });
    setReloads(count => count + 1);
  }, [isStale, handleUpdateData]);

  // biome-ignore lint/correctness/useExhaustiveDependencies: a change of `reloads` is the signal.
  useEffect(() => {
    let isLatest = true;
    setGames(undefined);
    dispatchApi(getGamesListData).then(list => {
      if (isLatest) setGames(listedGames(list, new Date(), dateTime().format('dddd')));
    });
    return () => {
      isLatest = false;
    };
  }, [dispatchApi, dateTime, reloads]);

  return {
    games: games ?? noGames,
    loading: !games,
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
    navigation.setParams({ isLose: false });
  });
  useEffect(() => {
    if (isLose) tell();
  }, [isLose]);
}
