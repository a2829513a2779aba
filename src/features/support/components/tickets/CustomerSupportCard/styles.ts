/*
 * Styles for a ticket's card and its closed variant. The card puts closed after card in its style
 * array, so the grey background wins and the rest of card stays.
 */
import { StyleSheet } from 'react-native';

import { color, SourceSansProBold, SourceSansProSemiBold, share } from '@/theme';

/**
 * The picture's 15% and the texts' 85% fill the row, so they have to change together. flexShrink
 * on date lets two dates share one line.
 */
export const styles = StyleSheet.create({
  row: { paddingHorizontal: share(5), paddingVertical: share(2) },
  card: {
    flexDirection: 'row',
    alignItems: 'center',
    padding: share(4),
    borderRadius: share(4),
    backgroundColor: color._WHITE,
  },
  closed: { backgroundColor: color._Dull_Grey },
  shadow: {
    shadowColor: color._2D2F31,
    shadowOffset: { width: 0, height: share(0.5) },
    shadowOpacity: 0.16,
    shadowRadius: share(2),
  },
  pictureColumn: { width: '15%' },
  picture: { width: share(10), height: share(10) },
  texts: { width: '85%', gap: share(1) },
  title: { fontFamily: SourceSansProBold, fontSize: share(4.2), color: color._171717 },
  dates: { flexDirection: 'row', gap: share(3) },
  date: { flexShrink: 1, fontSize: share(3.2), color: color._171717 },
  dateLabel: { fontFamily: SourceSansProSemiBold },
});
