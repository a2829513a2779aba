/*
 * Styles the header, the points warning and the checkout button of the bag sheet.
 */
import { StyleSheet } from 'react-native';

import { color, DomineBold, SourceSansProBold, share, theme } from '@/theme';

/**
 * The heading takes the free width, so a long title wraps before it reaches the close icon. The
 * warning's texts do the same beside their icon, and aligning them to the start keeps the link as
 * narrow as its own title.
 */
export const styles = StyleSheet.create({
  headerRow: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between' },
  heading: { flex: 1, fontFamily: DomineBold, fontSize: share(5.5), color: color._171717 },
  wave: { marginLeft: 0 },
  footer: { gap: share(4), paddingTop: share(4) },
  warning: {
    flexDirection: 'row',
    gap: share(3),
    padding: share(3),
    borderRadius: share(3),
    backgroundColor: color._FFF2D9,
  },
  warningTexts: { flex: 1, alignItems: 'flex-start', gap: share(1) },
  warningText: { fontSize: share(3.5), color: color._171717 },
  link: { fontFamily: SourceSansProBold, fontSize: share(3.5), letterSpacing: 0, textAlign: 'left' },
  checkout: {
    alignItems: 'center',
    paddingVertical: share(2.5),
    borderRadius: share(25),
    backgroundColor: theme.PRIMARY_COLOR,
  },
  checkoutTitle: { fontFamily: SourceSansProBold, fontSize: share(4.5), color: color._WHITE },
  checkoutTotal: { fontSize: share(3.8), color: color._WHITE },
});
