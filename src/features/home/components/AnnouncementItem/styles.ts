import { StyleSheet } from 'react-native';

import { share } from '@/theme';

const margin = share(6);
const cardWidth = Math.round(share(100 / 1.4) + share(12));

export const widths = { sliderWidth: share(100), itemWidth: cardWidth + margin };

/** The carousel centres the place of a card, while the card itself begins where the rest of the screen does. */
const left = margin - (widths.sliderWidth - widths.itemWidth) / 2;

export const styles = StyleSheet.create({
  card: { marginLeft: left, marginRight: margin - left },
  /** As high as the cards that follow. */
  loader: { minHeight: share(118) },
});
