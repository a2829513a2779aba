/*
 * Styles the prompt's icon badge and buttons. The badge's radius of 9 is half its side of 18,
 * which makes it a circle.
 */
import { StyleSheet } from 'react-native';

import { color, share } from '@/theme';

export const styles = StyleSheet.create({
  badge: { width: share(18), height: share(18), borderRadius: share(9), backgroundColor: color._E5F1FB },
  // The confirming button on top.
  buttons: { flexDirection: 'column-reverse', alignItems: 'center', gap: share(3) },
  button: { width: share(80) },
});
