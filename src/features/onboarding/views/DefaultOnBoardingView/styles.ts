/*
 * Styles of the default onboarding screen.
 */
import { StyleSheet } from 'react-native';

import { color, share, theme } from '@/theme';

/**
 * grow lets short content fill the screen while taller content can still scroll, which a fixed
 * flex of 1 would not allow.
 */
export const styles = StyleSheet.create({
  fill: { flex: 1 },
  grow: { flexGrow: 1 },
  skip: { alignSelf: 'flex-end', paddingHorizontal: share(6), paddingVertical: share(3) },
  skipText: { fontSize: share(4.5), color: color._WHITE },
  activeDot: { backgroundColor: color._Primary_Yellow },
  footer: { paddingHorizontal: share(6), paddingBottom: share(6) },
  button: { backgroundColor: color._WHITE },
  buttonText: { color: theme.PRIMARY_COLOR },
});
