import { StyleSheet } from 'react-native';

import { color, DomineSemiBold, SourceSansProRegular, share } from '@/theme';

const pictureHeight = share(43.7);

export const styles = StyleSheet.create({
  item: { flex: 1 },
  card: { marginHorizontal: 0, overflow: 'hidden' },
  pictureBox: { height: pictureHeight, padding: 0, borderRadius: 0, overflow: 'hidden', justifyContent: 'center' },
  // A little wider than the card, so that no edge shows through; what is too much is cut off on all sides.
  picture: { width: '101%', height: 'auto', aspectRatio: 1.78 },
  veil: {
    position: 'absolute',
    top: 0,
    left: 0,
    right: 0,
    height: pictureHeight,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: 'rgba(0, 0, 0, 0.2)',
    // A press beside the icon is one on the picture.
    pointerEvents: 'box-none',
  },
  play: { fontSize: share(15), color: color._WHITE },
  texts: { flexGrow: 1, minHeight: share(58), padding: share(5), gap: share(3) },
  textsAndButton: { minHeight: share(62) },
  heading: { fontFamily: DomineSemiBold, fontSize: share(6), lineHeight: share(7.8) },
  body: { fontFamily: SourceSansProRegular, fontSize: share(4.5), lineHeight: share(6.2) },
  buttonPlace: { flexGrow: 1, justifyContent: 'flex-end', alignItems: 'flex-start' },
});
