/*
 * Holds the frame, picture and text styles of the offer card.
 */
import { StyleSheet } from 'react-native';

import { color, DomineBold, share, theme } from '@/theme';

/**
 * `overflow: 'hidden'` clips the picture to the card's rounded corners. An `aspectRatio` of 2
 * makes a picture 300 wide 150 high.
 */
export const styles = StyleSheet.create({
  card: {
    marginHorizontal: share(6),
    marginTop: share(5),
    borderWidth: 1,
    borderRadius: share(4),
    borderColor: color._E0E4E8,
    overflow: 'hidden',
  },
  picture: { width: '100%', aspectRatio: 2 },
  content: { gap: share(3), padding: share(4) },
  title: { fontFamily: DomineBold, fontSize: share(4.5), letterSpacing: 0, textAlign: 'left', color: color._171717 },
  more: { paddingVertical: share(3), borderWidth: 1, borderRadius: share(25), borderColor: theme.PRIMARY_COLOR },
  moreText: { color: theme.PRIMARY_COLOR },
});
