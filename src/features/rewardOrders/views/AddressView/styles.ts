/*
 * Sets the form's side padding and the space above its save button.
 */
import { StyleSheet } from 'react-native';

import { share } from '@/theme';

export const styles = StyleSheet.create({
  form: { paddingHorizontal: share(6) },
  save: { marginTop: share(3) },
});
