/*
 * The bar lies over the tabs instead of taking height from them. Its shadow falls upwards, onto
 * the page, hence the negative offset.
 */
import { StyleSheet } from 'react-native';

import { color, share, theme } from '@/theme';

export const styles = StyleSheet.create({
  navigator: { flex: 1 },
  bar: {
    position: 'absolute',
    left: 0,
    right: 0,
    bottom: 0,
    flexDirection: 'row',
    paddingHorizontal: share(1),
    borderTopLeftRadius: share(6),
    borderTopRightRadius: share(6),
    backgroundColor: color._WHITE,
    shadowColor: theme.SHADOW_COLOR,
    shadowOffset: { width: 0, height: -2 },
    shadowOpacity: 0.3,
    shadowRadius: 10,
    elevation: 16,
  },
  tab: { flex: 1 },
});
