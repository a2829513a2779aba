/*
 * Styles shared by the parts of the help sheet: the floating button, the panel with its header,
 * and the contact rows. Sizes go through the theme's `share` helpers, apart from thin borders and
 * layer order.
 */
import { StyleSheet } from 'react-native';

import { commonFormStyles, DomineSemiBold, SourceSansProSemiBold, share, shareOfHeight, theme } from '@/theme';

/**
 * The circles and the rounded grip need a radius of half their height, such as `share(7)` for the
 * `share(14)` button, so change both together. In `floating` the card style is spread last and
 * wins over equal keys above it. `flex-end` in `backdrop` holds the panel at the bottom of the
 * screen. `panel.paddingBottom` has to stay a number, because the sheet adds the safe-area inset
 * to it.
 */
export const styles = StyleSheet.create({
  floating: {
    position: 'absolute',
    right: share(6),
    bottom: shareOfHeight(1.5),
    zIndex: 10,
    width: share(14),
    height: share(14),
    borderRadius: share(7),
    ...commonFormStyles.cardStyle(),
  },
  floatingArea: { flex: 1, alignItems: 'center', justifyContent: 'center' },
  floatingIcon: { fontSize: share(8), color: theme.PRIMARY_COLOR },

  backdrop: { flex: 1, justifyContent: 'flex-end' },
  panel: {
    gap: share(3),
    paddingTop: share(3),
    paddingHorizontal: share(6),
    paddingBottom: share(8),
    borderTopLeftRadius: share(6),
    borderTopRightRadius: share(6),
    backgroundColor: theme.PRIMARY_BG_COLOR,
  },
  grip: {
    alignSelf: 'center',
    width: share(12),
    height: share(1),
    borderRadius: share(0.5),
    backgroundColor: theme.PRIMARY_BORDER_COLOR,
  },

  header: { flexDirection: 'row', alignItems: 'center', gap: share(3), marginVertical: share(2) },
  title: { flex: 1, fontFamily: DomineSemiBold, fontSize: share(5.5), color: theme.PRIMARY_TEXT_COLOR },
  closeIcon: { fontSize: share(7), color: theme.PRIMARY_TEXT_COLOR },

  item: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: share(4),
    padding: share(4),
    borderWidth: 1,
    borderRadius: share(4),
    borderColor: theme.CARD_BORDER_COLOR,
  },
  drawing: {
    width: share(10),
    height: share(10),
    borderRadius: share(5),
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: theme.SECONDARY_BG_COLOR,
  },
  drawingIcon: { fontSize: share(6), color: theme.PRIMARY_COLOR },
  chatIcon: { color: '#1FAF55' },
  lines: { flex: 1, gap: share(0.5) },
  heading: { fontFamily: SourceSansProSemiBold, fontSize: share(4), color: theme.PRIMARY_TEXT_COLOR },
  line: { fontSize: share(3.5), color: theme.SUBTITLE_COLOR },
});
