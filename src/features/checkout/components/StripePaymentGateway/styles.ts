/*
 * Layout styles sized by the theme; the content's bottom padding adds barHeight, keeping that much
 * room below its end.
 */
import { StyleSheet } from 'react-native';

import { barHeight, color, share, shareOfHeight } from '@/theme';

export const styles = StyleSheet.create({
  content: { paddingTop: share(2), paddingBottom: barHeight + share(6) },
  name: { width: 'auto', marginVertical: share(2), marginHorizontal: share(6) },
  page: { minHeight: shareOfHeight(65) },
  ground: { backgroundColor: color._F3F5F6 },
});
