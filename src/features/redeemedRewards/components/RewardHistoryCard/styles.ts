/*
 * Styles for the history card; a code's line wraps, so long codes continue below their label.
 */
import { StyleSheet } from 'react-native';

import { color, share } from '@/theme';

export const styles = StyleSheet.create({
  card: { marginHorizontal: share(6), paddingVertical: share(4) },
  code: { flexDirection: 'row', flexWrap: 'wrap', columnGap: share(1) },
  link: { fontSize: share(3.5), lineHeight: share(5), color: color._0073DA },
});
