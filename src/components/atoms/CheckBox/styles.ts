/*
 * Looks shared by the check boxes of this folder, from the square and its tick to the texts beside
 * it.
 */
import { StyleSheet } from 'react-native';

import { color, SourceSansProRegular, share, theme } from '@/theme';

/**
 * Common to title and link, which differ in colour alone.
 */
const text = { fontFamily: SourceSansProRegular, fontSize: share(4), paddingLeft: share(1) };

/**
 * In a style list disabled must follow square, as both set the background. The checked and
 * unchecked styles set the border alone, so they may stand before or after it.
 */
export const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center' },
  square: {
    width: share(8),
    height: share(8),
    borderRadius: share(2),
    justifyContent: 'center',
    backgroundColor: theme.SECONDARY_COLOR,
  },
  disabled: { backgroundColor: color._E0E4E8 },
  unchecked: { borderWidth: 1, borderColor: theme.CHECKBOX_COLOR },
  checked: { borderWidth: 2, borderColor: theme.PRIMARY_COLOR },
  check: { fontSize: share(5.5), color: theme.PRIMARY_COLOR, alignSelf: 'center' },
  texts: { flexShrink: 1, marginLeft: share(1.5) },
  title: { ...text, color: color._INPUT_TEXT_COLOR },
  subTitle: { ...text, color: color._0073DA },
  label: {
    flex: 1,
    marginLeft: share(2.5),
    fontFamily: SourceSansProRegular,
    fontSize: 16,
    color: color._INPUT_TEXT_COLOR,
  },
});
