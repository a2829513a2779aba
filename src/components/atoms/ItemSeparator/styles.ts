/*
 * Draws the separator as a filled view one hairline high.
 */
import { StyleSheet } from 'react-native';

import { theme } from '@/theme';

export const styles = StyleSheet.create({
  line: { height: StyleSheet.hairlineWidth, backgroundColor: theme.CARD_BORDER_COLOR },
});
