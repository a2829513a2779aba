/*
 * Styles the labels of a basket line; the negative top margin pulls them up towards what precedes
 * them.
 */
import { StyleSheet } from 'react-native';

import { color, share } from '@/theme';

export const styles = StyleSheet.create({
  labels: { marginTop: -share(3), marginBottom: share(0.5) },
  layered: { backgroundColor: color._ED8B00 },
  badge: { width: share(9), height: share(9) },
  badgeText: { fontSize: share(2.7) },
});
