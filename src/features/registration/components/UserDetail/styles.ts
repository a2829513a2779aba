/*
 * Holds the styles of the user detail step and of the parts drawn inside it, with most sizes
 * passed through `share`.
 */
import { StyleSheet } from 'react-native';

import { color, commonFormStyles, DomineRegular, SourceSansProSemiBold, share, theme } from '@/theme';

/**
 * Kept outside the sheet because it is used twice, as `text` and as the base of `viewAll`; a
 * change here alters both.
 */
const text = { fontSize: share(4), lineHeight: share(5.5) };

/**
 * `legal` has a negative margin of share(6) that cancels the side padding of `step`, so its
 * background reaches the edges, and its own padding of share(6) brings the content back in line.
 * These three values have to change together. `whiteLegal` is applied after `legal`, so its larger
 * top padding wins.
 */
export const styles = StyleSheet.create({
  step: { gap: share(5), paddingHorizontal: share(6), paddingTop: share(7) },
  title: { fontFamily: DomineRegular, fontSize: share(10), lineHeight: share(14), color: theme.PRIMARY_TEXT_COLOR },
  border: { marginLeft: 0, marginTop: share(4) },
  subTitle: { fontSize: share(4.5), lineHeight: share(6.5), letterSpacing: -0.5 },
  text,
  card: {
    ...commonFormStyles.cardStyle(2),
    shadowOpacity: 0.12,
    padding: share(4),
    borderRadius: share(4),
    backgroundColor: color._WHITE,
  },
  cardTitle: { marginBottom: share(3), fontSize: share(5), lineHeight: share(6.5) },
  store: { paddingVertical: share(3) },
  storeInSheet: { paddingHorizontal: share(6) },
  storeName: { fontFamily: SourceSansProSemiBold, fontSize: share(4.5), lineHeight: share(6) },
  address: { fontSize: share(3.75), lineHeight: share(5), color: color._6C767F },
  line: { borderBottomWidth: 1, borderBottomColor: color._E0E4E8 },
  footer: { alignItems: 'center', paddingTop: share(4) },
  viewAll: { ...text, fontFamily: SourceSansProSemiBold, color: theme.PRIMARY_COLOR },
  legal: { gap: share(4), marginHorizontal: -share(6), padding: share(6), paddingTop: share(2) },
  whiteLegal: { paddingTop: share(6), backgroundColor: color._WHITE },
  indented: { marginLeft: share(6) },
  button: { marginTop: share(2) },
});
