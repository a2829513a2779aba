/*
 * Looks of the bubble, its title row and its two pill buttons.
 */
import { StyleSheet } from 'react-native';

import { color, DomineRegular, SourceSansProBold, share, theme } from '@/theme';

/**
 * The pointer is a square turned by 45 degrees. Its bottom margin takes back half its height, so
 * the card, drawn after it in the same colour, covers the lower half and a triangle is left
 * showing. In the title row, title and chevron split the width 5 to 1.
 */
export const styles = StyleSheet.create({
  pointer: {
    alignSelf: 'center',
    width: share(6),
    height: share(6),
    marginBottom: -share(3),
    borderRadius: share(1),
    backgroundColor: theme.SECONDARY_COLOR,
    transform: [{ rotate: '45deg' }],
  },
  card: {
    gap: share(4),
    marginHorizontal: share(6),
    padding: share(6),
    borderRadius: share(4),
    backgroundColor: theme.SECONDARY_COLOR,
  },
  titleRow: { flexDirection: 'row', alignItems: 'center' },
  title: { flex: 5, fontFamily: DomineRegular, fontSize: share(4.5), color: color._171717 },
  chevron: { flex: 1, alignItems: 'flex-end' },
  bold: { fontFamily: SourceSansProBold },
  buttons: { flexDirection: 'row', gap: share(2) },
  pill: { flex: 1, justifyContent: 'center', padding: share(2.5), borderRadius: share(25) },
  outlined: { borderWidth: share(0.5), borderColor: theme.PRIMARY_COLOR },
  pillText: { fontFamily: SourceSansProBold, fontSize: share(3.5), textAlign: 'center', color: theme.PRIMARY_COLOR },
});
