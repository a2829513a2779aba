/*
 * Spaces the beneficiary form and its save button, and gives the warning banner's border the
 * colour of its icon.
 */
import { StyleSheet } from 'react-native';

import { color, share } from '@/theme';

export const styles = StyleSheet.create({
  form: { gap: share(1), paddingHorizontal: share(6), paddingTop: share(4) },
  warning: { marginTop: share(3), borderStyle: 'solid', borderColor: color._DA291C, backgroundColor: color._DA291C3D },
  save: { marginTop: share(5) },
});
