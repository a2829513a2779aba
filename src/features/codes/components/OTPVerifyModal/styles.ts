import { StyleSheet } from 'react-native';

import { color, SourceSansProBold, share } from '@/theme';

export const styles = StyleSheet.create({
  resend: { marginTop: share(3), gap: share(2) },
  countdown: { fontSize: share(3.5), lineHeight: share(5), color: color._171717 },
  clock: { fontSize: share(3.5) },
  bold: { fontFamily: SourceSansProBold },
  link: { flexDirection: 'row', justifyContent: 'flex-start', gap: share(1) },
  linkText: { marginTop: 0 },
  noticeText: { flexGrow: 1, fontSize: share(3.5) },
  warning: { backgroundColor: color._FFF2D9 },
});
