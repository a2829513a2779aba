/*
 * Sets out one bordered card as a picture of fixed size beside a column of text that takes the
 * remaining width.
 */
import { StyleSheet } from 'react-native';

import { color, DomineBold, SourceSansProSemiBold, share, theme } from '@/theme';

/**
 * The clipped overflow keeps the picture within the rounded corners. The automatic top margin of
 * `action` pushes it to the bottom of the text column when the texts are short.
 */
export const styles = StyleSheet.create({
  card: {
    flexDirection: 'row',
    marginHorizontal: share(6),
    marginBottom: share(4),
    borderWidth: 1,
    borderRadius: share(4),
    borderColor: theme.CARD_BORDER_COLOR,
    overflow: 'hidden',
  },
  picture: { width: share(34), height: share(49), alignSelf: 'center' },
  texts: { flex: 1, gap: share(1.5), padding: share(3.5) },
  title: { fontFamily: DomineBold, fontSize: share(4.5), color: color._0073DA },
  description: { fontSize: share(3.75), color: color._171717 },
  note: { fontFamily: SourceSansProSemiBold, fontSize: share(3.75), color: color._6C767F },
  action: { marginTop: 'auto' },
});
