/*
 * Styles the warning icon and the buttons; a radius of 8 on a box of 16 makes a circle.
 */
import { StyleSheet } from 'react-native';

import { color, share } from '@/theme';

export const styles = StyleSheet.create({
  icon: { color: color._FFB72D },
  circle: { width: share(16), height: share(16), borderRadius: share(8), backgroundColor: color._FFF2D9 },
  buttons: { flexDirection: 'column', alignItems: 'stretch', gap: share(3) },
});
