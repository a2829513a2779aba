/*
 * Sizes the carousel, its slides and the zoomed picture.
 */
import { StyleSheet } from 'react-native';

import { share, shareOfHeight } from '@/theme';

/**
 * Dividing by 1.8 makes a slide about 56% of the slider's width, so its neighbours show.
 */
export const widths = { sliderWidth: share(100), itemWidth: Math.round(share(100) / 1.8) };

export const styles = StyleSheet.create({
  stage: { flex: 1, justifyContent: 'center' },
  slide: { width: widths.itemWidth, height: shareOfHeight(50) },
  border: { marginLeft: 0 },
  zoomed: { width: share(70), height: shareOfHeight(70) },
});
