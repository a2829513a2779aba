import { useEffect, useImperativeHandle, useRef } from 'react';
import { View } from 'react-native';

import { originOf } from './originOf';
import type { WebViewProps } from './types';

/** What a phone's web view gives every page. */
const bridge = "window.ReactNativeWebView ??= { postMessage: data => parent.postMessage(data, '*') };";

/** The frame's window, where the browser lets the app reach into it. */
function reachable(frame: HTMLIFrameElement | null) {
  return frame?.contentDocument?.defaultView ?? undefined;
}

/** As on a phone, what a script throws stays in its page. */
function run(page: ReturnType<typeof reachable>, script: string): void {
  try {
    page?.eval(script);
  } catch {
    // Who injected it waits for the page's message, or does without.
  }
}

function statusOf(page: Window): number {
  const [load] = page.performance.getEntriesByType('navigation');
  return load && 'responseStatus' in load ? Number(load.responseStatus) : 0;
}

export function WebView({ ref, source, onLoad, onFailure, onMessage, allowsNavigation, style, testID }: WebViewProps) {
  const frame = useRef<HTMLIFrameElement>(null);
  const isInline = 'html' in source;
  // A page's listener outlives the drawing that added it.
  const guard = useRef(allowsNavigation);
  useEffect(() => {
    guard.current = allowsNavigation;
  });

  useImperativeHandle(ref, () => ({ inject: script => run(reachable(frame.current), script) }), []);

  useEffect(() => {
    function hear({ source: sender, data, origin }: MessageEvent) {
      if (sender !== frame.current?.contentWindow || typeof data !== 'string') return;
      onMessage?.({ data, origin: isInline ? '' : origin });
    }
    window.addEventListener('message', hear);
    return () => window.removeEventListener('message', hear);
  }, [onMessage, isInline]);

  // A frame reports a load whatever came. Of another origin's page nothing more can be known.
  function loaded() {
    const page = reachable(frame.current);
    const isOwn = 'html' in source || originOf(source.uri) === window.location.origin;
    if (isOwn && (!page || statusOf(page) >= 400)) return onFailure?.();
    run(page, bridge);
    page?.navigation?.addEventListener('navigate', event => {
      if (guard.current?.(event.destination.url) === false) event.preventDefault();
    });
    onLoad?.();
  }

  // Only web addresses: a frame would run a "javascript:" one in the app's own origin.
  const content =
    'html' in source
      ? { srcDoc: `<script>${bridge}</script>${source.html}` }
      : { src: originOf(source.uri) ? source.uri : undefined };

  return (
    <View style={[{ flex: 1 }, style]} testID={testID}>
      <iframe ref={frame} title={testID} {...content} onLoad={loaded} style={{ flex: 1, width: '100%', border: 0 }} />
    </View>
  );
}
