/*
 * Lays out a sell-more section with its heading, and a tip that sets a panel of fixed width beside
 * a flexible column of texts.
 */
import { StyleSheet } from 'react-native';

import { color, DomineRegular, SourceSansProBold, share, theme } from '@/theme';

/**
 * In React Native marginLeft wins over marginHorizontal, so a border style combined with section
 * drops the left margin and keeps the right one. tipPicture is positioned absolutely and adds no
 * height of its own.
 */
export const styles = StyleSheet.create({
  section: { marginHorizontal: share(6), marginTop: share(4) },
  borderAbove: { marginLeft: 0, marginTop: 0, marginBottom: share(5) },
  borderBelow: { marginLeft: 0, marginTop: share(4) },
  heading: {
    marginBottom: share(2.5),
    fontFamily: DomineRegular,
    fontSize: share(6),
    letterSpacing: -1,
    color: theme.PRIMARY_COLOR,
  },
  tip: {
    flexDirection: 'row',
    overflow: 'hidden',
    marginVertical: share(3),
    borderRadius: share(4),
    backgroundColor: color._F2F8FD,
  },
  tipPanel: { width: share(34), minHeight: share(52.5) },
  // Takes the height that the texts give the row.
  tipPicture: StyleSheet.absoluteFill,
  tipTexts: { flex: 1, gap: share(2.5), padding: share(4) },
  tipTitle: { fontFamily: SourceSansProBold, fontSize: share(4.5), color: color._Neutral_Black },
  tipDescription: { flexGrow: 1, color: color._4d5256 },
  tipButton: { paddingHorizontal: share(3), borderRadius: share(10), backgroundColor: theme.PRIMARY_COLOR },
  tipButtonText: { color: color._WHITE },
});
