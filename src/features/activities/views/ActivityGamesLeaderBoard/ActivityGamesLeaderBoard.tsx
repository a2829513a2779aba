/*
 * Shows the sections of one activity's leader board as cards. The route's item gives the id, which
 * the hook turns into sections and a load state, and the logo, which goes both to the board and on
 * to the detail screen.
 */
import { type RouteProp, useRoute } from '@react-navigation/native';

import { EmptyList } from '@/components/molecules/EmptyList';
import type { RouteParameters } from '@/config/routes/routeParameters';
import { LeaderBoard, SectionCard } from '@/features/activities/components/LeaderBoard';
import { useActivityGamesLeaderBoard } from '@/features/activities/hooks/games/useActivityGamesLeaderBoard';

export function ActivityGamesLeaderBoard() {
  const { id, logo } = useRoute<RouteProp<RouteParameters, 'activityGamesLeaderBoard'>>().params.item;
  // `loading` goes to the board itself, while `loadState` goes to what stands in its place when
  // there are no sections.
  const { loading, loadState, leaderBoardData, redirectToLeaderBoardDetail } = useActivityGamesLeaderBoard(id);

  return (
    <LeaderBoard
      logo={logo}
      logoTestID="gbvLeaderVoardLaunchView"
      loading={loading}
      testID="fl_leader_board_data"
      data={leaderBoardData}
      keyExtractor={section => String(section.id)}
      ListEmptyComponent={<EmptyList isCompact isOnDark loadState={loadState} />}
      renderItem={({ item }) => <SectionCard section={item} onSeeAll={() => redirectToLeaderBoardDetail(item, logo)} />}
    />
  );
}
