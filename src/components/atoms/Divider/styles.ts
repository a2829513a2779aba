/*
 * A line one unit high, filled with the theme's card border colour.
 */
import { StyleSheet } from 'react-native';

import { theme } from '@/theme';

export const styles = StyleSheet.create({
  line: { height: 1, backgroundColor: theme.CARD_BORDER_COLOR },
});
