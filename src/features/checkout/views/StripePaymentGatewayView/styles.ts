/*
 * Styles the card form's notice and its link, sized through `share`.
 */
import { StyleSheet } from 'react-native';

import { color, share, theme } from '@/theme';

export const styles = StyleSheet.create({
  notice: { marginHorizontal: share(6), fontSize: share(3.5), color: color._171717 },
  link: { color: theme.PRIMARY_COLOR },
});
