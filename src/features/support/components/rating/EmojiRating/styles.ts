/*
 * Lays out the row of faces, with selected and selectedLabel as colour changes to put over tile
 * and label.
 */
import { StyleSheet } from 'react-native';

import { color } from '@/theme';

/**
 * Five tiles at full width would take 5 × 70 + 4 × 16 = 414 points, more than many phones are
 * wide.
 */
export const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'flex-start', justifyContent: 'center', gap: 16 },
  tile: {
    // A longer scale still has to fit the screen.
    flexShrink: 1,
    alignItems: 'center',
    justifyContent: 'center',
    width: 70,
    height: 104,
    borderWidth: 1,
    borderRadius: 16,
    borderColor: color._E0E4E8,
    backgroundColor: color._WHITE,
  },
  selected: { borderColor: color._0073DA, backgroundColor: color._cce3f8 },
  emoji: { fontSize: 40, lineHeight: 52, color: color._171717 },
  label: { fontSize: 12, textAlign: 'center', color: color._171717 },
  selectedLabel: { color: color._0073DA },
});
