/*
 * Styles for the bag's button. Its width is capped and both texts can shrink, so long translations
 * wrap inside the pill, which grows from its minimum height.
 */
import { StyleSheet } from 'react-native';

import { color, SourceSansProBold, share, theme } from '@/theme';

export const styles = StyleSheet.create({
  button: { flexShrink: 1, maxWidth: share(48) },
  pill: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: share(2),
    minHeight: share(10),
    paddingHorizontal: share(4),
    borderRadius: share(25),
    backgroundColor: color._WHITE,
  },
  count: { flexShrink: 1, fontFamily: SourceSansProBold, fontSize: share(3.8), color: theme.PRIMARY_TEXT_COLOR },
  empty: { flexShrink: 1, fontSize: share(3.8), color: color._6C767F },
});
