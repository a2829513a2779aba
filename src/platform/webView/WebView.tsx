import { useEffect, useEffectEvent, useImperativeHandle, useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { WebView as NativeWebView } from 'react-native-webview';

import { links } from '@/platform/links';
import { mayOpenFromMarkup } from '@/platform/links/schemes';
import { onceInApp } from '@/platform/onceInApp';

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

/** A page that ends sooner than this after its restart would end for ever. */
const shortestStay = 60_000;

/** A phone that is short of memory ends pages, above all while the user is in another app, and leaves them blank. */
function useRestart({ onRestart, onFailure }: Pick<WebViewProps, 'onRestart' | 'onFailure'>) {
  const [drawing, setDrawing] = useState(0);
  const [ended, setEnded] = useState<number>();
  const lastRestart = useRef(Number.NEGATIVE_INFINITY);
  const isBlank = ended === drawing;

  const restart = useEffectEvent(() => {
    if (Date.now() - lastRestart.current < shortestStay) return onFailure?.();
    lastRestart.current = Date.now();
    setDrawing(drawing + 1);
    onRestart?.();
  });
  useEffect(() => (isBlank ? onceInApp(restart) : undefined), [isBlank]);

  return { drawing, end: () => setEnded(drawing) };
}

export function WebView(props: WebViewProps) {
  const { ref, source, onLoad, onFailure, onRestart, onMessage, allowsNavigation, isPlayer, ...others } = props;
  const address = 'uri' in source ? source.uri : undefined;
  const view = useRef<NativeWebView>(null);
  // An error page finishes loading like any other.
  const hasFailed = useRef(false);
  const { drawing, end } = useRestart({ onRestart, onFailure });

  // iOS wants a script to end in a value that it can hand back.
  useImperativeHandle(ref, () => ({ inject: script => view.current?.injectJavaScript(`${script};true;`) }), []);

  function fail() {
    hasFailed.current = true;
    onFailure?.();
  }

  function openOutside(target: string) {
    if (allowsNavigation?.(target) !== false && mayOpenFromMarkup(target)) links.open(target);
  }

  return (
    <NativeWebView
      // Only a view of its own gets a new process on an Android. A reload would send a form again, or lose inline HTML.
      key={drawing}
      {...others}
      {...(isPlayer && playerSettings)}
      ref={view}
      source={address === undefined || originOf(address) ? source : { html: '' }}
      // iOS asks for the first load too.
      onShouldStartLoadWithRequest={allowsNavigation && (({ url }) => url === address || allowsNavigation(url))}
      // Without it an iPhone shows the new window's page in place of this one, and an Android shows nothing.
      onOpenWindow={({ nativeEvent: { targetUrl } }) => openOutside(targetUrl)}
      bounces={false}
      setBuiltInZoomControls={false}
      showsHorizontalScrollIndicator={false}
      showsVerticalScrollIndicator={false}
      onLoad={() => {
        if (!hasFailed.current) onLoad?.();
        hasFailed.current = false;
      }}
      onError={() => onFailure?.()}
      // Covers the system's own page about the error. What to say of it is the screen's choice.
      renderError={() => <View style={styles.cover} />}
      onHttpError={fail}
      onContentProcessDidTerminate={end}
      onRenderProcessGone={end}
      onMessage={({ nativeEvent: { data, url } }) => onMessage?.({ data, origin: originOf(url) })}
    />
  );
}

const styles = StyleSheet.create({ cover: { ...StyleSheet.absoluteFill, backgroundColor: '#FFFFFF' } });
