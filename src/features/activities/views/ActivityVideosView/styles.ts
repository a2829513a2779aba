/*
 * Vertical space around a row of the video list.
 */
import { StyleSheet } from 'react-native';

import { share } from '@/theme';

export const styles = StyleSheet.create({
  row: { paddingTop: share(2), paddingBottom: share(5) },
});
