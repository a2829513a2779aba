/*
 * Styles the option cards in two states, raised and selected, on a common base.
 */
import { StyleSheet } from 'react-native';

import { color, SourceSansProSemiBold, share, theme } from '@/theme';

/**
 * The border width sits in the base, and the raised card paints its border white, so selecting a
 * card doesn't shift its content. Elevation draws the shadow on Android, the shadow properties on
 * iOS.
 */
export const styles = StyleSheet.create({
  button: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: share(3),
    padding: share(4),
    borderWidth: 1,
    borderRadius: share(3),
  },
  raised: {
    borderColor: color._WHITE,
    backgroundColor: color._WHITE,
    shadowColor: theme.SHADOW_COLOR,
    shadowOffset: { width: 0, height: share(0.5) },
    shadowOpacity: 0.2,
    shadowRadius: share(1.5),
    elevation: 3,
  },
  selected: { borderColor: theme.PRIMARY_COLOR, backgroundColor: color._F2F8FD },
  picture: { width: share(7), alignItems: 'center' },
  icon: { fontSize: share(6), color: theme.PRIMARY_COLOR },
  text: { flexShrink: 1, fontSize: share(4), lineHeight: share(5.5), color: color._6C767F },
  selectedText: { fontFamily: SourceSansProSemiBold, color: theme.PRIMARY_COLOR },
});
