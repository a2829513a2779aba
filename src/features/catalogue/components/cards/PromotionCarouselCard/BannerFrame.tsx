/*
 * Wraps a `CarouselCard` in a pressable frame and supplies what it takes from the promotion: the
 * fill colour, the first image and the highlight of an active promotion. The other props pass
 * through to the card, save for two styles that are merged with the fill. Their order matters: the
 * fill wins over the given card style, but the given image container style wins over the fill.
 */
import type { ComponentProps } from 'react';
import { Pressable, type StyleProp, View, type ViewStyle } from 'react-native';

import { CarouselCard } from '@/components/atoms/CarouselCard';
import { getPromotionBannerColors } from '@/features/catalogue/promotions/bannerColours';
import type { PromotionContentItem } from '@/features/catalogue/promotions/promotionPage';
import type { Id } from '@/pricing/products/types';

import { styles } from './styles';

export const autoplayInterval = 6000;

export interface BannerProps {
  item: PromotionContentItem;
  onPress: (promotionID: Id) => void;
  /** Fills the highlighted card where its banner has no colour. */
  optionalBackgroundColor?: string;
  itemContainerStyle?: StyleProp<ViewStyle>;
}

type BannerFrameProps = BannerProps & ComponentProps<typeof CarouselCard> & { testID: string };

/** A card in its banner's colour, all of which opens the promotion. */
export function BannerFrame({
  item,
  onPress,
  optionalBackgroundColor,
  itemContainerStyle,
  testID,
  ...card
}: BannerFrameProps) {
  const { promotionID, isPromotionActive, parameters, images } = item;
  const { backgroundColor } = getPromotionBannerColors(parameters);
  // An empty colour counts as none, because `||` passes over it. An inactive promotion without a
  // colour stays transparent even when the optional colour is given.
  const fill = { backgroundColor: backgroundColor || (isPromotionActive && optionalBackgroundColor) || 'transparent' };
  // Only an undefined id is held back, so an id of 0 still opens its promotion.
  const open = () => promotionID !== undefined && onPress(promotionID);

  // `accessible={false}` keeps the pressable from becoming one single element for screen readers,
  // which would hide the button inside the card.
  return (
    <View
      testID="carousel-product-card-container"
      accessibilityLabel="carousel-product-card-container_access"
      style={[styles.outer, itemContainerStyle]}
    >
      <Pressable testID={testID} accessible={false} style={styles.touchable} onPress={open}>
        <CarouselCard
          {...card}
          imageUri={images[0]?.image}
          onImagePress={open}
          cardStyle={[card.cardStyle, fill, isPromotionActive && styles.highlighted]}
          imageContainerStyle={[fill, card.imageContainerStyle]}
        />
      </Pressable>
    </View>
  );
}
