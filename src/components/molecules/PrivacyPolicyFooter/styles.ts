/*
 * Spaces the footer and colours its link. belowBorder is laid over link and adds a top margin
 * only, so the bottom margin stays in both cases.
 */
import { StyleSheet } from 'react-native';

import { isIPhone } from '@/platform/isIPhone';
import { color, share } from '@/theme';

export const styles = StyleSheet.create({
  container: { marginHorizontal: share(6), marginTop: share(4.5), marginBottom: share(10) },
  border: { marginTop: share(2), marginLeft: 0 },
  link: { marginBottom: share(2) },
  belowBorder: { marginTop: share(4) },
  text: {
    fontSize: share(3.5),
    lineHeight: share(4),
    color: color._0073DA,
    fontWeight: isIPhone() ? '600' : 'bold',
  },
});
