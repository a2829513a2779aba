/*
 * Styles the payment card with its terms, and the sheet with its title, list and button.
 */
import { StyleSheet } from 'react-native';

import { color, SourceSansProBold, SourceSansProSemiBold, share, shareOfHeight } from '@/theme';

/**
 * The sheet shrinks to its content and stops at shareOfHeight(60), beyond which the option list
 * scrolls inside it.
 */
export const styles = StyleSheet.create({
  block: { rowGap: share(2), marginHorizontal: share(6), marginVertical: share(3) },
  header: { fontFamily: SourceSansProSemiBold, fontSize: share(4), color: color._171717 },
  fixed: { backgroundColor: color._E0E4E8 },
  terms: { fontSize: share(3.5), color: color._6C767F },
  sheet: { flexShrink: 1, maxHeight: shareOfHeight(60) },
  sheetTitle: { fontFamily: SourceSansProBold },
  close: { fontSize: share(6), color: color._171717 },
  centred: { justifyContent: 'center' },
  confirm: { margin: share(6) },
});
