/*
 * Styles the leader boards in both of their forms. In a card the box itself is rounded and clips
 * its content. Where band, rows and end are separate items of a list there is no such box, so the
 * band and the end carry the rounded corners themselves.
 */
import { StyleSheet } from 'react-native';

import { color, commonFormStyles, DomineBold, SourceSansProSemiBold, share } from '@/theme';

/**
 * Also the height of cardEnd, which is thus just tall enough for its two curves. One value keeps
 * card, band and end in line.
 */
const corner = share(4);

/**
 * The entry text is the base that name, value, none and seeAll are laid over, so a change to it,
 * such as to its capitals, reaches all of them.
 */
export const styles = StyleSheet.create({
  list: { marginTop: share(4) },
  content: { paddingHorizontal: share(6), paddingBottom: share(6) },
  card: {
    ...commonFormStyles.cardStyle(2),
    marginBottom: share(4),
    borderRadius: corner,
    backgroundColor: color._WHITE,
    overflow: 'hidden',
  },
  cardEnd: {
    height: corner,
    borderBottomLeftRadius: corner,
    borderBottomRightRadius: corner,
    backgroundColor: color._WHITE,
  },
  band: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: share(2.5),
    padding: share(4),
    borderTopLeftRadius: corner,
    borderTopRightRadius: corner,
    backgroundColor: color._DEFFEB,
  },
  prizeBand: { backgroundColor: color._FFE14A },
  cup: { width: share(6), height: share(6) },
  bandTitle: { flex: 1, fontFamily: DomineBold, fontSize: share(4.5), color: color._171717 },
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    paddingHorizontal: share(4),
    paddingVertical: share(3),
    borderBottomWidth: 1,
    borderColor: color._E0E4E8,
    backgroundColor: color._WHITE,
  },
  text: { fontSize: share(4), color: color._171717, textTransform: 'capitalize' },
  name: { flex: 1 },
  value: { minWidth: '18%', textAlign: 'right', fontFamily: SourceSansProSemiBold },
  none: { padding: share(4) },
  seeAll: { fontFamily: SourceSansProSemiBold, color: color._0073DA },
});
