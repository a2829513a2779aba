/*
 * Aligns the link and its text to the left, without side padding or top margin.
 */
import { StyleSheet } from 'react-native';

import { share } from '@/theme';

export const styles = StyleSheet.create({
  link: { alignSelf: 'flex-start', maxWidth: '100%', marginTop: 0, paddingHorizontal: 0 },
  text: { fontSize: share(4), lineHeight: share(5.5), textAlign: 'left' },
});
