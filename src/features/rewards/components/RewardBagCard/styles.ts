/*
 * Styles for a bag line. The mark is positioned absolutely with a raised zIndex, so it overlays
 * the card without moving the row; the texts take the width left over by picture and button.
 */
import { StyleSheet } from 'react-native';

import { color, SourceSansProBold, share } from '@/theme';

export const styles = StyleSheet.create({
  card: { paddingVertical: share(4) },
  mark: { position: 'absolute', top: share(2), left: 0, zIndex: 1, width: share(10), height: share(10) },
  row: { flex: 1, flexDirection: 'row', alignItems: 'flex-start', gap: share(3) },
  picture: { width: share(18), height: share(18) },
  texts: { flex: 1, gap: share(1) },
  name: { fontSize: share(4), color: color._171717 },
  price: { fontFamily: SourceSansProBold, fontSize: share(4), color: color._171717 },
  stepper: { alignSelf: 'flex-end' },
});
