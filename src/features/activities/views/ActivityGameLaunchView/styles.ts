/*
 * Styles shared by the launch screen, which uses the rules and border, and the web page, which
 * uses the rest.
 */
import { StyleSheet } from 'react-native';

import { color, share } from '@/theme';

export const styles = StyleSheet.create({
  rules: { flex: 1, gap: share(3), marginTop: share(3), marginHorizontal: share(6) },
  border: { marginLeft: 0 },
  rulesText: { fontSize: share(4.25), lineHeight: share(6.5), textAlign: 'center', color: color._WHITE },
  fill: { flex: 1 },
  collapsed: { width: 0, height: 0, overflow: 'hidden' },
  corner: { position: 'absolute' },
  arrow: { padding: share(4), fontSize: share(7.5) },
});
