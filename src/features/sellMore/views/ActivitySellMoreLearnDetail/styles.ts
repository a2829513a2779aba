/*
 * Sizes the picture in the page and, separately, the box it gets when zoomed.
 */
import { StyleSheet } from 'react-native';

import { share } from '@/theme';

/**
 * The hidden overflow lets the rounded corners clip the picture.
 */
export const styles = StyleSheet.create({
  picture: {
    height: share(50),
    overflow: 'hidden',
    marginHorizontal: share(6),
    marginTop: share(5),
    borderRadius: share(5),
  },
  download: { marginHorizontal: share(6), marginTop: share(5) },
  zoomed: { width: share(100), height: share(57) },
});
