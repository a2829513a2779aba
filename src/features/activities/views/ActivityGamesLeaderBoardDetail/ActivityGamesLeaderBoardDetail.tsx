/*
 * Shows the rows of one leader board section. The section arrives whole with the route, so this
 * screen asks no hook for data; the band and the card's end are the list's header and footer.
 */
import { type RouteProp, useRoute } from '@react-navigation/native';

import type { RouteParameters } from '@/config/routes/routeParameters';
import { CardEnd, EntryRow, LeaderBoard, SectionBand } from '@/features/activities/components/LeaderBoard';

export function ActivityGamesLeaderBoardDetail() {
  // The row's `type` is taken from the section, not from the entry.
  const { item: section, logo } = useRoute<RouteProp<RouteParameters, 'activityGamesLeaderBoardDetail'>>().params;
  return (
    <LeaderBoard
      logo={logo}
      logoTestID="gbvDetailLaunchView"
      testID="activity_games_leader_board_detail_flatlist"
      data={section.list}
      renderItem={({ item, index }) => <EntryRow entry={item} index={index} type={section.type} />}
      ListHeaderComponent={<SectionBand section={section} />}
      ListFooterComponent={<CardEnd />}
    />
  );
}
