/*
 * Styles the card and the band behind it. The icon column and the texts divide the row at 15% and
 * 85%, so a change to one width needs the other to follow.
 */
import { StyleSheet } from 'react-native';

import { color, SourceSansProBold, share, theme } from '@/theme';

/**
 * The shadow properties draw the card's shadow on iOS and elevation draws it on Android, so a
 * change of depth touches both.
 */
export const styles = StyleSheet.create({
  unread: { marginVertical: share(1), backgroundColor: color._B2D5F3 },
  read: { backgroundColor: color._Dull_Grey },
  target: { paddingHorizontal: share(4), paddingVertical: share(2) },
  card: {
    flexDirection: 'row',
    alignItems: 'center',
    padding: share(3),
    borderRadius: share(2),
    backgroundColor: theme.PRIMARY_BG_COLOR,
    shadowColor: color._2D2F31,
    shadowOffset: { width: 0, height: 1 },
    shadowOpacity: 0.15,
    shadowRadius: 3,
    elevation: 2,
  },
  iconColumn: { width: '15%' },
  icon: { width: share(10), height: share(10) },
  texts: { width: '85%' },
  title: { fontFamily: SourceSansProBold, fontSize: share(4.5), lineHeight: share(5.75), color: color._BLACK },
  titleAlone: { marginBottom: share(1) },
  description: { fontSize: share(3.25), color: color._6C767F },
});
