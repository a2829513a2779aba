/*
 * Styles for the card's shell and its variants. Opacity and radius shape the shadow on iOS and
 * elevation draws it on Android, so greyButton has to switch off both kinds.
 */
import { StyleSheet } from 'react-native';

import { color, share } from '@/theme';

export const styles = StyleSheet.create({
  card: {
    shadowColor: color._A5B0B9,
    shadowOffset: { width: 0, height: 4 },
    shadowOpacity: 0.36,
    shadowRadius: 6.68,
    elevation: 11,
  },
  tinted: { backgroundColor: color._F7F2FD },
  picture: { width: share(34), height: share(28) },
  pale: { opacity: 0.4 },
  bonusButton: { backgroundColor: color._French_Violet },
  greyButton: { backgroundColor: color._E0E4E8, shadowColor: color._transparent, elevation: 0 },
  greyText: { color: color._6C767F },
});
