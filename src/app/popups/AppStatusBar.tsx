import { StatusBar, useWindowDimensions } from 'react-native';

import { views } from '@/config/views';
import { useCurrentRoute } from '@/hooks/useCurrentRoute';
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

/** These alone turn with the phone and then fill its whole screen. */
const videoPages: (string | undefined)[] = [views.videoInfo, views.welcomeVideoPlayer];

export function AppStatusBar() {
  const route = useCurrentRoute();
  const { width, height } = useWindowDimensions();
  const behind = picturePages.includes(route);
  return (
    <StatusBar
      backgroundColor={behind ? 'transparent' : StatusBarStyle.backgroundColor}
      barStyle={behind ? 'light-content' : StatusBarStyle.barStyle}
      hidden={width > height && videoPages.includes(route)}
      translucent
      animated
    />
  );
}
