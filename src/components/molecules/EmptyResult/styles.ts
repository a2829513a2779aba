/*
 * Sizes the picture, texts and button of an empty screen. Low screens get smaller values, chosen
 * once when the module loads.
 */
import { StyleSheet } from 'react-native';

import { DomineRegular, isLowScreen, SourceSansProRegular, share, theme } from '@/theme';

/**
 * `compactBox` repeats the three keys that `pictureBox` sets by screen, so it replaces them all:
 * on a higher screen the top margin falls from `share(21.5)` to `share(2)`, while the width stays.
 * `picture` fills whichever box results. The button needs `elevation` for its shadow on Android,
 * where the offset, opacity and radius have no effect.
 */
export const styles = StyleSheet.create({
  pictureBox: {
    alignSelf: 'center',
    width: share(44),
    ...(isLowScreen
      ? { height: share(40), marginTop: share(4), marginBottom: share(4) }
      : { height: share(53), marginTop: share(21.5), marginBottom: share(15.25) }),
  },
  compactBox: { height: share(40), marginTop: share(2), marginBottom: share(4) },
  space: { height: share(6) },
  picture: { width: '100%', height: '100%' },
  texts: { alignItems: 'center', marginHorizontal: share(6), gap: share(2) },
  title: { fontFamily: DomineRegular, fontSize: share(6), textAlign: 'center', color: theme.PRIMARY_TEXT_COLOR_BLACK },
  subTitle: {
    fontFamily: SourceSansProRegular,
    fontSize: share(4),
    textAlign: 'center',
    color: theme.PRIMARY_TEXT_COLOR_BLACK,
  },
  buttonBox: { margin: share(isLowScreen ? 4 : 6) },
  button: {
    paddingVertical: share(4),
    borderRadius: share(25),
    backgroundColor: theme.SECONDARY_BUTTON_COLOR,
    shadowColor: theme.SHADOW_COLOR,
    shadowOffset: { width: 0, height: share(1) },
    shadowOpacity: 0.3,
    shadowRadius: share(2),
    elevation: 6,
  },
  buttonText: { fontWeight: '600', color: theme.SECONDARY_COLOR },
});
