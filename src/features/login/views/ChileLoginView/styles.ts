/*
 * Styles the phone number note, with sizes scaled through share.
 */
import { StyleSheet } from 'react-native';

import { share, theme } from '@/theme';

export const styles = StyleSheet.create({
  note: { fontSize: share(3.5), lineHeight: share(5), color: theme.SUBTITLE_COLOR },
});
