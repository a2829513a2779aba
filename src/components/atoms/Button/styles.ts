/*
 * Holds the styles that Button and TextButton share, with most sizes passed through `share`.
 */
import { StyleSheet } from 'react-native';

import { color, DomineRegular, share, theme } from '@/theme';

/**
 * `touchable` sets no background and `label` no colour, so both have to come in through `style`
 * and `textStyle`. Only `bottomBar` and `textButton` bring a colour.
 */
export const styles = StyleSheet.create({
  wrapper: { width: '100%', borderRadius: share(25) },
  bottomBar: {
    width: '100%',
    paddingVertical: share(2.5),
    marginBottom: share(4),
    backgroundColor: color._Action_Buttons,
  },
  touchable: { borderRadius: share(1.5), paddingVertical: share(2.5) },
  label: { fontSize: share(4), fontWeight: '700', textAlign: 'center' },
  twoTexts: {
    width: '100%',
    flexDirection: 'row',
    justifyContent: 'space-between',
    paddingHorizontal: share(8),
  },
  textButton: {
    fontFamily: DomineRegular,
    fontSize: share(4),
    lineHeight: share(5),
    letterSpacing: 0.5,
    textAlign: 'center',
    color: theme.PRIMARY_COLOR,
  },
});
