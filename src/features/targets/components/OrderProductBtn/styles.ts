/*
 * An outlined pill: the border and the title share one colour on a white ground.
 */
import { StyleSheet } from 'react-native';

import { color, share } from '@/theme';

export const styles = StyleSheet.create({
  button: {
    alignSelf: 'center',
    width: share(80),
    borderWidth: 1,
    borderRadius: share(25),
    borderColor: color._0073DA,
    backgroundColor: color._WHITE,
  },
  title: { color: color._0073DA },
});
