/*
 * Styles of the campaign's product screen, with its header layered above the list.
 */
import { StyleSheet } from 'react-native';

import { color, share } from '@/theme';

export const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: color._F3F5F6 },
  header: { zIndex: 1 },
  space: { height: share(6) },
});
