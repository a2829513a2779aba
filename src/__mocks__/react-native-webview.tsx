import { type Ref, useImperativeHandle, useState } from 'react';
import { View, type ViewProps } from 'react-native';

interface Props extends ViewProps {
  ref?: Ref<{ injectJavaScript(script: string): void }>;
}

/** Loads nothing. A test fires "load", "error" and "message" on it, and finds what was injected in its `scripts`. */
export function WebView({ ref, ...props }: Props) {
  const [scripts] = useState<string[]>([]);
  useImperativeHandle(ref, () => ({ injectJavaScript: script => scripts.push(script) }), [scripts]);
  return <View {...props} {...{ scripts }} />;
}
