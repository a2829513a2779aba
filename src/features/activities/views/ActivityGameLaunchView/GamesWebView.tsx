/*
 * Shows a game's web page under a loader and a back arrow. useGameWebView receives the page's
 * events and decides from them when the loader, the page and the arrow show; it also gets the
 * callback for the score.
 */
import { StatusBar, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { Icon, Loader } from '@/components/atoms';
import { WebPage } from '@/components/molecules';
import { Fade } from '@/features/activities/components/Fade';
import { useGameWebView } from '@/features/activities/hooks/games/useGameWebView';
import { color } from '@/theme';

import { styles } from './styles';

interface GamesWebViewProps {
  url?: string;
  onBackClick: () => void;
  /**
   * Typed as unknown, so the receiver has to check the value before using it.
   */
  onGameScore: (score: unknown) => void;
}

export function GamesWebView({ url = '', onBackClick, onGameScore }: GamesWebViewProps) {
  const { loadingURL, isLoaded, isArrowShown, ...page } = useGameWebView({ onGameScore });
  // The padding keeps the page clear of the system's bars, but an absolutely positioned arrow
  // ignores it and needs top and left itself.
  const { top, bottom, left } = useSafeAreaInsets();
  const backgroundColor = isLoaded ? color._BLACK : color._WHITE;

  // While loading, the page is collapsed to no size instead of being left out, because it must be
  // mounted to load and report back.
  return (
    <View style={[styles.fill, { paddingTop: top, paddingBottom: bottom, backgroundColor }]}>
      <StatusBar barStyle="dark-content" hidden={isLoaded} />
      <View style={loadingURL ? styles.collapsed : styles.fill}>
        <WebPage
          testID="webview_activity_games"
          source={{ uri: url }}
          onLoad={page.handleOnLoadEnd}
          onFailure={page.handleOnFailure}
          onRestart={page.handleOnRestart}
          onMessage={page.handleOnMessage}
        />
      </View>
      <Loader loading={loadingURL} withModal={false} />
      <Fade isShown={isArrowShown} duration={100} style={[styles.corner, { top, left }]}>
        <Icon
          type={Icon.Types.Octicons}
          name="arrow-left"
          color={isLoaded ? color._WHITE : color._BLACK}
          style={styles.arrow}
          onPress={onBackClick}
          testID="btn_header_left"
        />
      </Fade>
    </View>
  );
}
