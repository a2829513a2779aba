/*
 * Spacing for the name and picker; both drop their top space to sit close together.
 */
import { StyleSheet } from 'react-native';

import { share } from '@/theme';

export const styles = StyleSheet.create({
  name: { paddingTop: 0, paddingHorizontal: share(6) },
  picker: { marginTop: 0, marginBottom: share(2), paddingHorizontal: share(4) },
  nameText: { fontSize: share(7) },
});
