/*
 * Layout of the product page, with side margins of `share(6)` for its sections.
 */
import { StyleSheet } from 'react-native';

import { barHeight, share, theme } from '@/theme';

/**
 * `aboveBar` must follow `content` in the style array: its bottom padding replaces the smaller one
 * in a tab.
 */
export const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: theme.SECONDARY_COLOR },
  header: { zIndex: 1 },
  content: { paddingBottom: share(6) },
  aboveBar: { paddingBottom: barHeight + share(10) },
  pictureBox: { alignItems: 'center' },
  section: { marginTop: share(2), marginHorizontal: share(6) },
  control: { justifyContent: 'center' },
  stepper: { alignItems: 'center' },
  button: { width: share(88), paddingVertical: share(3.5) },
  border: { width: share(88), marginTop: share(6) },
});
