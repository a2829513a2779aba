/*
 * Looks of the monthly target card, its headings and its join button.
 */
import { StyleSheet } from 'react-native';

import { color, commonFormStyles, DomineRegular, SourceSansProSemiBold, share } from '@/theme';

/**
 * The spread of cardStyle must stay first in block, so that the entries after it win. The negative
 * margin of heading takes share(3) back from the block's gap of share(4), which keeps a heading
 * close to its own bar.
 */
export const styles = StyleSheet.create({
  block: {
    ...commonFormStyles.cardStyle(),
    gap: share(4),
    marginHorizontal: share(6),
    marginBottom: share(8),
    paddingBottom: share(6),
    borderWidth: 1,
    borderRadius: share(5),
    borderColor: color._E0E4E8,
    backgroundColor: color._WHITE,
    shadowColor: color._00000033,
  },
  joined: { backgroundColor: color._F2F8FD },
  heading: {
    marginBottom: -share(3),
    paddingHorizontal: share(6),
    fontFamily: DomineRegular,
    fontSize: share(4),
    color: color._171717,
  },
  join: { alignSelf: 'center', width: share(80), borderRadius: share(25), backgroundColor: color._0073DA },
  joinTitle: { fontFamily: SourceSansProSemiBold, color: color._WHITE },
});
