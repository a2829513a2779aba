import { useState } from 'react';

import { useLandscape } from '@/hooks/device/useLandscape';
import { recordIn, type WebViewMessage } from '@/platform/webView';

export function useGameWebView({ onGameScore }: { onGameScore: (score: unknown) => void }) {
  const [loadingURL, setLoadingURL] = useState(true);
  const [isArrowShown, setIsArrowShown] = useState(true);
  useLandscape(!loadingURL);

  return {
    loadingURL,
    isArrowShown,
    handleOnLoadEnd: () => setLoadingURL(false),
    handleOnMessage({ data }: WebViewMessage): void {
      const { eventName, score } = recordIn(data);
      if (eventName === 'start_session' || eventName === 'start_level') setIsArrowShown(false);
      else if (eventName === 'end_session' || eventName === 'end_level') setIsArrowShown(true);
      else if (eventName === 'save_score') onGameScore(score);
    },
  };
}
