/*
 * Lays out the notice; the dot takes share(1) as its radius against a side of share(2), which
 * rounds it into a circle.
 */
import { StyleSheet } from 'react-native';

import { color, share, theme } from '@/theme';

export const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', columnGap: share(1.5) },
  redDot: { width: share(2), height: share(2), borderRadius: share(1), backgroundColor: color._DA291C },
  text: { flexShrink: 1, color: theme.SUBTITLE_COLOR },
});
