/*
 * Shows one game before and during play, with useActivityGameLaunch keeping track of the step. The
 * hook turns the route's item into the texts, logo and address in launch, and supplies the flags,
 * score and handlers. During play the web page takes the whole screen; otherwise the game's
 * background shows, with the rules inside it when they are asked for.
 */
import { type RouteProp, useRoute } from '@react-navigation/native';
import { View } from 'react-native';

import { ScrollView, Text, WavyBorder } from '@/components/atoms';
import { GameBackgroundView } from '@/components/organisms';
import type { RouteParameters } from '@/config/routes/routeParameters';
import { useActivityGameLaunch } from '@/features/activities/hooks/games/useActivityGameLaunch';

import { GamesWebView } from './GamesWebView';
import { styles } from './styles';

export function ActivityGameLaunchView() {
  const { item } = useRoute<RouteProp<RouteParameters, 'ActivityGameLaunch'>>().params;
  const { launch, ...game } = useActivityGameLaunch(item);

  // This is tested first, so the web page wins over the rules if both flags are set. Both screens
  // share one back handler.
  if (game.gameWebViewStep) {
    return <GamesWebView url={launch.url} onBackClick={game.handleOnBackClick} onGameScore={game.handleOnGameScore} />;
  }
  return (
    <GameBackgroundView
      logo={launch.logo}
      title={launch.title}
      subTitle={launch.subTitle}
      score={game.score}
      hasSmallLogo={game.howToPlayStep}
      showLoader={game.submittingScore}
      onBackClick={game.handleOnBackClick}
      onPressPlayNow={game.handleOnPressPlayNow}
      onPressLatestWinners={game.handleOnPressLatestWinners}
      onPressHowToPlay={game.handleOnPressHowToPlay}
      testID="gbvLaunchView"
    >
      {game.howToPlayStep && (
        <View style={styles.rules}>
          <WavyBorder style={styles.border} />
          <ScrollView>
            <Text testID="gbv_txt_content" style={styles.rulesText}>
              {launch.content}
            </Text>
          </ScrollView>
        </View>
      )}
    </GameBackgroundView>
  );
}
