/*
 * Holds the layout and text styles of a screen whose content is a padded column. A negative top
 * margin, as on subTitleBox and border, pulls its element up towards the one before it and so
 * narrows a gap such as the one content sets between its children.
 */
import { StyleSheet } from 'react-native';

import { color, DomineBold, SourceSansProRegular, share, theme } from '@/theme';

export const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: theme.PRIMARY_BG_COLOR },
  content: { flexGrow: 1, gap: share(6), paddingTop: share(4), paddingHorizontal: share(6) },
  titleBox: { paddingVertical: 0 },
  subTitleBox: { paddingVertical: 0, marginTop: share(-4) },
  title: { fontFamily: DomineBold, fontSize: share(6), letterSpacing: 0 },
  subTitle: {
    fontFamily: SourceSansProRegular,
    fontSize: share(4),
    lineHeight: share(5.5),
    letterSpacing: 0,
    color: color._6C767F,
  },
  border: { marginTop: share(-2), marginLeft: 0 },
  cart: { fontSize: share(6), color: theme.SECONDARY_COLOR },
  helpButton: { position: 'relative', right: 0, bottom: 0, alignSelf: 'flex-end' },
  /** At the lower end of the screen where there is room. */
  help: { flexGrow: 1, justifyContent: 'flex-end' },
  helpline: { marginHorizontal: 0 },
});
