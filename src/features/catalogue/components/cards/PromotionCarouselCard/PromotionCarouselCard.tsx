/*
 * Shows promotions as a carousel of banners with the picture above the texts. The outer component
 * keeps the carousel's settings for itself and spreads the other props over each item, which is
 * exported to be drawn alone as well. An item looks up its promotion's rule and its banner's
 * colours, then places the texts in a `BannerFrame`. The tag goes to the frame's card here, and
 * not to `PromotionCardContent`.
 */
import { memo } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';

import { Carousel } from '@/components/atoms/Carousel';
import { useLanguage } from '@/content/useLanguage';
import { getPromotionBannerColors } from '@/features/catalogue/promotions/bannerColours';
import type { PromotionContentItem } from '@/features/catalogue/promotions/promotionPage';
import { isOfType } from '@/pricing/promotions/promotionFields';
import { PromotionType } from '@/pricing/promotions/vocabulary';

import { autoplayInterval, BannerFrame, type BannerProps } from './BannerFrame';
import { PromotionCardContent } from './PromotionCardContent';
import { styles } from './styles';
import { useRule } from './usePromotionCardContent';

interface ItemProps extends BannerProps {
  isDescription?: boolean;
  itemCarouselCardStyle?: StyleProp<ViewStyle>;
  imageContainerStyle?: StyleProp<ViewStyle>;
  imageStyle?: StyleProp<ViewStyle>;
  actionButtonStyle?: StyleProp<ViewStyle>;
}

/** A banner with its picture on top. */
export const PromotionCarouselCardItem = memo(function PromotionCarouselCardItem({
  isDescription = true,
  itemCarouselCardStyle,
  imageContainerStyle,
  imageStyle,
  actionButtonStyle,
  ...banner
}: ItemProps) {
  // Read here but left inside `banner`, because `BannerFrame` needs the item too.
  const { item } = banner;
  const { currentLanguageCode } = useLanguage();
  // The rule can be missing, so the test of its type below runs only when there is one.
  const rule = useRule(item.promotionID);
  // A transparent banner gets its outline after the caller's card style, so the outline wins.
  // `BannerFrame` adds the highlight later still: an active transparent banner therefore ends with
  // a border of 0.5 instead of 0.25, and an elevation of 12 instead of 0.
  const { isTransparent } = getPromotionBannerColors(item.parameters);
  return (
    <BannerFrame
      {...banner}
      testID={`promotion_carousel_card_item_${item.id}`}
      isCovering
      tagTitle={item.title?.[currentLanguageCode]}
      isBxGyPoints={rule && isOfType(PromotionType.BxGyPoints)(rule)}
      cardStyle={[styles.card, itemCarouselCardStyle, isTransparent && styles.outlined]}
      imageContainerStyle={[styles.pictureBox, imageContainerStyle]}
      imageStyle={[styles.picture, imageStyle]}
    >
      <PromotionCardContent promotion={item} isDescription={isDescription} actionButtonStyle={actionButtonStyle} />
    </BannerFrame>
  );
});

/**
 * `item` is left out because the carousel supplies it for each entry of `promotions`.
 */
interface PromotionCarouselCardProps extends Omit<ItemProps, 'item'> {
  promotions: PromotionContentItem[];
  widths?: { sliderWidth: number; itemWidth: number };
  loop?: boolean;
  autoplay?: boolean;
  /** Of the card shown first. */
  activeSlideIndex?: number;
  containerStyle?: StyleProp<ViewStyle>;
  paginationStyle?: StyleProp<ViewStyle>;
}

/** Banners of promotions to swipe through. */
export const PromotionCarouselCard = memo(function PromotionCarouselCard({
  promotions,
  widths,
  loop,
  autoplay,
  activeSlideIndex,
  containerStyle,
  paginationStyle,
  ...card
}: PromotionCarouselCardProps) {
  // Pagination is on from two promotions upwards; a single banner, like an empty list, has no
  // dots.
  return (
    <Carousel
      data={promotions}
      carouselItem={({ item }) => <PromotionCarouselCardItem {...card} item={item} />}
      widths={widths}
      loop={loop}
      autoplay={autoplay}
      autoplayInterval={autoplayInterval}
      firstItem={activeSlideIndex}
      containerStyle={containerStyle}
      isPagination={promotions.length > 1}
      paginationStyle={[styles.dots, paginationStyle]}
    />
  );
});
