/*
 * Merges the base style, the shadow and the caller's style, then adds the top inset to whichever
 * vertical padding came out of the merge.
 */
import { useMemo } from 'react';
import { StyleSheet, type ViewStyle } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { styles } from './styles';
import type { HeaderProps } from './types';

/** The space above and below, with room for the status bar. A header without any keeps none clear. */
function withInset({ paddingTop, paddingVertical }: ViewStyle, inset: number): ViewStyle {
  // A non-zero `paddingTop` is tested first: 10 with an inset of 24 gives 34, and the bottom stays
  // as merged.
  if (typeof paddingTop === 'number' && paddingTop !== 0) return { paddingTop: paddingTop + inset };
  if (typeof paddingVertical === 'number' && paddingVertical !== 0) {
    return { paddingTop: paddingVertical + inset, paddingBottom: paddingVertical };
  }
  return {};
}

export function useHeaderStyle({ containerStyle, hideHeaderShadow = false }: HeaderProps) {
  const { top } = useSafeAreaInsets();
  return useMemo(() => {
    const style = StyleSheet.flatten([styles.header, !hideHeaderShadow && styles.shadow, containerStyle]);
    return { ...style, ...withInset(style, top) };
  }, [containerStyle, hideHeaderShadow, top]);
}
