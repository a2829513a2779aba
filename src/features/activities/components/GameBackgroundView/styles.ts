/*
 * Holds the look of the game frame. Some entries are whole styles, while others carry just a
 * difference and are laid over one of them in an array, as score over heading and belowScore over
 * titleRow. There the order counts, because the later style wins.
 */
import { StyleSheet } from 'react-native';

import { color, DomineBold, SourceSansProSemiBold, share, theme } from '@/theme';

/**
 * Spread into the heading and the subtitle. Without "as const" the alignment would widen to a
 * plain string, which a text style does not accept.
 */
const centred = { textAlign: 'center', color: color._WHITE } as const;

/**
 * Below a score the title needs less air: belowScore replaces the top margin of share(10) by
 * share(2.5) and leaves the rest of titleRow alone.
 */
export const styles = StyleSheet.create({
  fill: { flex: 1 },
  background: { position: 'absolute', width: '100%', height: '100%' },
  header: { backgroundColor: color._transparent },
  arrow: { color: color._WHITE },
  logo: { width: '95%', height: '20%', alignSelf: 'center', marginTop: share(10) },
  smallLogo: { width: '75%', height: '13%', alignSelf: 'center' },
  scoreBlock: { marginTop: share(6), marginHorizontal: share(6) },
  heading: { ...centred, flexShrink: 1, fontFamily: DomineBold, fontSize: share(6) },
  score: { fontSize: share(12) },
  border: { marginLeft: 0 },
  titleRow: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: share(3),
    marginTop: share(10),
    marginHorizontal: share(6),
  },
  belowScore: { marginTop: share(2.5) },
  subTitle: { ...centred, marginTop: share(3), marginHorizontal: share(8), fontSize: share(4.5) },
  footer: { paddingHorizontal: share(6), paddingVertical: share(3) },
  play: { paddingVertical: share(3.5), borderRadius: share(25), backgroundColor: color._WHITE },
  playText: { fontFamily: SourceSansProSemiBold, fontSize: share(4.5), color: theme.PRIMARY_COLOR },
  links: { flexDirection: 'row', justifyContent: 'space-between', gap: share(4) },
  link: {
    flexShrink: 1,
    paddingVertical: share(4),
    fontSize: share(4),
    color: color._WHITE,
    textDecorationLine: 'underline',
  },
});
