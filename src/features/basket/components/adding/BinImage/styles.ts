/*
 * Sizes and colours of the bin button; the radius exceeds half the frame's width, which makes it a
 * circle.
 */
import { StyleSheet } from 'react-native';

import { color, share } from '@/theme';

export const styles = StyleSheet.create({
  frame: {
    width: share(6),
    height: share(6),
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: share(25),
    backgroundColor: color._F3F5F6,
  },
  bin: { fontSize: share(5), color: color._171717 },
});
