/*
 * Holds the look of the offer button and of the framed code.
 */
import { StyleSheet } from 'react-native';

import { color, SourceSansProBold, share, theme } from '@/theme';

/**
 * `button` lays its children out in a row, with a gap that separates the title from the arrow icon
 * of the apply button.
 */
export const styles = StyleSheet.create({
  button: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: share(2),
    paddingVertical: share(3),
    borderRadius: share(25),
    backgroundColor: theme.PRIMARY_COLOR,
  },
  title: { color: color._WHITE },
  code: { fontFamily: SourceSansProBold, letterSpacing: 1, textAlign: 'center' },
  codeFrame: { paddingVertical: share(3), borderColor: color._FFB72D, backgroundColor: color._FFF2D9 },
});
