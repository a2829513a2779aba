/*
 * Finds a video item by its id and follows the web page that shows it. Once the page has loaded, a
 * script is injected into it, and the messages that come back set the height of the view.
 */
import { useRef, useState } from 'react';

import { WebViewHeightScript } from '@/config/constants/screens';
import { useLanguage } from '@/content/useLanguage';
import type { WebViewHandle, WebViewMessage } from '@/platform/webView';
import { useAppStore } from '@/state/hooks';
import { textIn } from '@/utils/texts';

export function useVideoWebView(videoId: string) {
  const { getState } = useAppStore();
  const { currentLanguageCode } = useLanguage();
  const page = useRef<WebViewHandle>(null);
  const [load, setLoad] = useState<'pending' | 'loaded' | 'failed'>('pending');
  const [height, setHeight] = useState(0);
  // Read once at the first render, without a subscription, so later changes of the store or of
  // videoId do not alter the choice. An id in both lists is taken from contentData.
  const [selectedVideo] = useState(() => {
    const { contentData, contentDataWithToken } = getState().global;
    return [...contentData, ...contentDataWithToken].find(({ id }) => id === videoId);
  });

  return {
    page,
    isVideoLoading: load === 'pending',
    hasFailed: load === 'failed',
    title: textIn(selectedVideo?.title, currentLanguageCode),
    content: textIn(selectedVideo?.content, currentLanguageCode),
    /** Nothing until the page has reported one that can be used. */
    webViewHeight: height > 0 && Number.isFinite(height) ? height : undefined,
    handleOnWebViewMessage({ data }: WebViewMessage): void {
      // An empty message keeps the last height. Text that is no number gives NaN, which
      // webViewHeight turns into undefined.
      if (data) setHeight(Number(data));
    },
    handleOnLoad(): void {
      page.current?.inject(WebViewHeightScript);
      setLoad('loaded');
    },
    handleOnFailure: () => setLoad('failed'),
    handleOnRestart: () => setLoad('pending'),
  };
}
