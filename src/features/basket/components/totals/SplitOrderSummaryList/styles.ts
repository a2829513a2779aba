/*
 * Styles the order summary, with the details' header kept to the right half of the row, its title
 * and chevron in one colour, and a band that closes the part off below.
 */
import { StyleSheet } from 'react-native';

import { color, SourceSansProBold, share } from '@/theme';

export const styles = StyleSheet.create({
  heading: { fontSize: share(4.5), letterSpacing: 0 },
  rows: { marginTop: share(4), marginHorizontal: share(6) },
  details: { paddingRight: 0 },
  detailsHeader: { alignSelf: 'flex-end', width: '50%' },
  detailsTitle: { textAlign: 'right', color: color._0073DA },
  chevron: { color: color._0073DA },
  divider: { marginHorizontal: share(6) },
  total: { fontFamily: SourceSansProBold },
  band: { height: share(3), backgroundColor: color._F3F5F6 },
});
