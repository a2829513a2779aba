/*
 * Holds the styles of the carousel card and the rule for its side margins. Sizes go through share,
 * and the few that depend on each other are derived from common constants.
 */
import { StyleSheet, type ViewStyle } from 'react-native';

import { color, SourceSansProSemiBold, share, theme } from '@/theme';

/**
 * Used for the picture's box and for the layer of tags over it, which must change together.
 */
const pictureHeight = share(34);
/**
 * Also the base of the struck price, which only makes the font smaller and adds the line.
 */
const secondary = { fontSize: share(3.5), lineHeight: share(4.8), color: theme.SUBTITLE_COLOR };
const leading = {
  fontFamily: SourceSansProSemiBold,
  fontSize: share(4),
  lineHeight: share(5.4),
  color: color._171717,
};

/** The cards of a page keep the screen's margins. */
export function marginsOf(index: number, cards: number): ViewStyle {
  // Outer edges get 6 and inner ones 2. Two cards have margins 6 and 2, then 2 and 6. A single
  // card has 6 on the left and 0 on the right, as its page is only half as wide.
  const right = index === cards - 1 ? 6 : 2;
  return { marginLeft: share(index === 0 ? 6 : 2), marginRight: share(cards === 1 ? 0 : right) };
}

/**
 * The tag layer starts share(3) from the top and is share(4) lower than the picture, so it ends
 * just above the picture's lower edge.
 */
export const styles = StyleSheet.create({
  page: { flexGrow: 1, flexDirection: 'row', width: '100%', paddingBottom: share(1), backgroundColor: color._WHITE },
  halfPage: { width: '48%' },
  card: { minWidth: 0, minHeight: share(60), boxShadow: '0 2px 10px rgba(45, 47, 49, 0.14)' },
  pictureBox: { height: pictureHeight, padding: share(2) },
  picture: { width: share(36) },
  // The tags pile up from the picture's lower edge, however many lines they have. A press goes through to the picture.
  overPicture: {
    position: 'absolute',
    top: share(3),
    left: share(2),
    right: share(2),
    height: pictureHeight - share(4),
    justifyContent: 'flex-end',
    rowGap: share(1),
    pointerEvents: 'none',
  },
  orange: { backgroundColor: color._Tangerine_Orange },
  content: { flexGrow: 1, justifyContent: 'space-between', padding: share(3), paddingTop: share(1) },
  nameBox: { marginBottom: share(1) },
  priceLine: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'baseline', columnGap: share(1.5) },
  leading,
  secondary,
  struck: { ...secondary, fontSize: share(3.2), textDecorationLine: 'line-through' },
  action: { marginTop: share(3) },
  control: { justifyContent: 'center' },
  stepper: { alignItems: 'center' },
  button: { width: share(36), paddingHorizontal: share(1) },
});
