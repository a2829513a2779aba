/*
 * Styles for the ticket popup, with text as the base that bold and heading are laid over.
 */
import { StyleSheet } from 'react-native';

import { color, DomineBold, SourceSansProBold, share } from '@/theme';

/**
 * The dot is round because its radius, share(1.25), goes with a side of share(2.5), twice as much.
 * openDot changes only the colour, so the plain dot stands for a closed ticket.
 */
export const styles = StyleSheet.create({
  close: { color: color._171717 },
  container: { justifyContent: 'flex-start', marginTop: share(2) },
  title: { fontSize: share(7), color: color._171717 },
  status: { flexDirection: 'row', alignItems: 'center', justifyContent: 'center', marginVertical: share(3) },
  dot: { width: share(2.5), height: share(2.5), borderRadius: share(1.25), backgroundColor: color._0073DA },
  openDot: { backgroundColor: color._009639 },
  fact: { flexDirection: 'row', flexWrap: 'wrap', justifyContent: 'center', marginBottom: share(1) },
  text: { fontSize: share(4), color: color._171717 },
  bold: { fontFamily: SourceSansProBold },
  border: { marginLeft: 0, marginTop: share(4) },
  body: { justifyContent: 'flex-start', paddingHorizontal: 0 },
  block: { marginTop: share(6), gap: share(2) },
  heading: { fontFamily: DomineBold, fontSize: share(4.5) },
});
