import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import { useIsKeyboardOpen } from '@/hooks/device/useIsKeyboardOpen';
import { barHeight, share } from '@/theme';

/** What a list leaves free at its end, and below its back-to-top button, for the band and the tab bar. */
export const bandClearance = barHeight + share(26);

/** Holds a list's add-all button in view, above the floating tab bar. */
export function AddAllBand({ children }: { children: ReactNode }) {
  if (useIsKeyboardOpen()) return null;
  return <View style={styles.band}>{children}</View>;
}

const styles = StyleSheet.create({
  band: {
    position: 'absolute',
    right: 0,
    bottom: 0,
    left: 0,
    paddingTop: share(3),
    paddingHorizontal: share(6),
    paddingBottom: barHeight + share(4),
    backgroundColor: '#FFFFFFD9',
  },
});
