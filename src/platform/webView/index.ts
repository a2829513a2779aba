export { originOf } from './originOf';
export type { WebViewHandle, WebViewMessage, WebViewProps } from './types';
export { WebView } from './WebView';
