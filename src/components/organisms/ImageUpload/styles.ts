/*
 * Styles for the photo field, sized with `share`.
 */
import { StyleSheet } from 'react-native';

import { color, share, theme } from '@/theme';

/**
 * `box` fixes the size and clips its content, so a photo that fills it at 100% gets the rounded
 * corners too.
 */
export const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: share(4) },
  box: {
    width: share(18),
    height: share(18),
    overflow: 'hidden',
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: share(3),
    backgroundColor: color._E5F1FB,
  },
  photo: { width: '100%', height: '100%' },
  camera: { color: theme.PRIMARY_COLOR },
  titleBox: { flexShrink: 1 },
  title: { fontSize: share(4.5), letterSpacing: 0 },
});
