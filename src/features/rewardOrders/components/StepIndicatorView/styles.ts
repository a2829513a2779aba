/*
 * Holds the vertical spacing around the step control.
 */
import { StyleSheet } from 'react-native';

import { share } from '@/theme';

export const styles = StyleSheet.create({
  container: { paddingVertical: share(4) },
});
