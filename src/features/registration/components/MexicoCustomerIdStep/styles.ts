/*
 * Styles for both the sample ticket and the store address sheet. `box` is used by both, so a
 * change made for one shows in the other.
 */
import { StyleSheet } from 'react-native';

import { color, SourceSansProBold, SourceSansProSemiBold, share, theme } from '@/theme';

/**
 * The two buttons share the row's width, less the gap, as 1.1 to 1.4: of 250 units the back button
 * gets 110 and the confirm button 140. `bold` sets a font family rather than a weight.
 */
export const styles = StyleSheet.create({
  box: { gap: share(1), padding: share(4), borderRadius: share(4), backgroundColor: color._F3F5F6 },
  line: { fontSize: share(3.5), lineHeight: share(4.75) },
  centred: { textAlign: 'center' },
  right: { textAlign: 'right' },
  bold: { fontFamily: SourceSansProBold },
  framed: { marginVertical: share(1), padding: share(1.5), borderWidth: 4, borderColor: '#f19703' },
  border: { marginLeft: 0 },
  question: { fontFamily: SourceSansProSemiBold, fontSize: share(4.5), lineHeight: share(6) },
  address: { fontSize: share(4), lineHeight: share(5.5) },
  buttons: { flexDirection: 'row', alignItems: 'center', gap: share(3) },
  back: { flex: 1.1, width: 'auto' },
  backButton: {
    flexDirection: 'row',
    justifyContent: 'center',
    borderWidth: 1,
    borderRadius: share(25),
    borderColor: theme.PRIMARY_COLOR,
    backgroundColor: color._WHITE,
  },
  backText: { fontFamily: SourceSansProSemiBold, fontSize: share(4.5), color: theme.PRIMARY_COLOR },
  arrow: { fontSize: share(6), color: theme.PRIMARY_COLOR },
  confirm: { flex: 1.4 },
});
