/*
 * Styles of the slide landing page; register is laid over pill and swaps the outlined look for a
 * white fill.
 */
import { StyleSheet } from 'react-native';

import { color, SourceSansProSemiBold, share } from '@/theme';

/**
 * The const assertion keeps '400' a literal, as fontWeight accepts no plain string.
 */
const label = { fontFamily: SourceSansProSemiBold, fontWeight: '400' } as const;

export const styles = StyleSheet.create({
  content: { flex: 1 },
  language: { marginTop: share(12) },
  slides: { flex: 1 },
  buttons: { gap: 16, marginTop: 8, marginHorizontal: 24, marginBottom: 16 },
  pill: { borderRadius: share(25), borderWidth: 2, borderColor: color._WHITE },
  loginText: { ...label, color: color._WHITE },
  register: { backgroundColor: color._WHITE },
  registerText: { ...label, color: color._0073DA },
});
