import { StyleSheet } from 'react-native';

import { color, share } from '@/theme';

/** An empty value keeps its line, or those below it would stand beside the wrong titles. */
const line = { minHeight: share(7), lineHeight: share(7), marginBottom: share(3), textAlign: 'right' } as const;

export const styles = StyleSheet.create({
  block: { flexDirection: 'row', justifyContent: 'flex-end' },
  titles: { flexShrink: 1 },
  title: { ...line, marginRight: share(8), fontSize: share(4), color: color._6C767F },
  value: { ...line, fontSize: share(5), color: color._171717 },
});
