import { useImperativeHandle, useRef } from 'react';
import { WebView as NativeWebView } from 'react-native-webview';

import { originOf } from './originOf';
import type { WebViewProps } from './types';

export function WebView({ ref, onLoad, onFailure, onMessage, ...others }: WebViewProps) {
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
      ref={view}
      bounces={false}
      nestedScrollEnabled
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
