/*
 * Shapes the card and keeps it clear of the system's bars. `betweenBars` takes the larger of a
 * fixed margin and the inset: if `share(10)` is 40, a top inset of 59 gives 59 and one of 20 gives
 * 40. Null insets count as 0, which leaves the fixed margins.
 */
import { StyleSheet } from 'react-native';
import type { EdgeInsets } from 'react-native-safe-area-context';

import { color, DomineRegular, share, theme } from '@/theme';

/**
 * `flexShrink` on the card and body lets them give way on a low screen, while `scrolling` without
 * growth keeps a short card only as high as its content.
 */
export const styles = StyleSheet.create({
  overlay: { flex: 1, justifyContent: 'center', backgroundColor: theme.OVERLAY_BG_COLOR },
  card: {
    flexShrink: 1,
    marginHorizontal: share(4.5),
    paddingBottom: share(6),
    borderRadius: share(6),
    backgroundColor: color._WHITE,
    shadowColor: 'rgba(31, 31, 31, 0.5)',
    shadowOffset: { width: 0, height: share(1) },
    shadowOpacity: 0.3,
    shadowRadius: share(2.5),
    elevation: share(2.5),
  },
  header: { paddingHorizontal: share(6), marginTop: share(6) },
  headerRow: { flexDirection: 'row', justifyContent: 'space-between' },
  titleBox: { flexShrink: 1 },
  title: {
    fontFamily: DomineRegular,
    fontSize: share(5),
    fontWeight: '400',
    lineHeight: share(6.5),
    letterSpacing: -1,
    color: color._0073DA,
  },
  closeIcon: { fontSize: share(6), color: color._171717 },
  border: { marginLeft: 0 },
  scrolling: { flexGrow: 0 },
  body: { flexShrink: 1, paddingBottom: share(4) },
  footer: { width: '100%', borderRadius: share(6), backgroundColor: color._WHITE },
});

/** The least room above and below the card. */
export const betweenBars = (insets: EdgeInsets | null) => ({
  marginTop: Math.max(share(10), insets?.top ?? 0),
  marginBottom: Math.max(share(6), insets?.bottom ?? 0),
});
