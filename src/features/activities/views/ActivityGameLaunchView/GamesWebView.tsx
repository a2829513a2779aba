import { StatusBar, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { Icon, Loader } from '@/components/atoms';
import { Fade } from '@/features/activities/components/Fade';
import { useGameWebView } from '@/features/activities/hooks/games/useGameWebView';
import { WebView } from '@/platform/webView';
import { color } from '@/theme';

import { styles } from './styles';

interface GamesWebViewProps {
  url?: string;
  onBackClick: () => void;
  onGameScore: (score: unknown) => void;
}

export function GamesWebView({ url = '', onBackClick, onGameScore }: GamesWebViewProps) {
  const { loadingURL, isArrowShown, handleOnLoadEnd, handleOnMessage } = useGameWebView({ onGameScore });
  const { top, bottom, left } = useSafeAreaInsets();
  const backgroundColor = loadingURL ? color._WHITE : color._BLACK;

  return (
    <View style={[styles.fill, { paddingTop: top, paddingBottom: bottom, backgroundColor }]}>
      <StatusBar barStyle="dark-content" hidden={!loadingURL} />
      <View style={loadingURL ? styles.collapsed : styles.fill}>
        <WebView
          testID="webview_activity_games"
          source={{ uri: url }}
          onLoad={handleOnLoadEnd}
          onFailure={handleOnLoadEnd}
          onMessage={handleOnMessage}
        />
      </View>
      <Loader loading={loadingURL} withModal={false} />
      <Fade isShown={isArrowShown} duration={100} style={[styles.corner, { top, left }]}>
        <Icon
          type={Icon.Types.Octicons}
          name="arrow-left"
          color={loadingURL ? color._BLACK : color._WHITE}
          style={styles.arrow}
          onPress={onBackClick}
          testID="btn_header_left"
        />
      </Fade>
    </View>
  );
}
