/*
 * Spaces the card from the buttons and gives the card its rounded, tinted background.
 */
import { StyleSheet } from 'react-native';

import { color, share } from '@/theme';

export const styles = StyleSheet.create({
  section: { marginHorizontal: share(6), gap: share(5) },
  card: { padding: share(5), borderRadius: share(6), backgroundColor: color._E5F1FB },
});
