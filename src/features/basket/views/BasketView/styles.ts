/*
 * Holds the styles of the basket screen, its list and the sections around the lines.
 */
import { StyleSheet } from 'react-native';

import { barHeight, color, commonFormStyles, share } from '@/theme';

/**
 * inset already gives the side margin to rows and header, so vatBar sets its own to zero rather
 * than being indented twice.
 */
export const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: color._WHITE },
  header: { zIndex: 3, elevation: 3 },
  list: { flex: 1 },
  empty: { flex: 1, paddingBottom: barHeight },
  bin: { color: color._BLACK },
  inset: { marginHorizontal: share(6) },
  count: { marginTop: share(4) },
  border: { marginLeft: 0 },
  vatBar: { marginHorizontal: 0, marginVertical: share(4) },
  suggestedCard: commonFormStyles.cardStyle(4),
  aboveGift: { borderBottomWidth: 0 },
  /** So that the back-to-top button ends up below the checkout button. */
  footer: { paddingBottom: barHeight + share(20) },
});
