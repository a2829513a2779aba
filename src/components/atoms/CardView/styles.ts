/*
 * Gives the card its background and the elevation Android draws as a shadow.
 */
import { StyleSheet } from 'react-native';

import { theme } from '@/theme';

export const styles = StyleSheet.create({
  card: { backgroundColor: theme.PRIMARY_BG_COLOR, elevation: 4 },
});
