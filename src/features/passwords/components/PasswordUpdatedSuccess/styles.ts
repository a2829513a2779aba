/*
 * Styles for the success dialog, sized in shares of the theme. The button sets both elevation, for
 * the shadow on Android, and the shadow offset, opacity and radius used on iOS.
 */
import { StyleSheet } from 'react-native';

import { color, SourceSansProSemiBold, share, theme } from '@/theme';

export const styles = StyleSheet.create({
  image: { width: share(70), height: share(70), alignSelf: 'center' },
  button: {
    paddingVertical: share(3.5),
    borderRadius: share(25),
    backgroundColor: color._WHITE,
    shadowColor: theme.SHADOW_COLOR,
    shadowOffset: { width: 0, height: share(1) },
    shadowOpacity: 0.3,
    shadowRadius: share(1),
    elevation: 4,
  },
  buttonText: {
    fontFamily: SourceSansProSemiBold,
    fontSize: share(4.5),
    fontWeight: '600',
    color: theme.PRIMARY_COLOR,
  },
});
