import { StyleSheet } from 'react-native';

import { font, SourceSansProSemiBold, share, theme } from '@/theme';

export const styles = StyleSheet.create({
  field: { minHeight: share(26) },
  title: {
    marginBottom: share(1.5),
    fontFamily: SourceSansProSemiBold,
    fontSize: font.SECONDARY_TEXT,
    color: theme.SECONDARY_TXT_COLOR,
  },
  wrong: { color: theme.INPUT_ERROR },
});
