/*
 * The row spreads two buttons of fixed width to its edges. `wide` must follow `button` in a style
 * list, as it replaces that width for a button that stands alone.
 */
import { StyleSheet } from 'react-native';

import { color, share, theme } from '@/theme';

export const styles = StyleSheet.create({
  buttons: {
    width: '87%',
    alignSelf: 'center',
    flexDirection: 'row',
    justifyContent: 'space-between',
    marginTop: share(3),
  },
  button: { width: share(42.5), borderRadius: share(25), backgroundColor: color._WHITE },
  wide: { width: '100%', marginTop: share(1) },
  shadow: {
    shadowColor: theme.SHADOW_COLOR,
    shadowOpacity: 0.3,
    shadowRadius: 6,
    shadowOffset: { width: 0, height: 3 },
  },
});
