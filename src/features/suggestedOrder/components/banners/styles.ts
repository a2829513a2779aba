/*
 * Styles for a bordered card that sets words beside a picture, with a pill-shaped button. Most
 * sizes go through `share`, while the hairline border, the `compact` paddings and the button's
 * font sizes are plain numbers and don't pass through it. `narrow` and `compact` hold nothing but
 * paddings, so they have to come after `button` in a style array to win over it.
 */
import { StyleSheet } from 'react-native';

import { color, DomineBold, DomineRegular, SourceSansProSemiBold, share, theme } from '@/theme';

/**
 * `widePicture` gets its height from the ratio: share(50) × 30 / 67, about 22.4 shares.
 */
export const styles = StyleSheet.create({
  card: {
    marginHorizontal: share(6),
    overflow: 'hidden',
    borderWidth: 1,
    borderRadius: share(4),
    borderColor: '#FFD179',
    backgroundColor: '#FFF9EC',
  },
  row: { flexDirection: 'row', alignItems: 'flex-end' },
  words: {
    flex: 1,
    alignSelf: 'center',
    alignItems: 'flex-start',
    padding: share(4),
    paddingRight: share(3),
    rowGap: share(3),
  },
  text: { fontFamily: DomineRegular, fontSize: share(4), lineHeight: share(5.5), color: color._Neutral_Black },
  bold: { fontFamily: DomineBold },
  squarePicture: { width: share(28.75), height: share(28.75) },
  widePicture: { width: share(50), aspectRatio: 67 / 30 },
  easyPicture: { width: share(34), height: share(28) },
  buttonBox: { width: 'auto' },
  narrowBox: { width: share(30) },
  button: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    paddingVertical: share(2),
    paddingHorizontal: share(4),
    borderRadius: share(25),
    backgroundColor: theme.SECONDARY_BUTTON_COLOR,
  },
  narrow: { paddingHorizontal: share(2) },
  compact: { paddingVertical: 4, paddingHorizontal: 12 },
  buttonText: { fontFamily: SourceSansProSemiBold, fontSize: 14, color: theme.SECONDARY_COLOR },
  cart: { marginRight: share(2), fontSize: 18, color: theme.SECONDARY_COLOR },
});
