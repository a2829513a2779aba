/*
 * Holds the styles for the two format cards and the holder's fields.
 */
import { StyleSheet } from 'react-native';

import { share } from '@/theme';

/**
 * The choice style strips padding, border and shadow from the vendor card, with elevation covering
 * Android.
 */
export const styles = StyleSheet.create({
  choices: { flexDirection: 'row', marginVertical: share(2) },
  choice: { flexDirection: 'row-reverse', gap: share(2), padding: 0, borderWidth: 0, shadowOpacity: 0, elevation: 0 },
  fields: { paddingVertical: share(5) },
});
