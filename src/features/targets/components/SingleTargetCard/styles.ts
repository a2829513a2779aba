/*
 * Looks of the single target card, where a badge, a pointer and a bubble stand in one row.
 */
import { StyleSheet } from 'react-native';

import { color, DomineRegular, SourceSansProBold, SourceSansProSemiBold, share } from '@/theme';

/**
 * Marked as const so that textAlign keeps the literal type 'left' instead of widening to string.
 * It is handed to the Text that renders HTML, as textStyle.
 */
export const sentenceLook = { fontSize: share(4), textAlign: 'left', color: color._171717 } as const;

/**
 * badgePicture is absolute with a minimum of 100% both ways, so it still covers the badge when
 * long points widen it. edge spans the badge's height to centre the state icon, and its offset of
 * share(4) is half the icon's share(8), which sets the icon astride the left side. pointer is a
 * square turned by 45 degrees, pulled halfway into the bubble of the same colour.
 */
export const styles = StyleSheet.create({
  withoutPicture: { marginTop: share(6) },
  picture: {
    width: '100%',
    height: share(60),
    marginBottom: share(4),
    overflow: 'hidden',
    borderTopLeftRadius: share(5),
    borderTopRightRadius: share(5),
  },
  heading: { gap: share(2), paddingHorizontal: share(6) },
  title: { fontFamily: DomineRegular, fontSize: share(5), color: color._BLACK },
  deal: { flexDirection: 'row', alignItems: 'center', marginTop: share(4), paddingHorizontal: share(6) },
  longDeal: { marginTop: share(9) },
  badge: {
    alignItems: 'center',
    justifyContent: 'center',
    minWidth: share(25),
    minHeight: share(25),
    padding: share(4),
  },
  badgePicture: {
    position: 'absolute',
    top: 0,
    left: 0,
    width: share(25),
    height: share(25),
    minWidth: '100%',
    minHeight: '100%',
  },
  badgeWord: { fontFamily: SourceSansProSemiBold, fontSize: share(3.2), color: color._Light_Yellow },
  points: { fontFamily: SourceSansProBold, fontSize: share(5), color: color._WHITE },
  edge: { position: 'absolute', top: 0, bottom: 0, left: -share(4), justifyContent: 'center' },
  state: { width: share(8), height: share(8) },
  disc: { alignItems: 'center', justifyContent: 'center', borderRadius: share(4), backgroundColor: color._WHITE },
  lock: { fontSize: share(5), color: color._0073DA },
  pointer: {
    width: share(3),
    height: share(3),
    marginLeft: share(2),
    marginRight: -share(1.5),
    backgroundColor: color._Tints_Purple,
    transform: [{ rotate: '45deg' }],
  },
  bubble: { flexShrink: 1, padding: share(3), borderRadius: share(3), backgroundColor: color._Tints_Purple },
  wideBubble: { flex: 1 },
});
