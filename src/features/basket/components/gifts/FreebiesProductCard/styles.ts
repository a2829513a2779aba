/*
 * Styles the gift card, with a base style for each part and small overrides for its two looks.
 */
import { StyleSheet } from 'react-native';

import { color, SourceSansProBold, SourceSansProSemiBold, share, theme } from '@/theme';

/**
 * `greenPill`, `filled`, `white` and `blue` only replace colours, so they must come after `pill`,
 * `button` or `bold` in a style array, where the last value wins. `card` has no border colour of
 * its own and relies on `standing` for it.
 */
export const styles = StyleSheet.create({
  card: { marginBottom: share(3), padding: share(4), borderWidth: 1, borderRadius: share(3) },
  title: { marginBottom: share(1), fontFamily: SourceSansProSemiBold, fontSize: share(4.5), color: color._171717 },
  gift: { flexDirection: 'row', columnGap: share(2) },
  giftName: { flex: 1, fontSize: share(3.8), color: color._171717 },
  bold: { fontFamily: SourceSansProBold, fontSize: share(3.8), color: color._171717 },
  foot: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    columnGap: share(3),
    marginTop: share(2),
  },
  pill: {
    flexShrink: 1,
    paddingVertical: share(1),
    paddingHorizontal: share(3),
    borderRadius: share(4),
    backgroundColor: color._Primary_Yellow,
  },
  greenPill: { backgroundColor: color._009639 },
  button: {
    paddingVertical: share(2),
    paddingHorizontal: share(6),
    borderWidth: 1,
    borderRadius: share(25),
    borderColor: theme.PRIMARY_COLOR,
  },
  filled: { backgroundColor: theme.PRIMARY_COLOR },
  white: { color: color._WHITE },
  blue: { color: theme.PRIMARY_COLOR },
});
