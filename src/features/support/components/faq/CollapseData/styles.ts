/*
 * Looks for the category cards and, apart from them, for the HTML answers inside.
 */
import { StyleSheet } from 'react-native';

import {
  color,
  DomineSemiBold,
  SourceSansProBold,
  SourceSansProRegular,
  SourceSansProSemiBold,
  share,
  theme,
} from '@/theme';

/**
 * Base text style for the HTML answers; `as const` keeps 'left' a literal type and not a plain
 * string.
 */
export const answerLook = {
  fontFamily: SourceSansProRegular,
  fontSize: share(4.2),
  color: color._BLACK,
  textAlign: 'left',
} as const;

/**
 * Keyed by HTML tag. The side margin of `p` equals that of `question` below, so that question and
 * answer share a left edge.
 */
export const answerTags = {
  p: { marginHorizontal: share(4), marginTop: share(2), marginBottom: 0 },
  a: { color: theme.PRIMARY_COLOR, textDecorationColor: theme.PRIMARY_COLOR },
};

/**
 * Headings, section headers and questions all start `share(4)` from the card's edge; change these
 * together to keep them in line. The title's `flex: 1` pushes the icon to the far side.
 */
export const styles = StyleSheet.create({
  list: { alignSelf: 'center', width: share(90) },
  category: {
    marginBottom: share(3),
    borderWidth: 1,
    borderRadius: share(4),
    borderColor: color._E0E4E8,
    backgroundColor: color._WHITE,
  },
  heading: { flexDirection: 'row', alignItems: 'center', gap: share(3), padding: share(4) },
  picture: { width: share(8), height: share(8) },
  title: { flex: 1, fontFamily: DomineSemiBold, fontSize: share(4.3), color: color._171717 },
  icon: { fontSize: share(6), color: theme.PRIMARY_COLOR },

  section: { paddingRight: 0, borderTopWidth: 1, borderTopColor: color._E0E4E8 },
  sectionHeader: { alignItems: 'center', paddingLeft: share(4), paddingRight: share(3.5), paddingVertical: share(2.5) },
  sectionTitle: { fontFamily: SourceSansProSemiBold, fontSize: share(4.2), color: theme.PRIMARY_COLOR },
  sectionBody: { marginVertical: 0 },

  separator: { height: 1, marginHorizontal: share(4), marginBottom: share(3), backgroundColor: color._E0E4E8 },
  questionAndAnswer: { paddingBottom: share(4) },
  question: { marginHorizontal: share(4), fontFamily: SourceSansProBold, fontSize: share(4.2), color: color._BLACK },
});
