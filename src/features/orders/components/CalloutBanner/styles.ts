/*
 * Styles of the callout banner: a bordered, tinted row whose text column takes the width the icon
 * leaves, so long texts wrap inside the frame.
 */
import { StyleSheet } from 'react-native';

import { color, font, SourceSansProBold, share } from '@/theme';

export const styles = StyleSheet.create({
  box: {
    flexDirection: 'row',
    gap: share(3),
    padding: share(3),
    borderWidth: share(0.25),
    borderRadius: share(4),
    borderColor: color._FFB72D,
    backgroundColor: color._FFF2D9,
  },
  texts: { flex: 1, justifyContent: 'center' },
  text: { fontSize: font.PRIMARY_LABEL, color: color._171717 },
  title: { fontFamily: SourceSansProBold },
});
