/*
 * Sizes and colours for the empty page. Lengths go through share; the picture centres itself,
 * while the texts centre within their padded block.
 */
import { StyleSheet } from 'react-native';

import { color, DomineRegular, share } from '@/theme';

export const styles = StyleSheet.create({
  page: { backgroundColor: color._WHITE },
  picture: { alignSelf: 'center', width: share(44), height: share(53) },
  texts: { paddingHorizontal: share(6) },
  title: {
    marginBottom: share(2),
    fontFamily: DomineRegular,
    fontWeight: '600',
    fontSize: share(5),
    textAlign: 'center',
    color: color._171717,
  },
  line: { fontSize: share(3.5), textAlign: 'center', color: color._1A1A1A },
});
