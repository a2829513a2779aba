/*
 * Sets the look of a sheet that has a header and a list of languages. Every length except the
 * hairline separator goes through `share`, and the colours come from the theme, so neither is
 * written here as a plain number or colour code.
 */
import { StyleSheet } from 'react-native';

import { share, theme } from '@/theme';
import { DomineSemiBold, SourceSansProSemiBold } from '@/theme/fonts';

/**
 * In a row, `names` has `flex: 1` and takes the width that its fixed neighbours leave. `button`
 * has a minimum width only, so a longer label widens it at the expense of the names.
 */
export const styles = StyleSheet.create({
  sheet: { paddingHorizontal: share(6), paddingTop: share(5), paddingBottom: share(8) },
  header: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between' },
  title: { fontFamily: DomineSemiBold, fontSize: share(5.3), color: theme.PRIMARY_TEXT_COLOR },
  border: { marginLeft: 0, marginVertical: share(3) },
  row: { height: share(16), flexDirection: 'row', alignItems: 'center', gap: share(3) },
  line: { height: StyleSheet.hairlineWidth, backgroundColor: theme.LANGUAGE_SELECTOR_SEPARATOR_COLOR },
  names: { flex: 1 },
  name: { fontFamily: SourceSansProSemiBold, fontSize: share(4.3), color: theme.PRIMARY_TEXT_COLOR },
  translated: { fontSize: share(3.7), color: theme.LANGUAGE_SELECTOR_TITLE_COLOR },
  button: {
    minWidth: share(27),
    height: share(9.5),
    paddingHorizontal: share(4),
    borderRadius: share(5),
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: theme.PRIMARY_COLOR,
  },
  buttonText: { fontFamily: SourceSansProSemiBold, fontSize: share(3.9), color: theme.SECONDARY_COLOR },
});
