/*
 * Sizes the picture by the screen through `share` and `shareOfHeight`, not by its file.
 */
import { StyleSheet } from 'react-native';

import { fixStyles, share, shareOfHeight } from '@/theme';

export const styles = StyleSheet.create({
  container: { paddingVertical: fixStyles.paddingV, marginHorizontal: share(10) },
  image: { width: share(22), height: shareOfHeight(11) },
});
