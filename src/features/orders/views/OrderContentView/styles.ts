/*
 * Lays out the order screen, where the body takes the height left by its neighbours.
 */
import { StyleSheet } from 'react-native';

import { DomineRegular, theme } from '@/theme';

export const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: theme.PRIMARY_BG_COLOR },
  title: { fontFamily: DomineRegular, fontSize: 20 },
  body: { flex: 1 },
});
