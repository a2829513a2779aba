import { StyleSheet } from 'react-native';

import { color, DomineRegular, SourceSansProBold, share } from '@/theme';

/** For markup on the gradient. */
export const lightMarkup = { fontSize: share(4), textAlign: 'center', color: color._WHITE } as const;

/** What the challenges' screens lay on the gradient. */
export const onGradient = StyleSheet.create({
  block: { gap: share(3), paddingHorizontal: share(6), paddingTop: share(5) },
  heading: { fontFamily: DomineRegular, fontSize: share(5.5), textAlign: 'center', color: color._WHITE },
  lead: { fontSize: share(4.5), textAlign: 'center', color: color._WHITE },
  text: { fontSize: share(4), color: color._WHITE },
  centred: lightMarkup,
  bold: { fontFamily: SourceSansProBold },
  labels: { flexDirection: 'row', justifyContent: 'space-between', gap: share(3), marginTop: share(3) },
  // The texts of a bar's markers lie outside its box.
  captionedBar: { marginBottom: share(8) },
  levels: { width: '95%', marginTop: share(14), marginBottom: share(7) },
  buttons: { gap: share(4), paddingHorizontal: share(6), paddingVertical: share(4) },
  fill: { flex: 1 },
});
