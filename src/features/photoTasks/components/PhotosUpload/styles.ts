/*
 * Sizes the photo slot and its mark. The mark's icon is 24 high, so `bottom: -12` lets half of it
 * hang below the slot's edge.
 */
import { StyleSheet } from 'react-native';

import { color } from '@/theme';

export const styles = StyleSheet.create({
  box: { width: 104, flexShrink: 1 },
  area: {
    height: 104,
    overflow: 'hidden',
    alignItems: 'center',
    justifyContent: 'center',
    borderWidth: 1,
    borderRadius: 10,
    borderColor: color._E0E4E8,
    backgroundColor: color._WHITE,
  },
  photo: StyleSheet.absoluteFill,
  mark: { position: 'absolute', bottom: -12, alignSelf: 'center', borderRadius: 12, backgroundColor: color._WHITE },
});
