/*
 * Lets the sheet grow with its content up to a maximum height. Panel and body may both shrink, so
 * long content is held within that limit while the header keeps its place. The gap at the bottom
 * is 32 on an iPhone and 24 elsewhere.
 */
import { StyleSheet } from 'react-native';

import { isIPhone } from '@/platform/isIPhone';
import { DomineBold, shareOfHeight, theme } from '@/theme';

export const styles = StyleSheet.create({
  panel: {
    flexShrink: 1,
    maxHeight: shareOfHeight(88),
    paddingTop: 24,
    paddingHorizontal: 24,
    borderTopLeftRadius: 16,
    borderTopRightRadius: 16,
    backgroundColor: theme.SECONDARY_COLOR,
  },
  header: { flexDirection: 'row', alignItems: 'center', gap: 16 },
  title: { flex: 1, fontFamily: DomineBold, fontSize: 20, lineHeight: 32, color: theme.PRIMARY_COLOR },
  border: { marginLeft: 0 },
  body: { flexShrink: 1, marginTop: 24, marginBottom: isIPhone() ? 32 : 24 },
});
