import { useImperativeHandle, useRef } from 'react';
import { WebView as NativeWebView } from 'react-native-webview';

import { originOf } from './originOf';
import type { WebViewProps } from './types';

const playerSettings = {
  allowsInlineMediaPlayback: true,
  allowsFullscreenVideo: true,
  mediaPlaybackRequiresUserAction: false,
  automaticallyAdjustContentInsets: false,
  cacheMode: 'LOAD_NO_CACHE',
  incognito: true,
} as const;

export function WebView(props: WebViewProps) {
  const { ref, source, onLoad, onFailure, onMessage, allowsNavigation, isPlayer, ...others } = props;
  const address = 'uri' in source ? source.uri : undefined;
  const view = useRef<NativeWebView>(null);
  // An error page finishes loading like any other.
  const hasFailed = useRef(false);

  // iOS wants a script to end in a value that it can hand back.
  useImperativeHandle(ref, () => ({ inject: script => view.current?.injectJavaScript(`${script};true;`) }), []);

  function fail() {
    hasFailed.current = true;
    onFailure?.();
  }

  return (
    <NativeWebView
      {...others}
      {...(isPlayer && playerSettings)}
      ref={view}
      source={address === undefined || originOf(address) ? source : { html: '' }}
      // iOS asks for the first load too.
      onShouldStartLoadWithRequest={allowsNavigation && (({ url }) => url === address || allowsNavigation(url))}
      bounces={false}
      setBuiltInZoomControls={false}
      showsHorizontalScrollIndicator={false}
      showsVerticalScrollIndicator={false}
      onLoad={() => {
        if (!hasFailed.current) onLoad?.();
        hasFailed.current = false;
      }}
      onError={() => onFailure?.()}
      onHttpError={fail}
      onMessage={({ nativeEvent: { data, url } }) => onMessage?.({ data, origin: originOf(url) })}
    />
  );
}
