/*
 * The look of the sheet, and the tag styles for the HTML inside it.
 */
import { StyleSheet } from 'react-native';

import { color, DomineBold, getTagsStyle, share, shareOfHeight } from '@/theme';

/**
 * Made once at load, so each render hands DocumentText the same object.
 */
export const tagsStyle = getTagsStyle({ fontSize: share(4), marginTop: 0 });

/**
 * The sheet may grow up to maxHeight; longer content scrolls inside it under the fixed title row.
 */
export const styles = StyleSheet.create({
  sheet: { maxHeight: shareOfHeight(80), paddingHorizontal: share(6) },
  titleRow: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between', gap: share(4) },
  title: { flexShrink: 1, fontFamily: DomineBold, fontSize: share(5), color: color._Neutral_Black },
  border: { marginLeft: 0 },
  helpline: { marginHorizontal: 0 },
  text: { marginBottom: share(18) },
});
