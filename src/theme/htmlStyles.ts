/*
 * Holds the look of HTML documents: one text style repeated for a fixed list of tags, and the
 * styles of the screen around them. Sizes are shares of the window's shorter side, and fonts and
 * colours come from the theme, so all of it is settled when the module loads, except what a caller
 * passes to `getTagsStyle`.
 */
import type { MixedStyleDeclaration, MixedStyleRecord } from '@native-html/render';
import { StyleSheet } from 'react-native';

import { color } from './color';
import { DomineBold, DomineRegular, SourceSansProRegular } from './fonts';
import { share } from './sizes';
import { theme } from './theme';

/**
 * Only these tags get an entry. Any other, such as `td`, is absent from the record, and a caller's
 * changes do not reach it.
 */
const styledTags = [
  'p',
  'h1',
  'h2',
  'h3',
  'h4',
  'h5',
  'h6',
  'span',
  'a',
  'b',
  'em',
  'i',
  'li',
  'div',
  's',
  'small',
  'tr',
] as const;

const body = { color: color._Neutral_Black, fontFamily: SourceSansProRegular, fontSize: share(5) };

/** The same style for every tag: headings in documents are no larger than their text unless the markup says so. */
export function getTagsStyle(changes?: MixedStyleDeclaration): MixedStyleRecord {
  // The changes win over the common style, and every listed tag gets them: `{ fontSize: 20 }`
  // makes `h1` and `small` both 20. Each tag has its own copy of the object.
  return Object.fromEntries(styledTags.map(tag => [tag, { ...body, ...changes }]));
}

/** The screens of legal and other HTML documents. */
export const HtmlContentViewStyle = StyleSheet.create({
  container: { flex: 1, backgroundColor: theme.SECONDARY_COLOR },
  innerContainer: { paddingVertical: 0, paddingHorizontal: share(6) },
  // Clear of the button that accepts the document.
  hcv_scrollToTop: { bottom: share(37) },
  title: { fontFamily: DomineBold, fontSize: share(5), letterSpacing: -1, color: color._Neutral_Black },
  wavyBorder: { alignSelf: 'center', marginTop: share(2), marginHorizontal: 0 },
  headerTextStyle: {
    fontFamily: DomineRegular,
    fontSize: share(4.5),
    letterSpacing: -0.5,
    color: color._Neutral_Black,
  },
  headerDownloadIcon: { fontSize: share(6.5), color: color._Neutral_Black },
  buttonStyle: {
    backgroundColor: theme.PRIMARY_COLOR,
    borderRadius: share(25),
    paddingVertical: share(4),
    marginHorizontal: share(6),
    marginVertical: share(5),
    shadowOpacity: 0,
    elevation: 0,
  },
  btnTextStyle: { color: color._fff, fontWeight: 'bold' },
  contentNotFoundStyle: { flex: 1, alignItems: 'center', justifyContent: 'center' },
  textStyle: { marginTop: share(10), color: color._Neutral_Black },
});
