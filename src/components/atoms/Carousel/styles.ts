import { StyleSheet } from 'react-native';

import { color, share, theme } from '@/theme';

export const styles = StyleSheet.create({
  // Where the caller gives it more height, the cards take it.
  grow: { flexGrow: 1 },
  row: { flexGrow: 1, flexDirection: 'row', overflow: 'hidden' },
  // As high as the row, of which it must not take the swipes.
  arrowPlace: { position: 'absolute', top: 0, bottom: 0, justifyContent: 'center', pointerEvents: 'box-none' },
  arrow: { borderRadius: share(5), padding: share(1), backgroundColor: theme.SECONDARY_COLOR },
  dots: { flexDirection: 'row', alignItems: 'center', justifyContent: 'center', paddingVertical: share(4) },
  dotContainer: { marginHorizontal: share(1) },
  dot: { width: share(2), height: share(2), borderRadius: share(1), backgroundColor: theme.PRIMARY_COLOR },
  inactiveDot: { backgroundColor: color._INPUT_BORDER_COLOR },
});
