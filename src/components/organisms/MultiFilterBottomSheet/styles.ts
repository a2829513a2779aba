import { StyleSheet } from 'react-native';

import { color, SourceSansProSemiBold, share, shareOfHeight, theme } from '@/theme';

export const styles = StyleSheet.create({
  panel: { maxHeight: shareOfHeight(95) },
  chips: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    paddingTop: share(3),
    paddingLeft: share(6),
    paddingRight: share(4),
  },
  chip: { maxWidth: share(88), borderWidth: 1, borderColor: color._0073DA, backgroundColor: color._f2f8fd },
  chipText: { color: color._0073DA },
  groups: { paddingBottom: share(4) },
  group: { paddingLeft: share(6), paddingRight: share(6) },
  header: {
    alignItems: 'center',
    paddingVertical: share(3.5),
    borderBottomWidth: 1,
    borderBottomColor: theme.LANGUAGE_SELECTOR_SEPARATOR_COLOR,
  },
  title: { fontFamily: SourceSansProSemiBold, fontSize: share(4.3), color: theme.PRIMARY_COLOR },
  option: { paddingHorizontal: 0 },
  optionSeparator: { marginHorizontal: 0 },
  line: { lineHeight: share(4.6) },
  highLine: { lineHeight: share(6.6) },
});
