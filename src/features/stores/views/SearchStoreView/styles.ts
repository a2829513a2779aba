/*
 * Styles for the store search, with the header raised above the results.
 */
import { StyleSheet } from 'react-native';

import { color } from '@/theme';

export const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: color._Dull_Grey },
  header: { zIndex: 1 },
});
