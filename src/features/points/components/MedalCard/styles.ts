/*
 * Styles the points card and its pill button. The medal column takes 24% of the card, and the
 * content fills what is left.
 */
import { StyleSheet } from 'react-native';

import { color, SourceSansProSemiBold, share, theme } from '@/theme';

/**
 * ground is positioned absolutely, so it fills the medal column without affecting its layout. The
 * medal repeats the card's share(4) radius on its left corners and clips to it, so a change of one
 * needs the other to match.
 */
export const styles = StyleSheet.create({
  card: {
    width: '87%',
    minHeight: share(22),
    alignSelf: 'center',
    flexDirection: 'row',
    borderRadius: share(4),
    borderWidth: 1,
    borderColor: theme.CARD_BORDER_COLOR,
    backgroundColor: color._WHITE,
  },
  shadow: {
    shadowColor: theme.POINT_CARD_SHADOW_COLOR,
    shadowOpacity: 0.12,
    shadowRadius: 8,
    shadowOffset: { width: 0, height: 3 },
  },
  medal: {
    width: '24%',
    alignItems: 'center',
    justifyContent: 'center',
    overflow: 'hidden',
    borderTopLeftRadius: share(4),
    borderBottomLeftRadius: share(4),
  },
  ground: { position: 'absolute', width: '100%', height: '100%' },
  content: { flex: 1, justifyContent: 'center', gap: share(1.5), padding: share(3.5) },
  pill: {
    flexGrow: 1,
    justifyContent: 'center',
    paddingVertical: share(2),
    paddingHorizontal: share(3),
    borderRadius: share(25),
    borderWidth: 1,
    borderColor: theme.PRIMARY_COLOR,
    backgroundColor: color._WHITE,
  },
  pillText: {
    fontFamily: SourceSansProSemiBold,
    fontSize: share(3.7),
    textAlign: 'center',
    color: theme.PRIMARY_COLOR,
  },
});
