/*
 * Styles for the band: a row that pushes its two parts to opposite edges, with clubBand adding
 * rounded lower corners and another background.
 */
import { StyleSheet } from 'react-native';

import { color, share } from '@/theme';

export const styles = StyleSheet.create({
  band: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    gap: share(3),
    paddingHorizontal: share(5),
    paddingVertical: share(3),
    backgroundColor: color._F3F5F6,
  },
  clubBand: { borderBottomLeftRadius: share(6), borderBottomRightRadius: share(6), backgroundColor: color._F2F8FD },
});
