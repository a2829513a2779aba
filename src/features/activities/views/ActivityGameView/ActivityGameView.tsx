/*
 * Lists the games through the shared ActivityList. useActivityGames supplies the entries, their
 * load state and the handler that opens a game; the list gets the first two, and each row gets its
 * game with the handler. The empty picture and texts are passed along for the list to use.
 */
import { AppImagesId } from '@/config/constants/images';
import { ActivityList } from '@/features/activities/components/ActivityList';
import { useActivityGames } from '@/features/activities/hooks/games/useActivityGames';
import { useTranslate } from '@/hooks';

import { ActivityGamesListItem } from './ActivityGamesListItem';

export function ActivityGameView() {
  const { games, loadState, handleRedirectToView } = useActivityGames();
  const { GamesViewTranslation: texts, ActivityTab } = useTranslate();

  return (
    <ActivityList
      testID="fl_games"
      data={games}
      hasBackToTop={false}
      title={texts.Header_Title}
      loadState={loadState}
      empty={{
        image: AppImagesId.ActivityGamesImage,
        title: ActivityTab.activityVideoTitle,
        text: ActivityTab.activityGamesContent,
      }}
      renderItem={({ item }) => <ActivityGamesListItem dataItem={item} handleRedirectToView={handleRedirectToView} />}
    />
  );
}
