/*
 * Sizes and spacing of the notes under the phone field and of the link to register.
 */
import { StyleSheet } from 'react-native';

import { share, theme } from '@/theme';

export const styles = StyleSheet.create({
  // Belongs to the field above it.
  note: { marginTop: share(-3), fontSize: share(3.5), lineHeight: share(5), color: theme.SUBTITLE_COLOR },
  registerBlock: { marginBottom: share(2) },
  register: { fontSize: share(4), lineHeight: share(5.5) },
});
