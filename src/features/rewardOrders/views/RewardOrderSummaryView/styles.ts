/*
 * Styles the cash order summary, including the inactive continue button and the red parts of the
 * removal dialog.
 */
import { StyleSheet } from 'react-native';

import { color, share, theme } from '@/theme';

/**
 * cell takes half the width, so an odd last vendor keeps to its column and does not stretch across
 * the row.
 */
export const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: theme.PRIMARY_BG_COLOR },
  recipients: { paddingHorizontal: share(6), paddingTop: share(2) },
  vendorsHeading: { marginTop: share(4) },
  cell: { width: '50%', flexDirection: 'row' },
  strip: { paddingHorizontal: share(6), paddingVertical: share(4), backgroundColor: color._WHITE },
  inactive: { backgroundColor: color._E0E4E8 },
  inactiveText: { color: color._6C767F },
  red: { color: color._DA291C },
  redOutline: { borderColor: color._DA291C },
  disc: { width: share(18), height: share(18), borderRadius: share(9), backgroundColor: color._DA291C3D },
});
