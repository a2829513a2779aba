/*
 * Holds the measures of promotion banners: widths for a carousel, and three style sheets for the
 * frame with its upright card, for the flat card and for the texts. The widths are worked out
 * once, when the module loads, so they do not follow a later change in what `share` returns.
 */
import { StyleSheet } from 'react-native';

import { color, DomineBold, SourceSansProBold, SourceSansProSemiBold, share, theme } from '@/theme';

/**
 * The argument is already a result of `share`, and only the item's width is rounded. For `wide`,
 * 100 / 1.5 + 13 gives about 79.7 of the slider's 100, which leaves some 20 for the neighbour.
 * `narrow` comes to about 77.4.
 */
const row = (itemWidth: number) => ({ sliderWidth: share(100), itemWidth: Math.round(itemWidth) });

/** Of several banners the next one shows at the edge. */
export const widthsOfSeveral = {
  wide: row(share(100 / 1.5 + 2 * 6.5)),
  narrow: row(share(100 / 1.4 + 2 * 3)),
};

/** A single banner keeps the screen's margins. */
export const widthsOfOne = row(share(97));

/**
 * The margins of `card` add up to 9 between neighbours, 3 from one and 6 from the next. `dots` may
 * wrap, but rows beyond a height of 16 are cut off.
 */
export const styles = StyleSheet.create({
  outer: { flexGrow: 1, alignItems: 'center', backgroundColor: color._WHITE },
  touchable: { flexGrow: 1, alignSelf: 'stretch' },
  // The row begins at the screen's edge, and its last card must not end there.
  card: { flexBasis: 'auto', minHeight: share(114), marginLeft: share(6), marginRight: share(3) },
  outlined: { borderWidth: share(0.25), borderColor: color._Grey_Color, elevation: 0, shadowOpacity: 0 },
  highlighted: {
    borderWidth: share(0.5),
    borderColor: color._0073DA,
    shadowColor: color._0073DA,
    shadowOffset: { width: 0, height: 1 },
    shadowOpacity: 0.5,
    shadowRadius: 2,
    elevation: 12,
  },
  pictureBox: { height: share(56.3), padding: 0 },
  picture: { width: '100%', height: '100%', aspectRatio: 'auto', overflow: 'hidden', borderRadius: share(4) },
  dots: { flexWrap: 'wrap', rowGap: share(2), paddingHorizontal: share(6), maxHeight: share(16), overflow: 'hidden' },
});

/**
 * `row-reverse` turns the order of the card's children around, which puts the picture to the right
 * of the texts. With its padding the picture box takes 36.5 + 2 * 2 = 40.5 of the width, and
 * `flex: 1` gives the texts the rest.
 */
export const flat = StyleSheet.create({
  card: {
    flexBasis: 'auto',
    flexDirection: 'row-reverse',
    alignItems: 'center',
    minHeight: share(60),
    marginHorizontal: share(6),
  },
  pictureBox: { height: 'auto', padding: share(2) },
  picture: { width: share(36.5), height: share(44.75), aspectRatio: 'auto' },
  texts: { flex: 1, paddingTop: share(5), paddingRight: 0 },
  tightTitle: { marginBottom: 0 },
});

/**
 * The tag's left margin of -5 cancels the container's padding of 5, so the tag starts at the
 * container's edge and has only its right corners rounded. `buttonBox` takes up the free height
 * with its automatic top margin, which keeps the button at the bottom however short the texts are;
 * this needs the container's `flexGrow`.
 */
export const content = StyleSheet.create({
  container: { flexGrow: 1, padding: share(5), paddingTop: share(9) },
  subtitle: {
    fontFamily: SourceSansProSemiBold,
    fontSize: share(3.3),
    letterSpacing: 1.2,
    textTransform: 'uppercase',
    color: theme.SUBTITLE_COLOR,
  },
  title: {
    marginVertical: share(2),
    fontFamily: DomineBold,
    fontSize: share(5.5),
    lineHeight: share(7),
    color: color._171717,
  },
  description: { fontSize: share(4), color: color._171717 },
  tag: {
    alignSelf: 'flex-start',
    marginTop: share(2),
    marginLeft: -share(5),
    paddingVertical: share(1.5),
    paddingHorizontal: share(5),
    borderTopRightRadius: share(6),
    borderBottomRightRadius: share(6),
    backgroundColor: color._Primary_Yellow,
  },
  tagText: { fontFamily: SourceSansProBold, fontSize: share(4), color: color._BLACK },
  buttonBox: { marginTop: 'auto', paddingTop: share(4) },
  button: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    columnGap: share(2),
    paddingHorizontal: share(3),
    borderRadius: share(25),
    backgroundColor: theme.PRIMARY_COLOR,
  },
  buttonText: { flexShrink: 1, fontFamily: SourceSansProBold, color: color._WHITE },
});
