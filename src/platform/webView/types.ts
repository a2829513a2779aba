import type { Ref } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';

/** What a page hands to `window.ReactNativeWebView.postMessage`. */
export interface WebViewMessage {
  data: string;
  /** Of the page that sent it; '' where it has none, as an inline page. */
  origin: string;
}

export interface WebViewHandle {
  /** Runs a script in the page. A browser reaches only inline pages and those of the app's own origin. */
  inject(script: string): void;
}

export interface WebViewProps {
  ref?: Ref<WebViewHandle>;
  /** Anything but a web address gives an empty page. */
  source: { uri: string } | { html: string };
  /** After every load that brought the page. */
  onLoad?: () => void;
  /** The page did not come, or came with an error status. */
  onFailure?: () => void;
  /** A phone had ended the page, which begins anew now that the user is there: what was done in it is gone. */
  onRestart?: () => void;
  onMessage?: (message: WebViewMessage) => void;
  /** Asked before the page leads elsewhere, or to a new window; with false it stays as it is. */
  allowsNavigation?: (address: string) => boolean;
  /** A video page: it may play in place and without a tap, and nothing of it is kept. */
  isPlayer?: boolean;
  style?: StyleProp<ViewStyle>;
  testID?: string;
  /** On a phone. */
  accessible?: boolean;
  accessibilityLabel?: string;
}
