/*
 * Styles for the conditions window and for the HTML inside it. The HTML styles are plain objects
 * instead of a style sheet, so they can be spread into one another.
 */
import { StyleSheet } from 'react-native';

import {
  color,
  commonFormStyles,
  DomineBold,
  SourceSansProRegular,
  SourceSansProSemiBold,
  share,
  shareOfHeight,
} from '@/theme';

export const contentWidth = share(88);

export const baseStyle = {
  fontFamily: SourceSansProRegular,
  fontSize: share(4.5),
  lineHeight: share(6.5),
  color: color._171717,
};

/**
 * These tags get exactly the base style, so headings and small print in the text come out at the
 * same size as its paragraphs.
 */
const plainTags = 'p h1 h2 h3 h4 h5 h6 span a b em i div s small tr'.split(' ');

/**
 * Lists differ only by their indent, which is added on top of the base style.
 */
export const tagsStyles = {
  ...Object.fromEntries(plainTags.map(tag => [tag, baseStyle])),
  ul: { ...baseStyle, paddingLeft: share(5.5) },
  li: { ...baseStyle, paddingLeft: share(2) },
};

/**
 * The panel grows with its text up to the height limit. Beyond that the text scrolls, while the
 * title and the button stay in view.
 */
export const styles = StyleSheet.create({
  backdrop: { flex: 1, alignItems: 'center', justifyContent: 'center', backgroundColor: 'rgba(23, 23, 23, 0.75)' },
  panel: {
    ...commonFormStyles.cardStyle(),
    gap: share(2),
    width: share(82),
    flexShrink: 1,
    maxHeight: shareOfHeight(75),
    margin: share(5),
    padding: share(4),
    borderRadius: share(6),
    backgroundColor: color._WHITE,
  },
  close: { alignSelf: 'flex-end' },
  cross: { fontSize: share(6), color: color._171717 },
  title: { fontFamily: DomineBold, fontSize: share(5), color: color._171717 },
  button: { borderRadius: share(25), backgroundColor: color._0073DA },
  buttonTitle: { fontFamily: SourceSansProSemiBold, color: color._WHITE },
});
