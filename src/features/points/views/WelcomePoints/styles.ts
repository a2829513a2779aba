/*
 * Holds the looks of the welcome modal.
 */
import { StyleSheet } from 'react-native';

import { color, DomineBold, DomineRegular, share, shareOfHeight, theme } from '@/theme';

/**
 * The balance is positioned absolutely without offsets, so the centring of pictureBox places it
 * over the middle of the picture; a top or left would move it away. The yellow style follows line
 * in an array and replaces only its colour.
 */
export const styles = StyleSheet.create({
  content: { minHeight: shareOfHeight(85), justifyContent: 'space-evenly', paddingHorizontal: share(6) },
  title: { fontFamily: DomineRegular, fontSize: share(7), textAlign: 'center', color: color._WHITE },
  pictureBox: { alignItems: 'center', justifyContent: 'center' },
  picture: { width: share(80), height: share(80) },
  balance: { position: 'absolute', fontFamily: DomineBold, fontSize: 40, color: theme.PRIMARY_COLOR },
  line: { marginBottom: share(2), fontSize: share(4.5), textAlign: 'center', color: color._WHITE },
  yellow: { color: color._Primary_Yellow },
  button: { backgroundColor: color._WHITE },
  blue: { color: theme.PRIMARY_COLOR },
});
