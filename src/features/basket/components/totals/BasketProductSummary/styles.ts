/*
 * Styles both the summary and its credit warnings, which import the same sheet. Sizes are given
 * through share, apart from the excess box's border width.
 */
import { StyleSheet } from 'react-native';

import { color, SourceSansProBold, SourceSansProSemiBold, share } from '@/theme';

/**
 * The warning entry holds only the gap above, so it can be combined with any look. The excess
 * entry sets the border's width and shape, while its colours are added at render. flex on
 * excessTexts makes long text wrap beside the icon.
 */
export const styles = StyleSheet.create({
  block: { marginTop: share(5) },
  inset: { marginHorizontal: share(6) },
  rows: { marginTop: share(4), marginHorizontal: share(6) },
  saving: { marginTop: 0, marginBottom: share(3), paddingRight: share(6) },
  savingText: { maxWidth: share(50) },
  discount: { marginBottom: share(3), paddingHorizontal: share(3), backgroundColor: color._FFF9DB },
  discountIcon: { width: share(9), height: share(9) },
  border: { marginLeft: 0 },
  checkout: { marginTop: share(5) },
  continue: { marginTop: share(3), paddingVertical: share(2) },
  continueText: { fontSize: share(4) },

  warning: { marginTop: share(4) },
  excess: { flexDirection: 'row', columnGap: share(3), padding: share(3.5), borderWidth: 1, borderRadius: share(5) },
  excessIcon: { fontSize: share(5.5), color: color._171717 },
  excessTexts: { flex: 1, rowGap: share(2) },
  excessText: { fontSize: share(3.7), color: color._171717 },
  bold: { fontFamily: SourceSansProBold },
  link: { fontFamily: SourceSansProSemiBold, fontSize: share(3.7), color: color._0073DA },
});
