/*
 * Shows a web page with a video between a title and a text, all in one scrolled column. The hook
 * receives the page's load, failure, restart and message events through its handlers, and gives
 * back the height, the loading flag and the failure flag that shape the layout.
 */
import { type RouteProp, useRoute } from '@react-navigation/native';
import { View } from 'react-native';

import { Loader, SafeView, ScrollView, Text, WavyBorder } from '@/components/atoms';
import { WebPage } from '@/components/molecules';
import { Header } from '@/components/organisms';
import type { RouteParameters } from '@/config/routes/routeParameters';
import { useVideoWebView } from '@/features/activities/hooks/videos/useVideoWebView';
import { share } from '@/theme';

import { styles } from './styles';

export function VideoWebView() {
  // Without an address the page gets an empty string, so `uri` stays a string.
  const { videoId, videoURL = '' } = useRoute<RouteProp<RouteParameters, 'VideoWebView'>>().params;
  const video = useVideoWebView(videoId);

  // The page's box is `share(50)` high until the hook knows a height; with a height of 320 it is
  // 320. After a failure the style is false, which React Native ignores, so the box takes the
  // height of its content.
  return (
    <SafeView style={styles.screen}>
      <Header isLeftContainer />
      <View style={styles.screen}>
        {/* Hidden at its full size: a page that is given no room measures none. */}
        <ScrollView bounces={false} contentContainerStyle={styles.page} style={video.isVideoLoading && styles.hidden}>
          <View>
            <Text testID="webview_video_title" style={styles.title}>
              {video.title}
            </Text>
            <WavyBorder style={styles.border} />
          </View>
          <View style={!video.hasFailed && { height: video.webViewHeight ?? share(50) }}>
            <WebPage
              ref={video.page}
              testID="webview_video"
              source={{ uri: videoURL }}
              onLoad={video.handleOnLoad}
              onFailure={video.handleOnFailure}
              onRestart={video.handleOnRestart}
              onMessage={video.handleOnWebViewMessage}
            />
          </View>
          {!!video.content && (
            <Text testID="video_content" style={styles.content}>
              {video.content}
            </Text>
          )}
        </ScrollView>
        <Loader loading={video.isVideoLoading} withModal={false} />
      </View>
    </SafeView>
  );
}
