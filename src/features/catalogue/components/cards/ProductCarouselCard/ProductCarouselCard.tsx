/*
 * Shows products page by page in a Carousel. The caller has already grouped them into pages, and
 * each page lays its products out as cards side by side. Settings for the cards travel unchanged
 * from the carousel through the page to each card.
 */
import { memo } from 'react';
import { type StyleProp, View, type ViewStyle } from 'react-native';

import { Carousel } from '@/components/atoms/Carousel';
import type { OrderProduct } from '@/pricing/products/types';

import { ProductCarouselCardColumnItem } from './ProductCarouselCardColumnItem';
import { styles } from './styles';
import type { CardSettings } from './types';

interface PageSettings extends CardSettings {
  /** Of every page. */
  containerStyle?: StyleProp<ViewStyle>;
}

/**
 * Takes the page under the name item and passes it on, because a card needs the page's length for
 * its margins.
 */
const ProductCarouselCardItem = memo(function ProductCarouselCardItem({
  item: page,
  containerStyle,
  ...settings
}: PageSettings & { item: OrderProduct[] }) {
  // A page with a single product takes 48% of the width instead of all of it. The caller's
  // containerStyle comes last and wins.
  return (
    <View
      testID="carousel-product-card-container"
      style={[styles.page, page.length === 1 && styles.halfPage, containerStyle]}
    >
      {page.map((product, index) => (
        <ProductCarouselCardColumnItem key={product.id} {...settings} item={page} product={product} index={index} />
      ))}
    </View>
  );
});

interface ProductCarouselCardProps extends PageSettings {
  /** Pages of one or two products. */
  products: OrderProduct[][];
  loop?: boolean;
  autoplay?: boolean;
}

/** Products to swipe through, and to order right there. */
export const ProductCarouselCard = memo(function ProductCarouselCard({
  products,
  loop = true,
  autoplay = true,
  ...settings
}: ProductCarouselCardProps) {
  // A single page gets no pagination, since there is nothing to move to.
  return (
    <Carousel
      data={products}
      loop={loop}
      autoplay={autoplay}
      isPagination={products.length > 1}
      carouselItem={({ item }) => <ProductCarouselCardItem {...settings} item={item} />}
    />
  );
});
