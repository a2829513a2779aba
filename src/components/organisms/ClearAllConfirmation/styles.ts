/*
 * Holds the style sheets of the confirmation card and of its variants. The card's base look is in
 * styles and buttons; failure, success and stacked hold what the variants pass in as props. They
 * are meant to be combined in style arrays, where a later entry replaces only the keys it names.
 */
import { StyleSheet } from 'react-native';

import { color, DomineBold, SourceSansProRegular, SourceSansProSemiBold, share, shareOfHeight, theme } from '@/theme';

/**
 * Shared by htmlText and styles.text, so that a description looks the same as markup and as plain
 * text. The const assertion keeps 'center' a literal type, as textAlign does not accept just any
 * string.
 */
const text = {
  fontFamily: SourceSansProRegular,
  fontSize: share(5),
  lineHeight: share(6.5),
  letterSpacing: 0,
  textAlign: 'center',
  color: color._171717,
} as const;

/** A plain record for the markup of a description. */
export const htmlText = text;

/**
 * With minWidth equal to width, the card is not squeezed narrower by its surroundings. The
 * scrolled box has a maxHeight and no height, so a short description keeps its box small and a
 * long one scrolls.
 */
export const styles = StyleSheet.create({
  card: {
    width: share(88),
    minWidth: share(88),
    padding: share(4),
    borderRadius: share(4),
    backgroundColor: color._WHITE,
  },
  closeRow: { alignItems: 'flex-end' },
  closeIcon: { fontSize: share(6), color: color._171717 },
  iconArea: { alignItems: 'center' },
  iconHolder: { alignItems: 'center', justifyContent: 'center' },
  icon: { fontSize: share(10), color: theme.PRIMARY_COLOR },
  bin: { width: share(16), height: share(16) },
  centered: { alignItems: 'center' },
  text,
  heading: { marginTop: share(2.5), fontFamily: DomineBold, fontSize: share(5.25), textAlign: 'center' },
  scrolled: {
    maxHeight: share(32),
    padding: share(2),
    borderWidth: 1,
    borderRadius: share(2),
    borderColor: theme.CARD_BORDER_COLOR,
  },
  warning: { marginVertical: share(2) },
  helpline: { marginTop: share(4) },
  helplineCard: { marginHorizontal: 0 },
});

/**
 * The entries are layers: pill gives the shape, filled or outlined the surface, and red and
 * redText change nothing but colour, so they need to follow the entries they recolour. The shadow
 * keys draw the shadow on iOS, elevation the one on Android.
 */
export const buttons = StyleSheet.create({
  row: { flexDirection: 'row', justifyContent: 'space-between', gap: share(2), marginTop: share(4) },
  single: { justifyContent: 'center' },
  column: { alignItems: 'center', marginTop: share(4) },
  wrapper: { width: 'auto' },
  pill: {
    minWidth: share(33),
    paddingHorizontal: share(4),
    borderWidth: 1,
    borderRadius: share(25),
    borderColor: color._0073DA,
  },
  filled: {
    backgroundColor: color._0073DA,
    shadowColor: theme.SHADOW_COLOR,
    shadowOffset: { width: 0, height: share(0.5) },
    shadowOpacity: 0.3,
    shadowRadius: share(1),
    elevation: 2,
  },
  outlined: { backgroundColor: color._WHITE },
  text: { fontFamily: SourceSansProSemiBold, fontSize: share(4), fontWeight: '600' },
  filledText: { color: color._WHITE },
  outlinedText: { color: color._0073DA },
  red: { borderColor: color._DA291C },
  redText: { color: color._DA291C },
  wide: { alignSelf: 'center', width: share(79) },
  aboveNext: { marginBottom: shareOfHeight(2) },
});

/**
 * The radius of iconHolder is half its side, which makes it a circle. In buttons, column-reverse
 * lays the children out from the bottom up, so the last one in the tree stands on top, and stretch
 * gives them the full width.
 */
export const failure = StyleSheet.create({
  card: { paddingVertical: 18 },
  iconHolder: {
    width: share(16),
    height: share(16),
    borderRadius: share(8),
    backgroundColor: color._FCEBEA,
  },
  icon: { fontSize: 32, color: color._DA291C },
  titleSection: { marginTop: 16, marginBottom: 0 },
  title: { fontFamily: DomineBold, fontSize: 20, lineHeight: 32, color: theme.PRIMARY_COLOR },
  description: { marginBottom: 16 },
  descriptionText: { fontFamily: SourceSansProRegular, fontSize: 18 },
  buttons: { flexDirection: 'column-reverse', alignItems: 'stretch', gap: 12 },
});

/**
 * Has the same circle as failure.iconHolder, in the success colour and with a margin below it.
 */
export const success = StyleSheet.create({
  iconHolder: {
    width: share(16),
    height: share(16),
    marginBottom: share(3),
    borderRadius: share(8),
    backgroundColor: color._backgroundSuccess,
  },
  icon: { fontSize: share(8), color: color._success },
});

/**
 * Both icon entries are laid over those of failure and replace only the colours; the circle's size
 * and the glyph's 32 still come from there.
 */
export const stacked = StyleSheet.create({
  iconHolder: { backgroundColor: color._E5F1FB },
  icon: { color: theme.PRIMARY_COLOR },
  description: { marginTop: share(2) },
});
