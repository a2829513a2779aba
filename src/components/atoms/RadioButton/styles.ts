/*
 * Lets the texts shrink beside the drawing, while the second text keeps a fixed width and an
 * indent.
 */
import { StyleSheet } from 'react-native';

import { share } from '@/theme';

export const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center' },
  drawing: { alignItems: 'center', justifyContent: 'center' },
  texts: { flexShrink: 1 },
  title: { fontSize: share(4.3) },
  subTitle: { width: share(70), paddingLeft: share(1.25) },
});
