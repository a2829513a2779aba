/*
 * Lays out a row in which the pause button keeps its width and the strip takes the rest; inside
 * the strip the slider fills what the time and icons leave.
 */
import { StyleSheet } from 'react-native';

import { color, share } from '@/theme';

/**
 * Shared by the button, the strip and the slider, so they stay level.
 */
const height = share(6);

export const styles = StyleSheet.create({
  bar: { flexDirection: 'row', gap: share(1.5), marginHorizontal: share(2), marginBottom: share(1) },
  pause: { width: share(8), height, alignItems: 'center', justifyContent: 'center', borderRadius: share(1) },
  pauseIcon: { fontSize: share(3.5), color: color._WHITE },
  strip: { flex: 1, height, flexDirection: 'row', alignItems: 'center', borderRadius: share(1) },
  slider: { flex: 1, height },
  time: { marginHorizontal: share(1), fontSize: share(4), color: color._WHITE },
  icon: { paddingHorizontal: share(1.5), fontSize: share(5), color: color._WHITE },
});
