/*
 * Styles of the link; the icon's size is fixed, unlike the text's.
 */
import { StyleSheet } from 'react-native';

import { share } from '@/theme';

export const styles = StyleSheet.create({
  container: { alignItems: 'flex-start' },
  text: { fontSize: share(4) },
  icon: { fontSize: 24 },
});
