/*
 * Styles of the promotions tab, built on one shared ground colour.
 */
import { StyleSheet } from 'react-native';

import { barHeight, color, share } from '@/theme';

/**
 * Exported by itself because the carousel takes it as a plain colour.
 */
export const ground = color._Dull_Grey;

export const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: ground },
  ground: { backgroundColor: ground },
  gifts: { marginTop: share(4), marginHorizontal: share(6) },
  empty: { paddingBottom: barHeight },
  picture: { marginTop: share(6), marginBottom: share(4) },
});
