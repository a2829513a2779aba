/*
 * Look of the alerts. A `rowGap` spaces the parts, so a missing message or button leaves no hole,
 * and the disc's radius of 8 is half its side of 16.
 */
import { StyleSheet } from 'react-native';

import { color, DomineBold, share } from '@/theme';

export const styles = StyleSheet.create({
  body: { alignItems: 'center', rowGap: share(4), paddingHorizontal: share(6) },
  drawingBox: {
    width: share(16),
    height: share(16),
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: share(8),
    backgroundColor: color._FCEBEA,
  },
  drawing: { fontSize: share(7.5), color: color._DA291C },
  title: {
    fontFamily: DomineBold,
    fontSize: share(5),
    lineHeight: share(7),
    textAlign: 'center',
    color: color._0073DA,
  },
  message: { fontSize: share(4.5), textAlign: 'center', color: color._171717 },
});
