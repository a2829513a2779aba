/*
 * Styles the tabs with rounded top corners above the bar's bottom border. The selected and
 * selectedText styles swap ground and text colour and must go together, as either alone gives text
 * the colour of its ground.
 */
import { StyleSheet } from 'react-native';

import { color, SourceSansProSemiBold, share } from '@/theme';

export const styles = StyleSheet.create({
  bar: {
    flexDirection: 'row',
    marginTop: share(2),
    paddingHorizontal: share(6),
    borderBottomWidth: share(0.5),
    borderBottomColor: color._cce3f8,
  },
  tab: {
    flexShrink: 1,
    alignItems: 'center',
    justifyContent: 'center',
    minWidth: share(25),
    height: share(10),
    paddingHorizontal: share(4),
    borderTopLeftRadius: share(2),
    borderTopRightRadius: share(2),
    backgroundColor: color._WHITE,
  },
  selected: { backgroundColor: color._0073DA },
  text: { fontFamily: SourceSansProSemiBold, letterSpacing: 0.7, textAlign: 'center', color: color._0073DA },
  selectedText: { color: color._WHITE },
});
