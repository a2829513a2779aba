/*
 * `bold` changes just the font, for the balance nested in a `text` line.
 */
import { StyleSheet } from 'react-native';

import { color, SourceSansProBold, share } from '@/theme';

export const styles = StyleSheet.create({
  text: { fontSize: share(4), color: color._171717 },
  bold: { fontFamily: SourceSansProBold },
  subTitle: { fontFamily: SourceSansProBold, fontSize: share(5.5), color: color._171717 },
});
