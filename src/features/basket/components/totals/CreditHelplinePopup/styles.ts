/*
 * Colours the helpline popup and sizes its picture.
 */
import { StyleSheet } from 'react-native';

import { color, share, theme } from '@/theme';

/**
 * Kept as a plain object because the popup takes both the object and its bare colour.
 */
export const ground = { backgroundColor: color._f2f8fd };

export const styles = StyleSheet.create({
  picture: { width: share(80) },
  title: { color: theme.PRIMARY_COLOR },
  dark: { color: color._171717 },
  call: { backgroundColor: theme.PRIMARY_COLOR },
  callText: { color: theme.SECONDARY_COLOR },
});
