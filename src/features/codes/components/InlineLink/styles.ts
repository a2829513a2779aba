/*
 * Keeps a question and its link side by side at the start of the line.
 */
import { StyleSheet } from 'react-native';

import { share } from '@/theme';

export const styles = StyleSheet.create({
  line: { flexDirection: 'row', justifyContent: 'flex-start', gap: share(1) },
  link: { marginTop: 0 },
});
