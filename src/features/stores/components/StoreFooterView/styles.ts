/*
 * Turns the header's row into a centred column; these entries come after that header's own styles
 * and override them.
 */
import { StyleSheet } from 'react-native';

import { color, SourceSansProRegular, share } from '@/theme';

export const styles = StyleSheet.create({
  column: { flexDirection: 'column', justifyContent: 'center', gap: 0, paddingVertical: share(4) },
  title: { fontFamily: SourceSansProRegular, fontSize: share(4), textAlign: 'center', color: color._171717 },
  link: { lineHeight: share(6) },
});
