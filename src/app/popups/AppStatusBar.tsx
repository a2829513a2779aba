/*
 * Sets the phone's status bar to suit the current page: see-through with light content over pages
 * with a picture at the top, and the theme's style elsewhere. It draws from the route and the
 * orientation alone, so a change of either restyles the bar.
 */
import { StatusBar } from 'react-native';

import { useIsPortrait } from '@/app/useIsPortrait';
import { views } from '@/config/routes/views';
import { useCurrentRoute } from '@/hooks/navigation/useCurrentRoute';
import { StatusBarStyle } from '@/theme';

/** Their pictures reach up behind the status bar. */
const picturePages: (string | undefined)[] = [
  views.OnBoarding,
  views.racksAndCooler,
  views.racksAndCoolerDetail,
  views.activitySellMoreRacksCooler,
  views.heroSkuDetail,
  views.sellMoreAvailabilityDisplay,
  views.activityGameLaunch,
  views.activityGamesLeaderBoard,
  views.activityGamesLeaderBoardDetail,
];

export function AppStatusBar() {
  const route = useCurrentRoute();
  const isPortrait = useIsPortrait();
  // Before the navigation is there the route may be undefined, which is not in the list, so the
  // theme's style applies.
  const behind = picturePages.includes(route);
  // `translucent` holds for all pages, so on Android they lie under the bar and have to leave room
  // for it themselves. On its side the phone shows no bar.
  return (
    <StatusBar
      backgroundColor={behind ? 'transparent' : StatusBarStyle.backgroundColor}
      barStyle={behind ? 'light-content' : StatusBarStyle.barStyle}
      hidden={!isPortrait}
      translucent
      animated
    />
  );
}
