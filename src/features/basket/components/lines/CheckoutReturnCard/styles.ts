/*
 * Style of the small facts under a returned product.
 */
import { StyleSheet } from 'react-native';

import { color, share } from '@/theme';

export const styles = StyleSheet.create({
  fact: { lineHeight: share(5), color: color._6C767F },
});
