/*
 * Lets the links under the code field share a row and wrap where the row is too narrow.
 */
import { StyleSheet } from 'react-native';

import { share } from '@/theme';

export const styles = StyleSheet.create({
  links: { flexDirection: 'row', flexWrap: 'wrap', gap: share(1) },
});
