/*
 * Centres the logo on a white screen and places the loader absolutely, so that it doesn't push the
 * logo aside.
 */
import { StyleSheet } from 'react-native';

import { color, share } from '@/theme';

export const styles = StyleSheet.create({
  screen: { flex: 1, alignItems: 'center', justifyContent: 'center', backgroundColor: color._WHITE },
  logo: { width: share(50), height: share(50) },
  loader: { position: 'absolute', bottom: share(30), alignSelf: 'center' },
});
