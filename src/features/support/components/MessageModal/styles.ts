/*
 * Styles of the message card. Margins add to the body's gap: under the drawing, `share(3)` and
 * `share(2)` together.
 */
import { StyleSheet } from 'react-native';

import { color, DomineBold, share } from '@/theme';

export const styles = StyleSheet.create({
  body: { paddingHorizontal: share(6), gap: share(3) },
  drawing: { alignItems: 'center', marginBottom: share(2) },
  title: { fontFamily: DomineBold, fontSize: share(5.5), textAlign: 'center', color: color._171717 },
  message: { fontSize: share(4), textAlign: 'center', color: color._171717 },
  button: { marginTop: share(3) },
  buttonTitle: { justifyContent: 'center' },
});
