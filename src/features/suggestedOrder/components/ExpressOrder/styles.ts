/*
 * Styles the express order card, its rows and its footer. Rows and footer share one base, and the
 * state styles (selected, outlined, blue, calm, urgent) hold just what differs, so they must come
 * after the base style in a style array to take effect.
 */
import { StyleSheet } from 'react-native';

import { color, DomineBold, SourceSansProSemiBold, share, theme } from '@/theme';

/**
 * Exported because the component also passes it directly as a textStyle. The grey style spreads it
 * first and then replaces the colour.
 */
export const smallText = { fontSize: 14, lineHeight: 20, color: color._Neutral_Black };

/**
 * The const assertion keeps 'row' and 'center' as literal types; widened to string they would not
 * fit a style once spread. Each user adds its own borderTopColor.
 */
const line = { flexDirection: 'row', alignItems: 'center', gap: 12, paddingHorizontal: 16, borderTopWidth: 1 } as const;

export const styles = StyleSheet.create({
  card: {
    marginHorizontal: share(6),
    overflow: 'hidden',
    borderWidth: 1,
    borderRadius: 16,
    borderColor: theme.CARD_BORDER_COLOR,
    backgroundColor: color._WHITE,
  },
  header: { padding: 16, rowGap: 4 },
  title: { fontFamily: DomineBold, fontSize: 18, color: color._Neutral_Black },
  grey: { ...smallText, color: theme.SUBTITLE_COLOR },
  row: { ...line, paddingVertical: 12, borderTopColor: theme.CARD_BORDER_COLOR },
  selected: { backgroundColor: '#F2F8FD' },
  picture: { width: 34, height: 34 },
  words: { flex: 1, alignItems: 'flex-start', rowGap: 2 },
  name: { fontFamily: SourceSansProSemiBold, fontSize: 16, color: color._Neutral_Black },
  pill: { maxWidth: '100%', paddingHorizontal: 8, borderRadius: 12, backgroundColor: '#FFEBC6' },
  button: {
    alignItems: 'center',
    justifyContent: 'center',
    width: 44,
    height: 44,
    borderWidth: 1,
    borderRadius: 22,
    borderColor: color._0073DA,
    backgroundColor: color._0073DA,
  },
  outlined: { backgroundColor: color._WHITE },
  cart: { fontSize: 20, color: color._WHITE },
  blue: { color: color._0073DA },
  badge: { top: -6, left: -6, right: 'auto' },
  footer: { ...line, paddingVertical: 10 },
  calm: { borderTopColor: '#CCE3F8', backgroundColor: '#F2F8FD' },
  urgent: { borderTopColor: '#FFD179', backgroundColor: '#FFF2D9' },
  clock: { fontSize: 22, color: color._Neutral_Black },
  notice: { flex: 1 },
});
