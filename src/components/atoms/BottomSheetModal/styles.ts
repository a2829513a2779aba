import { StyleSheet } from 'react-native';

import { theme } from '@/theme';

export const styles = StyleSheet.create({
  dimmed: { ...StyleSheet.absoluteFill, backgroundColor: theme.OVERLAY_BG_COLOR },
  fill: { flex: 1 },
  /** Taps beside the sheet reach what lies behind it. */
  content: { flex: 1, justifyContent: 'flex-end', pointerEvents: 'box-none' },
  underNavigationBar: { backgroundColor: theme.SECONDARY_COLOR },
});
