/*
 * Lets the row grow and shrink with its parent, its children pushed apart.
 */
import { StyleSheet } from 'react-native';

export const styles = StyleSheet.create({
  row: { flexGrow: 1, flexShrink: 1, flexDirection: 'row', justifyContent: 'space-between' },
});
