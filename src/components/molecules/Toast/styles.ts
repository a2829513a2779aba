/*
 * Holds the look of the banner with its progress bar, the changes that the toast configuration
 * makes for single kinds, and the look of the error card.
 */
import { StyleSheet } from 'react-native';

import { color, SourceSansProRegular, SourceSansProSemiBold, share } from '@/theme';

/**
 * The undo button lines up with the texts: its left margin of 12 shares is the row's padding of 2
 * plus the icon slot's 10. `texts` is at least as high as the slots, so that a single line sits
 * level with the icons. `fill` needs its origin at the left, because the bar grows by `scaleX` and
 * would otherwise spread from the middle.
 */
export const styles = StyleSheet.create({
  banner: { width: '100%' },
  // Clear of the status bar, which the banner lies under.
  row: { flexDirection: 'row', paddingTop: share(15), paddingLeft: share(2), paddingBottom: share(2.5) },
  iconSlot: { width: share(10), height: share(10), alignItems: 'center', justifyContent: 'center' },
  leftIcon: { fontSize: share(6), color: color._BLACK },
  texts: { flex: 1, justifyContent: 'center', minHeight: share(10) },
  title: { fontFamily: SourceSansProSemiBold, fontSize: share(4), color: color._BLACK },
  message: { fontFamily: SourceSansProRegular, fontSize: share(3.5), color: color._BLACK },
  closeIcon: { fontSize: share(6), color: color._BLACK },
  undo: { width: share(18), marginLeft: share(12), marginBottom: share(4) },
  wideUndo: { width: share(27) },
  action: { width: share(40), marginLeft: share(11), marginBottom: share(4) },
  button: { paddingHorizontal: share(2), backgroundColor: color._0073DA },
  pill: { borderRadius: share(25) },
  buttonText: { fontFamily: SourceSansProSemiBold, fontWeight: '600', color: color._WHITE },
  track: { width: '100%', height: share(2) },
  fill: { height: '100%', transformOrigin: 'left' },
});

/** Changes to the look that only some kinds have. */
export const kindStyles = StyleSheet.create({
  smallIcon: { fontSize: share(5) },
  fixedIcon: { fontSize: 24 },
  beneficiaryMessage: { fontFamily: SourceSansProSemiBold, fontSize: share(4.4), color: color._171717 },
  storeMessage: { fontFamily: SourceSansProSemiBold, fontSize: share(4), color: color._171717 },
});

/**
 * Card and title both depend on it. The title gets 90 less 25.5 shares, that is 64.5; the rest has
 * to hold the side margins of 5.5 and two icons of 5 each.
 */
const errorCardWidth = share(90);

export const errorStyles = StyleSheet.create({
  card: {
    width: errorCardWidth,
    borderTopLeftRadius: share(6),
    borderTopRightRadius: share(6),
    borderBottomLeftRadius: share(3),
    borderBottomRightRadius: share(3),
    borderBottomWidth: share(3),
    borderBottomColor: color._DA291C,
    backgroundColor: color._FFDEDC,
  },
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    marginVertical: share(6),
    marginHorizontal: share(2.75),
  },
  icon: { fontSize: share(5) },
  title: {
    width: errorCardWidth - share(25.5),
    fontFamily: SourceSansProSemiBold,
    fontSize: share(4),
    textAlign: 'justify',
    color: color._171717,
  },
  closeIcon: { fontSize: share(5), color: color._6C767F },
});
