import { useState } from 'react';

import { EmptyList } from '@/components/molecules/EmptyList';
import { WebView, type WebViewProps } from '@/platform/webView';

/** A page from outside. Where it doesn't come, the app says so in its place, and offers another try. */
export function WebPage({ onFailure, onRestart, ...page }: WebViewProps) {
  const [hasFailed, setFailed] = useState(false);

  function tryAgain() {
    setFailed(false);
    onRestart?.();
  }
  function fail() {
    setFailed(true);
    onFailure?.();
  }

  if (hasFailed) return <EmptyList loadState={{ tryAgain }} />;
  return <WebView {...page} onFailure={fail} onRestart={onRestart} />;
}
