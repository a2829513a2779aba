import { StyleSheet } from 'react-native';

import { SourceSansProBold, share, theme } from '@/theme';

export const styles = StyleSheet.create({
  border: { width: share(88), alignSelf: 'center', marginLeft: 0 },
  block: { marginHorizontal: share(6), marginVertical: share(3) },
  title: { fontFamily: SourceSansProBold, lineHeight: share(5.5) },
  text: { color: theme.SUBTITLE_COLOR, lineHeight: share(5.5) },
});
