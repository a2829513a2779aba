/*
 * Default look of the heading block; the gap counts only when both texts are shown.
 */
import { StyleSheet } from 'react-native';

import { color, DomineBold, share } from '@/theme';

export const styles = StyleSheet.create({
  block: { marginHorizontal: share(6), marginVertical: share(3), gap: share(2) },
  heading: { fontFamily: DomineBold, fontSize: share(5), color: color._171717 },
  text: { fontSize: share(4), color: color._171717 },
});
