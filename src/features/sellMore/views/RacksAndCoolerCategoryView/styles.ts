/*
 * Sizes and colours for the category cards, with lengths passed through share.
 */
import { StyleSheet } from 'react-native';

import { color, SourceSansProSemiBold, share, theme } from '@/theme';

/**
 * The label's flex takes the width that picture and arrow leave, which keeps the arrow at the
 * card's far end.
 */
export const styles = StyleSheet.create({
  list: { gap: share(4), padding: share(6) },
  card: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: share(4),
    padding: share(4),
    borderRadius: share(4),
    backgroundColor: color._WHITE,
  },
  picture: { width: share(20), height: share(26) },
  label: { flex: 1, fontFamily: SourceSansProSemiBold, fontSize: share(5), color: color._Neutral_Black },
  arrow: { fontSize: share(6), color: theme.PRIMARY_COLOR },
});
