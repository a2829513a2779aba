/*
 * Insets the register button from the sides and from what follows.
 */
import { StyleSheet } from 'react-native';

import { share } from '@/theme';

export const styles = StyleSheet.create({
  container: { marginHorizontal: share(6), marginBottom: share(4) },
});
