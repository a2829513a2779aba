export { VideoWebView } from './VideoWebView';
