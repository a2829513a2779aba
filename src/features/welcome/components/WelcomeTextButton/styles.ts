/*
 * Styles the two pill buttons as inverses of each other: login has the secondary colour behind
 * primary text, register the reverse. Both share the border in the primary colour, so their
 * outlines match. The flexShrink on place lets the buttons give way when long labels crowd the
 * row.
 */
import { StyleSheet } from 'react-native';

import { SourceSansProSemiBold, share, theme } from '@/theme';

/**
 * The const assertion keeps '400' a literal type; widened to string, it wouldn't fit fontWeight
 * once spread into the styles below.
 */
const label = { fontFamily: SourceSansProSemiBold, fontWeight: '400' } as const;

export const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', justifyContent: 'center', gap: share(2.5) },
  place: { flexShrink: 1 },
  pill: {
    borderRadius: share(25),
    borderWidth: share(0.4),
    borderColor: theme.PRIMARY_COLOR,
    paddingHorizontal: share(4),
  },
  login: { backgroundColor: theme.SECONDARY_COLOR },
  loginText: { ...label, color: theme.PRIMARY_COLOR },
  register: { backgroundColor: theme.PRIMARY_COLOR },
  registerText: { ...label, color: theme.SECONDARY_COLOR },
  reduced: { fontSize: share(3.5) },
  separator: { fontSize: share(4), color: theme.SUBTITLE_COLOR },
});
