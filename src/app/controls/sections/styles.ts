/*
 * One style sheet for the sections of the page of controls: rows, frames and tiles that hold
 * examples, and small changes to the examples themselves. Colours come from the theme and most
 * sizes go through `share`, while thin borders and the gap in a swatch are plain numbers.
 */
import { StyleSheet } from 'react-native';

import { color, font, SourceSansProBold, share, theme } from '@/theme';

/**
 * Some entries work by overriding. `toastScreen` has share(6) on three sides, but its own
 * paddingTop of share(50) wins at the top. `wide` sets the side margins to 0, so a card given it
 * as containerStyle can take the width of its example. `lightBlur` is pinned to the four edges of
 * its parent and takes no room in the layout, while `blurred` pushes its contents to the bottom.
 */
export const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', flexWrap: 'wrap', gap: share(3) },
  bold: { fontFamily: SourceSansProBold },
  large: { fontSize: share(6) },
  dark: { padding: share(3), borderRadius: share(2), backgroundColor: color._Tints_Blue1 },
  filled: { borderRadius: share(25), backgroundColor: theme.SECONDARY_BUTTON_COLOR },
  iconRow: { flexDirection: 'row', alignItems: 'center', justifyContent: 'center', gap: share(2) },
  onFilled: { color: theme.SECONDARY_COLOR },
  inputFrame: {
    padding: share(3),
    borderWidth: 1,
    borderRadius: share(2),
    borderColor: theme.INPUT_BORDER_COLOR,
  },
  tile: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    padding: share(4),
    borderRadius: share(4),
    backgroundColor: color._E5F1FB,
  },
  chips: { flexDirection: 'row', flexWrap: 'wrap' },
  picture: { width: share(24), height: share(24) },
  loaderFrame: { height: share(30), borderRadius: share(2), backgroundColor: color._E5F1FB },
  spinnerFrame: { height: share(52), overflow: 'hidden' },
  swatch: { width: share(18), gap: 2 },
  swatchColor: { height: share(8), borderRadius: share(1.5), borderWidth: 1, borderColor: theme.CARD_BORDER_COLOR },
  swatchName: { fontSize: share(2.2) },
  cardText: { paddingHorizontal: share(6), paddingVertical: share(2), fontSize: share(4) },
  sheet: {
    padding: share(6),
    borderTopLeftRadius: share(6),
    borderTopRightRadius: share(6),
    backgroundColor: theme.PRIMARY_BG_COLOR,
  },
  blurred: { flex: 1, justifyContent: 'flex-end' },
  lightBlur: { position: 'absolute', top: 0, right: 0, bottom: 0, left: 0 },
  toastScreen: { gap: share(3), padding: share(6), paddingTop: share(50) },
  wide: { marginHorizontal: 0 },
  small: { fontSize: font.PRIMARY_TEXT, textAlign: 'center' },
});
