/*
 * Lays out a carousel card: a shadowed box, a box for the picture, and an icon and a tag that are
 * placed absolutely and so take no room from it. The negative offsets let both stick out a little
 * beyond the edges of their parents.
 */
import { StyleSheet } from 'react-native';

import { color, SourceSansProBold, share } from '@/theme';

/**
 * The two points styles hold colours alone, as the card lists them after the plain tag styles and
 * the later entry wins. The card draws the corner icon before the picture box, so zIndex is what
 * keeps it on top.
 */
export const styles = StyleSheet.create({
  card: {
    flex: 1,
    minHeight: share(72),
    marginHorizontal: share(2),
    marginTop: share(4),
    marginBottom: share(2),
    borderRadius: share(4),
    backgroundColor: color._fff,
    shadowColor: color._E5F1FB,
    shadowOffset: { width: 0, height: 1 },
    shadowOpacity: 0.1,
    shadowRadius: 3.7,
    elevation: 5,
  },
  cornerIcon: {
    position: 'absolute',
    top: -share(0.6),
    left: -share(0.7),
    zIndex: 1,
    width: share(12),
    height: share(12),
  },
  pictureBox: { height: share(34), padding: share(4), borderRadius: share(4), backgroundColor: color._fff },
  picture: { width: share(40), height: share(30), aspectRatio: 1.23, alignSelf: 'center' },
  tagHolder: { position: 'absolute', bottom: -share(4.5), left: -share(1.5), zIndex: 1 },
  tag: {
    alignSelf: 'center',
    justifyContent: 'center',
    minHeight: share(8),
    marginVertical: 0,
    paddingLeft: share(8),
    borderTopLeftRadius: 0,
    borderBottomLeftRadius: 0,
    borderTopRightRadius: share(6),
    borderBottomRightRadius: share(6),
    backgroundColor: color._Primary_Yellow,
  },
  pointsTag: { backgroundColor: color._French_Violet },
  tagText: {
    fontFamily: SourceSansProBold,
    fontSize: share(4.5),
    fontWeight: '600',
    lineHeight: share(5.5),
    color: color._Neutral_Black,
  },
  pointsTagText: { color: color._WHITE },
});
