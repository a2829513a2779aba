/*
 * These styles make up a card with a coloured header, a block of rows and a centred footer. The
 * header rounds its own top corners by share(4), the same radius as the card, so that its
 * background follows the card's outline. A new radius has to be set in all three places.
 */
import { StyleSheet } from 'react-native';

import { DomineBold, SourceSansProSemiBold, share, theme } from '@/theme';

export const styles = StyleSheet.create({
  card: { borderRadius: share(4) },
  shadow: {
    shadowColor: theme.POINT_CARD_SHADOW_COLOR,
    shadowOffset: { width: 0, height: share(0.5) },
    shadowOpacity: 0.12,
    shadowRadius: share(2),
  },
  header: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: share(3),
    paddingHorizontal: share(5),
    paddingVertical: share(4),
    borderTopLeftRadius: share(4),
    borderTopRightRadius: share(4),
    backgroundColor: theme.PRIMARY_COLOR,
  },
  headerTitle: { flexShrink: 1, fontFamily: DomineBold, fontSize: share(4.5), color: theme.SECONDARY_COLOR },
  rows: { paddingHorizontal: share(5) },
  footer: { alignItems: 'center', paddingVertical: share(4) },
  footerTitle: { fontFamily: SourceSansProSemiBold, fontSize: share(4), color: theme.PRIMARY_COLOR },
});
