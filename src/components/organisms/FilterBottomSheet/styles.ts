/*
 * Pads the list of rows inside the sheet.
 */
import { StyleSheet } from 'react-native';

import { share } from '@/theme';

export const styles = StyleSheet.create({
  rows: { paddingHorizontal: share(6), paddingVertical: share(3) },
});
