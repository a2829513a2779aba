/*
 * Styles the address card; the note has the wide gap above it, and the address follows closely.
 */
import { StyleSheet } from 'react-native';

import { color, SourceSansProSemiBold, share } from '@/theme';

export const styles = StyleSheet.create({
  heading: { fontFamily: SourceSansProSemiBold, fontSize: share(4) },
  note: { marginTop: share(4), fontSize: share(3), textAlign: 'left', color: color._Disable_Text },
  address: { marginTop: share(1), fontSize: share(4) },
  link: { alignSelf: 'flex-start', marginTop: share(2) },
});
