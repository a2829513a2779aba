/*
 * Looks of the enrolment banner: a pale, borderless box with rounded corners, a dark icon and
 * small text.
 */
import { StyleSheet } from 'react-native';

import { color, share } from '@/theme';

export const styles = StyleSheet.create({
  banner: { padding: share(3), borderWidth: 0, borderRadius: share(2), backgroundColor: color._FFF2D9 },
  icon: { fontSize: share(5), color: color._171717 },
  title: { fontSize: share(3.75), lineHeight: share(5) },
});
