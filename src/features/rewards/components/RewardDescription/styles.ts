/*
 * Styles for the description and the details. Row and cell override ProductSummary's right
 * alignment, so titles and values start at the left.
 */
import { StyleSheet } from 'react-native';

import { color, share } from '@/theme';

export const styles = StyleSheet.create({
  description: { fontSize: share(4), lineHeight: share(5.5), color: color._Neutral_Black },
  heading: {
    marginTop: share(6),
    marginBottom: share(1),
    fontSize: share(3.2),
    letterSpacing: 1,
    textTransform: 'uppercase',
    color: color._6C767F,
  },
  row: { justifyContent: 'flex-start' },
  cell: { marginVertical: share(1), fontSize: share(4), textAlign: 'left' },
});
