/*
 * Styles for a card of buttons. `red` sets just a colour and `cancel` just a weight, so either can
 * be laid over `text` without losing its size.
 */
import { StyleSheet } from 'react-native';

import { color, SFProDisplayRegular, share, theme } from '@/theme';

export const styles = StyleSheet.create({
  body: { width: share(94), alignSelf: 'center', gap: share(2), paddingBottom: share(6) },
  card: { overflow: 'hidden', borderRadius: share(3.5), backgroundColor: theme.SECONDARY_COLOR },
  button: { alignItems: 'center', padding: share(4) },
  text: { fontFamily: SFProDisplayRegular, fontSize: share(5), color: theme.PRIMARY_COLOR },
  red: { color: color._DA291C },
  cancel: { fontWeight: '600' },
});
