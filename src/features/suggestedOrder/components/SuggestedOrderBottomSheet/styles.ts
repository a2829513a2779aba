/*
 * Styles the bottom sheet, its heading, its summary banner and its buttons. The panel shrinks to
 * the space available and is capped at a share of the screen's height, so a long list scrolls
 * inside it instead of pushing it off the screen.
 */
import { StyleSheet } from 'react-native';

import { color, DomineBold, SourceSansProSemiBold, share, shareOfHeight, theme } from '@/theme';

/**
 * Some values depend on each other. The title's right margin of 32 keeps its text clear of the
 * absolutely placed close button. That button is a circle: an icon of 20 plus 4 of padding on each
 * side makes 28, twice the radius of 14. The floating style needs its nearly opaque background
 * because list lines pass behind it.
 */
export const styles = StyleSheet.create({
  // For the toast that its opening brings.
  roomAbove: { paddingTop: share(31) },
  panel: {
    flexShrink: 1,
    maxHeight: shareOfHeight(88),
    overflow: 'hidden',
    borderTopLeftRadius: 16,
    borderTopRightRadius: 16,
    backgroundColor: color._WHITE,
  },
  close: {
    position: 'absolute',
    top: 20,
    right: share(5),
    padding: 4,
    borderRadius: 14,
    backgroundColor: color._WHITE,
  },
  list: { paddingTop: 24, paddingBottom: 12 },
  inset: { marginHorizontal: share(6) },
  title: { marginRight: 32, fontFamily: DomineBold, fontSize: 20, lineHeight: 28, color: theme.PRIMARY_COLOR },
  border: { marginLeft: 0 },
  subtitle: { marginTop: 16, fontSize: 16, color: color._Neutral_Black },
  banner: { alignItems: 'center', marginVertical: 12, borderColor: '#FFD179', backgroundColor: '#FFF9EC' },
  amount: {
    overflow: 'hidden',
    paddingVertical: 4,
    paddingHorizontal: 10,
    borderRadius: 12,
    fontFamily: SourceSansProSemiBold,
    fontSize: 14,
    color: color._Neutral_Black,
    backgroundColor: '#FFD179',
  },
  actions: { paddingTop: 12, paddingHorizontal: share(6) },
  floating: { position: 'absolute', right: 0, bottom: 0, left: 0, paddingBottom: 12, backgroundColor: '#FFFFFFFD' },
  button: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    paddingVertical: 12,
    paddingHorizontal: 20,
    borderRadius: share(25),
    backgroundColor: theme.SECONDARY_BUTTON_COLOR,
  },
  buttonIcon: { fontSize: 20, color: color._WHITE },
  buttonText: { fontFamily: SourceSansProSemiBold, color: color._WHITE },
  link: { paddingVertical: 12 },
  linkText: { fontFamily: SourceSansProSemiBold, textDecorationLine: 'underline', color: theme.PRIMARY_COLOR },
});
