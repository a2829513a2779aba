/*
 * Follows a game's web page from loading to loaded or failed, and turns its messages into the
 * arrow's visibility and reported scores. Landscape depends on the loaded state alone, so a
 * failure or a restart ends it.
 */
import { useState } from 'react';

import { useLandscape } from '@/hooks/device/useLandscape';
import { recordIn, type WebViewMessage } from '@/platform/webView';

export function useGameWebView({ onGameScore }: { onGameScore: (score: unknown) => void }) {
  const [page, setPage] = useState<'loading' | 'loaded' | 'failed'>('loading');
  const [isArrowShown, setIsArrowShown] = useState(true);
  const isLoaded = page === 'loaded';
  useLandscape(isLoaded);

  return {
    loadingURL: page === 'loading',
    isLoaded,
    isArrowShown,
    handleOnLoadEnd: () => setPage('loaded'),
    handleOnFailure(): void {
      setPage('failed');
      // A page that fails in the middle of a level may never send its end event.
      setIsArrowShown(true);
    },
    handleOnRestart(): void {
      setPage('loading');
      setIsArrowShown(true);
    },
    handleOnMessage({ data }: WebViewMessage): void {
      const { eventName, score } = recordIn(data);
      if (eventName === 'start_session' || eventName === 'start_level') setIsArrowShown(false);
      else if (eventName === 'end_session' || eventName === 'end_level') setIsArrowShown(true);
      else if (eventName === 'save_score') onGameScore(score);
    },
  };
}
