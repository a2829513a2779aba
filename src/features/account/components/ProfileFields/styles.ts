/*
 * Spacing for the fields; `shown` tightens read-only boxes so that their link sits close below.
 */
import { StyleSheet } from 'react-native';

import { share, theme } from '@/theme';

export const styles = StyleSheet.create({
  shown: { minHeight: 0, marginBottom: share(2) },
  link: { alignItems: 'flex-start', marginBottom: share(4) },
  note: { marginBottom: share(4), fontSize: share(3.5), color: theme.SUBTITLE_COLOR },
});
