/*
 * Styles a round disc, its radius half its side, and the colour of an icon.
 */
import { StyleSheet } from 'react-native';

import { color, share } from '@/theme';

export const styles = StyleSheet.create({
  disc: { width: share(16), height: share(16), borderRadius: share(8), backgroundColor: color._FCEBEA },
  icon: { color: color._DA291C },
});
