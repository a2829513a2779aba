/*
 * Styles of the progress card and of the button text in its details.
 */
import { StyleSheet } from 'react-native';

import { color, share } from '@/theme';

export const styles = StyleSheet.create({
  card: { gap: share(5), paddingHorizontal: share(6), backgroundColor: color._F2F8FD },
  link: { marginTop: share(1), fontWeight: '700' },
});
