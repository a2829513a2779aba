/*
 * Holds two sheets: styles for the picker's field, and alert for the question asked before a
 * change of store. Both get round shapes from a radius of half the height, so height and radius
 * have to change together.
 */
import { StyleSheet } from 'react-native';

import { color, DomineBold, SourceSansProBold, share, theme } from '@/theme';

/**
 * The pill is share(11) high with a radius of share(5.5), which makes its ends half circles.
 */
export const styles = StyleSheet.create({
  field: { marginTop: share(2), paddingHorizontal: share(1.5) },
  pill: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: share(2.5),
    height: share(11),
    paddingHorizontal: share(4),
    borderWidth: 1,
    borderRadius: share(5.5),
    borderColor: color._f2f8fd,
    backgroundColor: color._f2f8fd,
  },
  disabledPill: { borderColor: color._E0E4E8, backgroundColor: color._WHITE },
  icon: { fontSize: share(5), color: color._171717 },
  name: { flex: 1, fontFamily: SourceSansProBold, fontSize: share(4.2), color: color._171717 },
  greyed: { color: color._6C767F },
});

/**
 * The buttons are stacked in reverse, so the one rendered last stands on top. The change button
 * clears both shadowOpacity and elevation, since iOS draws its shadow from the one and Android
 * from the other.
 */
export const alert = StyleSheet.create({
  badge: { width: share(16), height: share(16), borderRadius: share(8), backgroundColor: color._FFF2D9 },
  icon: { fontSize: share(8), color: color._B47600 },
  title: { fontFamily: DomineBold, color: theme.PRIMARY_COLOR },
  buttons: { flexDirection: 'column-reverse', alignItems: 'stretch', gap: share(3) },
  change: { borderColor: color._DA291C, backgroundColor: color._WHITE, shadowOpacity: 0, elevation: 0 },
  changeText: { color: color._DA291C },
});
