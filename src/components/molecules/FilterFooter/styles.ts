import { StyleSheet } from 'react-native';

import { color, SourceSansProSemiBold, share, theme } from '@/theme';

export const styles = StyleSheet.create({
  bar: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    gap: share(3),
    paddingHorizontal: share(6),
    paddingVertical: share(4),
    borderTopWidth: 1,
    borderTopColor: theme.LANGUAGE_SELECTOR_SEPARATOR_COLOR,
    backgroundColor: theme.SECONDARY_COLOR,
  },
  // It breaks into lines before the other button's text is cut.
  clearBox: { flexShrink: 1 },
  clear: { fontFamily: SourceSansProSemiBold, letterSpacing: 0, textAlign: 'left', color: color._0073DA },
  clearDisabled: { color: color._89959F },
  // A long title widens the button before it is cut.
  submit: { minWidth: share(50), paddingHorizontal: share(5) },
  submitBox: { flexShrink: 1 },
  submitBesideClear: { flexShrink: 0, maxWidth: share(67) },
  submitTitleBox: { flex: undefined, flexGrow: 1, flexShrink: 1, flexBasis: 'auto' },
  submitText: { fontSize: share(4.25) },
});
