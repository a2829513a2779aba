/*
 * Sets the points line in large bold type.
 */
import { StyleSheet } from 'react-native';

import { color, SourceSansProBold, share } from '@/theme';

export const styles = StyleSheet.create({
  points: { fontFamily: SourceSansProBold, fontSize: share(5.5), color: color._171717 },
});
