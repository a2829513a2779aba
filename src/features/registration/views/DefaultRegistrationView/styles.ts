/*
 * Styles shared by the screen and its popups.
 */
import { StyleSheet } from 'react-native';

import { color, DomineBold, share, theme } from '@/theme';

/**
 * The disc is a circle because its radius of 8 is half its side of 16. The "1f" behind its colour
 * is the alpha value, 31 of 255, or about 12 percent.
 */
export const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: theme.SECONDARY_COLOR },
  details: { backgroundColor: theme.SECONDARY_BG_COLOR },
  newLayout: { backgroundColor: color._F2F8FD },
  page: { flexGrow: 1 },
  // The button for help floats over the end.
  end: { flexGrow: 1, paddingBottom: share(25) },
  whiteEnd: { backgroundColor: color._WHITE },
  disc: { width: share(16), height: share(16), borderRadius: share(8), backgroundColor: `${color._Vibrant_Green}1f` },
  tick: { color: color._Vibrant_Green },
  title: { marginTop: share(4), fontFamily: DomineBold, color: theme.PRIMARY_COLOR },
  buttons: { flexDirection: 'column', alignItems: 'stretch' },
  picture: { width: share(90) },
});
