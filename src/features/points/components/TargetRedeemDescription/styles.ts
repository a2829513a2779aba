/*
 * The badge is a circle because its radius, share(4), is half of its share(8) sides; change them
 * together. The text is held to 85% of the row, which leaves room for the badge.
 */
import { StyleSheet } from 'react-native';

import { color, font, SourceSansProBold, share, theme } from '@/theme';

export const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: share(4), marginVertical: share(3) },
  badge: {
    width: share(8),
    height: share(8),
    borderRadius: share(4),
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: color._FFE14A,
  },
  count: { fontFamily: SourceSansProBold, fontSize: share(5), color: color._BLACK },
  text: { width: '85%', fontSize: font.PRIMARY_LABEL, color: theme.PRIMARY_TEXT_COLOR },
});
