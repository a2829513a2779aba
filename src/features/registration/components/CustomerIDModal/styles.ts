/*
 * Holds the sheet at the bottom of the backdrop and lets it shrink with the window.
 */
import { StyleSheet } from 'react-native';

import { color, commonFormStyles, DomineBold, share, theme } from '@/theme';

/**
 * Views in React Native don't shrink by default, so sheet, card and picture each need flexShrink
 * for the lack of height to reach the picture. The component calculates with sheet.padding, which
 * therefore has to stay a plain number.
 */
export const styles = StyleSheet.create({
  backdrop: { flex: 1, justifyContent: 'flex-end' },
  // Where the window is low, the picture gives way.
  sheet: {
    flexShrink: 1,
    gap: share(4),
    padding: share(6),
    borderTopLeftRadius: share(6),
    borderTopRightRadius: share(6),
    backgroundColor: color._WHITE,
  },
  header: { flexDirection: 'row', alignItems: 'center', gap: share(4) },
  title: { flex: 1, fontFamily: DomineBold, fontSize: share(5), lineHeight: share(7), color: theme.PRIMARY_COLOR },
  close: { fontSize: share(6), color: color._171717 },
  description: { fontSize: share(4), lineHeight: share(5.5), color: theme.SECONDARY_TXT_COLOR },
  card: { ...commonFormStyles.cardStyle(), flexShrink: 1, borderRadius: share(3), backgroundColor: color._WHITE },
  picture: {
    flexShrink: 1,
    width: '100%',
    height: share(49.5),
    overflow: 'hidden',
    borderWidth: 1,
    borderRadius: share(3),
    borderColor: color._E0E4E8,
  },
});
