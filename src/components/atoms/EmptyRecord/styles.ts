/*
 * Takes the parent's free space and centres the message both ways.
 */
import { StyleSheet } from 'react-native';

import { share } from '@/theme';

export const styles = StyleSheet.create({
  container: { flex: 1, alignItems: 'center', justifyContent: 'center' },
  text: { fontSize: share(5) },
});
