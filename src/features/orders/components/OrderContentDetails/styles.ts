/*
 * Styles shared by the order's list and its summary. Side margins come from inset and not from the
 * list's content, which is what lets the band between sections reach both edges of the screen.
 * Sizes pass through share, apart from the one-pixel line under the total.
 */
import { StyleSheet } from 'react-native';

import {
  color,
  DomineBold,
  DomineRegular,
  SourceSansProBold,
  SourceSansProRegular,
  SourceSansProSemiBold,
  share,
  theme,
} from '@/theme';

/**
 * Several entries are meant to be laid over another, so they set little and must come later in a
 * style list: red recolours label and value, and purpleGround adds its ground to sum. In the
 * points row besidePill may shrink and has a maximum width, so a long text wraps instead of
 * pushing the pill out.
 */
export const styles = StyleSheet.create({
  content: { paddingBottom: share(6) },
  inset: { marginHorizontal: share(6) },
  title: {
    marginTop: share(4),
    marginBottom: share(1),
    fontFamily: DomineRegular,
    fontSize: share(4.5),
    color: theme.PRIMARY_COLOR,
  },
  heading: { marginTop: share(4) },
  wave: { marginLeft: 0, marginTop: share(3) },
  callout: { marginVertical: share(2) },
  asWritten: { textTransform: 'none' },
  capitals: { textTransform: 'uppercase' },
  card: { flexDirection: 'row', alignItems: 'center' },
  hiddenDigits: { fontSize: share(1.8) },
  sum: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    gap: share(3),
    paddingVertical: share(3),
  },
  underlined: { borderBottomWidth: 1, borderBottomColor: theme.CARD_BORDER_COLOR },
  label: { flexShrink: 1, fontSize: share(4), color: color._171717 },
  value: { fontFamily: SourceSansProBold, fontSize: share(4), color: color._171717 },
  red: { color: color._DA291C },
  purpleGround: {
    marginTop: share(3),
    paddingHorizontal: share(3),
    borderRadius: share(3),
    backgroundColor: color._F7F2FD,
  },
  besidePill: { flexShrink: 1, maxWidth: share(50), fontFamily: SourceSansProSemiBold, color: color._171717 },
  regular: { fontFamily: SourceSansProRegular },
  pill: {
    paddingVertical: share(1.5),
    paddingHorizontal: share(3),
    borderRadius: share(25),
    backgroundColor: color._7119D9,
  },
  onPill: { fontFamily: SourceSansProSemiBold, color: color._WHITE },
  band: { height: share(2), marginTop: share(4), backgroundColor: color._F3F5F6 },
  sectionTitle: { marginTop: share(4), fontFamily: DomineBold, fontSize: share(4.5), color: theme.PRIMARY_COLOR },
});
