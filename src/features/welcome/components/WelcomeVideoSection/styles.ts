/*
 * Lays the icon and title in a row on a white card. The icon takes a fifth of the width, and the
 * title fills the rest.
 */
import { StyleSheet } from 'react-native';

import { color, SourceSansProSemiBold, share } from '@/theme';

export const styles = StyleSheet.create({
  card: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: share(3),
    marginTop: share(4),
    padding: share(2),
    borderRadius: share(4),
    backgroundColor: color._WHITE,
  },
  picture: { width: '20%', height: share(11) },
  title: { flex: 1, fontFamily: SourceSansProSemiBold, fontSize: share(4), color: color._0073DA },
});
