export { recordIn } from './recordIn';
export type { WebViewHandle, WebViewMessage } from './types';
export { WebView } from './WebView';
