import { StyleSheet } from 'react-native';

import { color, DomineBold, share, theme } from '@/theme';

const band = { backgroundColor: color._E5F1FB };

export const styles = StyleSheet.create({
  band,
  // In place of the dots.
  onlyPageOnBand: { ...band, marginBottom: share(6) },
  suggestedSection: { ...band, paddingTop: share(6) },
  suggestedHeader: { fontFamily: DomineBold, fontSize: share(5), fontWeight: '700', color: theme.PRIMARY_COLOR },
  /** As high as the cards that follow. */
  loader: { minHeight: share(95) },
});
