import { StyleSheet } from 'react-native';

import { color, share } from '@/theme';

export const styles = StyleSheet.create({
  icon: { color: color._FFB72D },
  circle: { backgroundColor: color._FFF2D9 },
  buttons: { flexDirection: 'column', alignItems: 'stretch', gap: share(3) },
});
