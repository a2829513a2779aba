/*
 * Holds the layout once in `styles` and the colours in three sheets, one for each state. Those
 * three share the same four keys, so the row can lay any of them over the layout without asking
 * which it has.
 */
import { StyleSheet } from 'react-native';

import { color, share } from '@/theme';

export const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: share(2),
    marginBottom: share(2.3),
    padding: share(1.5),
    borderRadius: share(6),
  },
  iconBox: {
    alignItems: 'center',
    justifyContent: 'center',
    width: share(9),
    height: share(9),
    borderRadius: share(4.5),
  },
  icon: { fontSize: share(6) },
  words: { flex: 1 },
  message: { fontSize: share(3.65) },
});

/**
 * The empty `iconBox` keeps the key there for the row, which reads it in every state.
 */
export const achieved = StyleSheet.create({
  row: { backgroundColor: color._Selago },
  iconBox: {},
  icon: { color: color._French_Violet },
  message: { color: color._BLACK },
});

/**
 * The negative `scaleX` mirrors the box together with the glyph inside it.
 */
export const inProgress = StyleSheet.create({
  row: { borderWidth: share(0.3), borderColor: color._B07FEA, backgroundColor: color._ElectricViolet },
  iconBox: { backgroundColor: color._WHITE, transform: [{ scaleX: -1 }] },
  icon: { color: color._0073DA },
  message: { color: color._WHITE },
});

export const locked = StyleSheet.create({
  row: { borderWidth: share(0.4), borderColor: color._C4CBD2, backgroundColor: color._Light_Porcelain },
  iconBox: {},
  icon: { color: color._Silver_Sand },
  message: { color: color._Silver_Sand },
});
