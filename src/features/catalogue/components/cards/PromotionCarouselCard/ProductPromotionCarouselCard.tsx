/*
 * Feeds promotions to a `Carousel` and draws each one as a flat banner. The outer component keeps
 * the carousel's settings and spreads the rest over each item, which gives `BannerFrame` the
 * promotion and its press handler. The language passed in serves the tag alone, since
 * `PromotionCardContent` reads the language for its texts from `useLanguage`.
 */
import { memo } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';

import { Carousel } from '@/components/atoms/Carousel';
import type { PromotionContentItem } from '@/features/catalogue/promotions/promotionPage';

import { autoplayInterval, BannerFrame, type BannerProps } from './BannerFrame';
import { PromotionCardContent } from './PromotionCardContent';
import { flat } from './styles';

interface ItemProps extends Pick<BannerProps, 'item' | 'onPress'> {
  currentLanguageCode: string;
  isPromotionCatalogue?: boolean;
}

/**
 * The memo compares the props one by one, so it spares a redraw only while the caller keeps the
 * same `onPress` function.
 */
const ProductPromotionCarouselCardItem = memo(function ProductPromotionCarouselCardItem({
  currentLanguageCode,
  isPromotionCatalogue = false,
  ...banner
}: ItemProps) {
  // The tag goes to the texts and not to the frame, so it stands below them; without a title in
  // this language there is no tag.
  return (
    <BannerFrame
      {...banner}
      testID="promotion_carousel_card_item_touchable"
      cardStyle={flat.card}
      imageContainerStyle={flat.pictureBox}
      imageStyle={flat.picture}
    >
      <PromotionCardContent
        promotion={banner.item}
        tagTitle={banner.item.title?.[currentLanguageCode]}
        textContainer={flat.texts}
        titleStyle={isPromotionCatalogue && flat.tightTitle}
      />
    </BannerFrame>
  );
});

interface ProductPromotionCarouselCardProps extends Omit<ItemProps, 'item'> {
  promotions: PromotionContentItem[];
  activeSlideIndex?: number;
  paginationStyle?: StyleProp<ViewStyle>;
}

/** Flat banners of promotions: the texts on the left, the picture on the right. */
export function ProductPromotionCarouselCard({
  promotions,
  activeSlideIndex,
  paginationStyle,
  ...card
}: ProductPromotionCarouselCardProps) {
  return (
    <Carousel
      data={promotions}
      carouselItem={({ item }) => <ProductPromotionCarouselCardItem {...card} item={item} />}
      autoplayInterval={autoplayInterval}
      firstItem={activeSlideIndex}
      paginationStyle={paginationStyle}
    />
  );
}
