/*
 * Holds the plain look of the bar and, in `gradientTrack` and `gradientFill`, only what the
 * gradient type changes in it. The fill has no width here, because the animated style sets it.
 */
import { StyleSheet } from 'react-native';

import { color, share, theme } from '@/theme';

export const styles = StyleSheet.create({
  container: { width: '100%', justifyContent: 'center' },
  track: {
    width: '100%',
    alignSelf: 'center',
    borderWidth: share(0.4),
    borderRadius: share(5),
    borderColor: theme.INPUT_BORDER_COLOR,
    backgroundColor: theme.SECONDARY_COLOR,
  },
  gradientTrack: {
    borderWidth: share(1.5),
    borderColor: color._Modal_Gradient_Finish,
    backgroundColor: color._0060b4,
  },
  fill: {
    alignSelf: 'flex-start',
    height: share(4.5),
    borderRadius: share(5),
    backgroundColor: color._ProgressBar_fill,
  },
  gradientFill: { height: share(5) },
});
