/*
 * Styles for the provider card, with the shadow kept apart so that it can be left off.
 */
import { StyleSheet } from 'react-native';

import { color, DomineBold, share } from '@/theme';

/**
 * elevation gives the shadow on Android, where shadowOffset, shadowOpacity and shadowRadius have
 * no effect.
 */
export const styles = StyleSheet.create({
  card: {
    padding: share(4),
    borderWidth: 1,
    borderRadius: share(4),
    borderColor: color._E0E4E8,
    backgroundColor: color._WHITE,
  },
  shadow: {
    shadowColor: color._2D2F31,
    shadowOffset: { width: 0, height: share(1) },
    shadowOpacity: 0.12,
    shadowRadius: share(1),
    elevation: 5,
  },
  title: { fontFamily: DomineBold, fontSize: share(4.5), textAlign: 'left', color: '#004c97' },
  logoBox: { overflow: 'hidden', backgroundColor: color._WHITE },
  // The files have three pixels to the point.
  logo: { width: 120, height: 48, marginTop: share(2) },
});
