/*
 * Spacing for the warning above the text, and side padding for the consent that stands outside the
 * scrolling page.
 */
import { StyleSheet } from 'react-native';

import { share } from '@/theme';

export const styles = StyleSheet.create({
  warning: { marginBottom: share(4) },
  consent: { paddingHorizontal: share(6) },
});
