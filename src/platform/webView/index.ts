export { recordIn } from './recordIn';
export type { WebViewHandle, WebViewMessage, WebViewProps } from './types';
export { WebView } from './WebView';
