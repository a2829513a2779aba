/*
 * A title style shared by both banners, the bonus icon's size, and a border and background pair
 * for each kind of reward.
 */
import { StyleSheet } from 'react-native';

import { color, SourceSansProBold, share } from '@/theme';

export const styles = StyleSheet.create({
  icon: { width: share(6), height: share(6) },
  title: { fontFamily: SourceSansProBold },
  preOrder: { borderColor: color._FFB72D, backgroundColor: color._FFF8EC },
  bonus: { borderColor: color._French_Violet, backgroundColor: color._F7F2FD },
});
