/*
 * Styles of the ticket form, with most sizes given through share.
 */
import { StyleSheet } from 'react-native';

import { color, DomineBold, SourceSansProSemiBold, share, theme } from '@/theme';

/**
 * The text of a choice may shrink, so that a long provider name gives way to the logo beside it
 * instead of pushing it out of the row.
 */
export const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: theme.PRIMARY_BG_COLOR },
  form: { padding: share(6), gap: share(5) },
  heading: { fontFamily: DomineBold, fontSize: share(5), color: color._171717 },
  choice: { flexShrink: 1, fontFamily: SourceSansProSemiBold, fontSize: share(4.2), color: color._171717 },
  border: { marginLeft: 0 },
  provider: { marginTop: 0, minHeight: share(18), paddingVertical: share(2) },
  providerRow: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between', paddingRight: share(4) },
  logo: { width: share(25), height: share(10) },
});
