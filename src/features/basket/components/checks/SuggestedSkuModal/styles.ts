/*
 * Styles the offer in two parts: the pitch with its tilted picture and band, and below it the
 * product line with its prices and buttons.
 */
import { StyleSheet } from 'react-native';

import { color, DomineBold, SourceSansProBold, SourceSansProSemiBold, share, theme } from '@/theme';

/**
 * Shared by the slogan and the product name. The slogan lowers the font size to 4.5 but keeps the
 * line height of 7, so the override has to follow the spread.
 */
const heading = { fontFamily: DomineBold, fontSize: share(5), lineHeight: share(7) };

/**
 * The large picture is 34 high with a bottom margin of -4, so it counts as 30 in the layout and
 * hangs over the band below. `zIndex` on `pitch` keeps the overhang in front of the band's
 * background.
 */
export const styles = StyleSheet.create({
  // For the upper corner of the tilted picture.
  body: { paddingTop: share(1), paddingBottom: 0 },
  grow: { flex: 1 },
  pitch: { zIndex: 1, flexDirection: 'row', alignItems: 'center', columnGap: share(2), paddingHorizontal: share(6) },
  slogan: { ...heading, fontSize: share(4.5), color: color._ED8B00 },
  heading: { ...heading, color: theme.PRIMARY_COLOR },
  largePicture: { width: share(26), height: share(34), marginBottom: -share(4), transform: [{ rotate: '10deg' }] },
  band: {
    paddingTop: share(5),
    paddingBottom: share(3),
    paddingHorizontal: share(6),
    borderTopWidth: share(0.5),
    borderTopColor: color._Primary_Yellow,
    backgroundColor: color._FFF9DB,
  },
  description: { fontSize: share(4), color: color._171717 },
  middle: { rowGap: share(2), marginTop: share(6), paddingHorizontal: share(6) },
  row: { flexDirection: 'row', columnGap: share(2) },
  pictureColumn: { width: share(22) },
  picture: { width: share(18), height: share(18) },
  name: { fontFamily: SourceSansProBold, fontSize: share(4.2), color: color._171717 },
  prices: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'baseline', columnGap: share(2) },
  price: { fontFamily: SourceSansProSemiBold, fontSize: share(5), color: color._171717 },
  struck: { textDecorationLine: 'line-through', color: color._6C767F },
  add: {
    marginTop: share(2),
    paddingVertical: share(3),
    borderRadius: share(25),
    backgroundColor: theme.PRIMARY_COLOR,
  },
  addText: { color: theme.SECONDARY_COLOR },
  declineText: { color: theme.PRIMARY_COLOR },
});
