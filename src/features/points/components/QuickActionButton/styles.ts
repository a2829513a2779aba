/*
 * Two buttons of 47% leave 6% of the row, which `space-between` puts between them. `wide` follows
 * `button` in the style list, so its 100% replaces the 47% when a button stands alone.
 */
import { StyleSheet } from 'react-native';

import { color, SourceSansProSemiBold, share, theme } from '@/theme';

export const styles = StyleSheet.create({
  row: { flexDirection: 'row', justifyContent: 'space-between', marginHorizontal: share(6), marginVertical: share(4) },
  button: {
    width: '47%',
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    padding: share(3),
    borderRadius: share(4),
    backgroundColor: theme.PRIMARY_COLOR,
    shadowColor: theme.PRIMARY_COLOR,
    shadowOpacity: 0.35,
    shadowRadius: 6,
    shadowOffset: { width: 0, height: 3 },
    elevation: 4,
  },
  wide: { width: '100%' },
  title: { fontFamily: SourceSansProSemiBold, fontSize: share(4.5), color: color._WHITE },
});
