import { StyleSheet } from 'react-native';

import { color, share } from '@/theme';

/** The grey lines that tell the facts of an order, in its row and in its summary. */
export const facts = StyleSheet.create({
  line: { flexDirection: 'row', alignItems: 'center', columnGap: share(1.5), marginTop: share(1) },
  wrapping: { flexWrap: 'wrap' },
  text: { fontSize: share(3.5), color: color._6C767F, textTransform: 'capitalize' },
  shrinking: { flexShrink: 1 },
  dotBox: { marginLeft: 0 },
  dot: { color: color._6C767F },
  bar: { alignSelf: 'stretch', width: share(0.2), backgroundColor: color._6C767F },
});
