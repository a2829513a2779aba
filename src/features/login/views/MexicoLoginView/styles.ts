/*
 * Sets the title of the password creation step; the other steps leave theirs to FormStep.
 */
import { StyleSheet } from 'react-native';

import { share } from '@/theme';

export const styles = StyleSheet.create({
  title: { marginHorizontal: share(6), marginTop: share(7), fontSize: share(7), lineHeight: share(9) },
});
