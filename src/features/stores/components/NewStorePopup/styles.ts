/*
 * Colours only. The primary colour ties title, call button and cancel link together; the button's
 * text takes the secondary one.
 */
import { StyleSheet } from 'react-native';

import { color, theme } from '@/theme';

export const styles = StyleSheet.create({
  popupClose: { color: color._171717 },
  popupTitle: { color: theme.PRIMARY_COLOR },
  popupMessage: { color: color._171717 },
  popupCall: { backgroundColor: theme.PRIMARY_COLOR },
  popupCallText: { color: theme.SECONDARY_COLOR },
  popupCancel: { color: theme.PRIMARY_COLOR },
});
