/*
 * Joins one product's picture, the labels over it and the content below into a carousel card. It
 * works out the layered price once and hands it to both the labels and the content. Picture and
 * button lead to the same product page, but only the picture also changes the selected category
 * type.
 */
import { memo } from 'react';
import { View } from 'react-native';

import { CarouselCard } from '@/components/atoms/CarouselCard';
import { views } from '@/config/routes/views';
import { useProductCounter } from '@/features/basket/hooks/useProductCounter';
import { useLayeredPrice } from '@/features/basket/hooks/usePromotionMarks';
import { hasLayeredPromotion } from '@/features/catalogue/cards/promotionLabels';
import { ProductDiscountLabels } from '@/features/catalogue/components/cards/ProductDiscountLabels';
import { useNavigate } from '@/hooks/navigation/useNavigate';
import type { OrderProduct } from '@/pricing/products/types';

import { ProductCardContent } from './ProductCardContent';
import { marginsOf, styles } from './styles';
import type { CardSettings } from './types';

/**
 * The settings come from the carousel and are the same for each card. The fields added here differ
 * from card to card.
 */
interface ColumnItemProps extends CardSettings {
  /** The page that the card stands on, and its place there. */
  item: OrderProduct[];
  /**
   * Counted from 0 within the page. Together with the page's length it decides which margins are
   * the outer ones.
   */
  index: number;
  product: OrderProduct;
}

export const ProductCarouselCardColumnItem = memo(function ProductCarouselCardColumnItem({
  item: page,
  index,
  product,
  ...settings
}: ColumnItemProps) {
  const { translate, currentLanguageCode, permission } = settings;
  const { RedirectToView } = useNavigate();
  const { handleSetSelectedCategoryType, selectedRouteTypeId } = useProductCounter();
  const layeredPrice = useLayeredPrice(product);
  const isLayered = hasLayeredPromotion(product.discount);
  // Shared by both label groups below, so they differ only in what the layered one adds.
  const labels = { discount: product.discount, translate, currentLanguageCode, permission };

  const showProduct = () => RedirectToView(views.productProof, { productId: product.id });
  // Selects the product's category type and passes the current route type along with it. The
  // button in the content uses showProduct alone and leaves the selection as it is.
  const pressPicture = () => {
    showProduct();
    handleSetSelectedCategoryType(product.categoryType, { routeTypeId: selectedRouteTypeId });
  };

  // The caller's styles stand last in each array and so override the card's own. A missing picture
  // address is turned from null into undefined. The second label group appears only for a layered
  // promotion.
  return (
    <CarouselCard
      imageUri={product.imageUrl ?? undefined}
      onImagePress={pressPicture}
      cardStyle={[styles.card, marginsOf(index, page.length), settings.cardStyle]}
      imageContainerStyle={[styles.pictureBox, settings.imageContainerStyle]}
      imageStyle={[styles.picture, settings.imageStyle]}
    >
      <View style={styles.overPicture}>
        <ProductDiscountLabels {...labels} />
        {isLayered && (
          <ProductDiscountLabels
            {...labels}
            isLayeredPromo
            layeredPercentage={layeredPrice.discountPercent}
            rewardPointStyle={styles.orange}
          />
        )}
      </View>
      <ProductCardContent {...settings} orderProduct={product} layeredPrice={layeredPrice} onShow={showProduct} />
    </CarouselCard>
  );
});
