import { StyleSheet } from 'react-native';

import { isIPhone } from '@/platform/isIPhone';
import { color, share, theme } from '@/theme';

// The same sign is much larger in the font that iOS takes it from.
const fontSize = share(isIPhone() ? 1.4 : 2.5);

export const styles = StyleSheet.create({
  underWay: { fontSize, marginRight: 2.5, color: color._success },
  arrived: { fontSize, color: theme.PRIMARY_COLOR },
  void: { fontSize, color: color._A5B0B9 },
  returned: { fontSize, color: color._FFB72D },
  blocked: { fontSize, color: color._DA291C },
  struck: { textDecorationLine: 'line-through' },
});
