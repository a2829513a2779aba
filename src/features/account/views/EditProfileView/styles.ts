/*
 * Spacing and type sizes for the profile form, given in share units from the theme except for the
 * zero margin beside the border.
 */
import { StyleSheet } from 'react-native';

import { share } from '@/theme';

export const styles = StyleSheet.create({
  form: { paddingHorizontal: share(6), paddingTop: share(7), paddingBottom: share(4) },
  heading: { fontSize: share(7), lineHeight: share(9) },
  border: { marginLeft: 0, marginTop: share(4), marginBottom: share(6) },
  photo: { marginBottom: share(6) },
  save: { marginTop: share(2), marginBottom: share(6) },
  centred: { textAlign: 'center' },
});
