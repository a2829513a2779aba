/*
 * Holds the text style of the subheading, whose top margin separates it from the section above.
 */
import { StyleSheet } from 'react-native';

import { color, SourceSansProSemiBold, share } from '@/theme';

export const styles = StyleSheet.create({
  text: { marginTop: share(6), fontFamily: SourceSansProSemiBold, fontSize: share(4), color: color._171717 },
});
