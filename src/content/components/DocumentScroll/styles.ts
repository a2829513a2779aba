/*
 * Spacing of the page; flexGrow lets a short text or the empty message fill the height of the
 * scroll view.
 */
import { StyleSheet } from 'react-native';

import { share } from '@/theme';

export const styles = StyleSheet.create({
  page: { flexGrow: 1, paddingTop: share(5), paddingBottom: share(3) },
  // In line with the text.
  border: { marginLeft: 0 },
  heading: { marginBottom: share(2) },
});
