/*
 * Styles the pill, the holders round its drawing and title, and the title itself.
 */
import { StyleSheet } from 'react-native';

import { color, SourceSansProRegular, share } from '@/theme';

/**
 * iOS draws the shadow from the `shadow` values and Android from `elevation`, so a change of depth
 * needs both.
 */
export const styles = StyleSheet.create({
  button: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: share(25),
    paddingVertical: share(2.2),
    shadowOffset: { width: 0, height: share(1) },
    shadowOpacity: 0.3,
    shadowRadius: share(1),
    elevation: share(2),
  },
  holder: { alignItems: 'center', justifyContent: 'center' },
  title: { fontFamily: SourceSansProRegular, color: color._WHITE },
});
