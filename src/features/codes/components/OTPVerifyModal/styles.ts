/*
 * Text styles for the countdown and its clock, with the bold that the lock message shares.
 */
import { StyleSheet } from 'react-native';

import { color, SourceSansProBold, share } from '@/theme';

export const styles = StyleSheet.create({
  countdown: { fontSize: share(3.5), lineHeight: share(5), color: color._171717 },
  clock: { fontSize: share(3.5) },
  bold: { fontFamily: SourceSansProBold },
});
