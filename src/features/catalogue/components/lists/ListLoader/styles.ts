/*
 * Gives the loader share(20) of free space above and below.
 */
import { StyleSheet } from 'react-native';

import { share } from '@/theme';

export const styles = StyleSheet.create({
  box: { paddingVertical: share(20) },
});
