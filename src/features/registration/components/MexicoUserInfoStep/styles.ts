/*
 * Styles for the hint above the consents and for a consent's label with its underlined link.
 */
import { StyleSheet } from 'react-native';

import { share, theme } from '@/theme';

export const styles = StyleSheet.create({
  hint: { marginTop: share(2), fontSize: share(4.5), lineHeight: share(6.5) },
  label: { fontSize: 16, color: theme.INPUT_TEXT_COLOR },
  link: { color: theme.PRIMARY_COLOR, textDecorationLine: 'underline' },
});
