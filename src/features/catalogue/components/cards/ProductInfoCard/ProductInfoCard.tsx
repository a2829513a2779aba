/*
 * Draws one product of a list as a picture with labels, a block of texts and prices, and a part
 * below that leads to the basket or the product. The tier reached in the basket is looked up once
 * and handed to both the layered label and the prices, so the two agree. Picture, texts and the
 * lower part share one function for opening the product's page. The permission is passed down, and
 * here it also decides whether the product counts as sold out.
 */
import { memo } from 'react';
import { TouchableOpacity, View } from 'react-native';

import { FastImage } from '@/components/atoms/FastImage';
import { identified } from '@/components/atoms/identified';
import { views } from '@/config/routes/views';
import { useLayeredPrice } from '@/features/basket/hooks/usePromotionMarks';
import { isBrowseOnly } from '@/features/catalogue/cards/isBrowseOnly';
import { hasLayeredPromotion, hasOnlineFixedPromotion } from '@/features/catalogue/cards/promotionLabels';
import { ProductDiscountLabels } from '@/features/catalogue/components/cards/ProductDiscountLabels';
import { ProductTextContainer } from '@/features/catalogue/components/cards/ProductTextContainer';
import { SoldOutNotice } from '@/features/catalogue/components/cards/SoldOutNotice';
import { useCurrencyFormatter } from '@/hooks/formats/useCurrencyFormatter';
import { useNavigate } from '@/hooks/navigation/useNavigate';

import { RenderProductStatus } from './RenderProductStatus';
import { type ListCardProps, marginsOf } from './shared';
import { styles } from './styles';

/**
 * The product, its testID, the translations and the permission come from the shared list props.
 */
interface ProductInfoCardProps extends ListCardProps {
  currentLanguageCode?: string;
  /** A banner follows the last card, which then needs less room below. */
  hasFooter?: boolean;
  /** No margins at the sides. */
  noMarging?: boolean;
  /** On a screen outside the tabs, which have the product's page in their own stacks. */
  isOutsideTabs?: boolean;
}

/** One product of a list, with its labels, its prices and the way into the basket. */
export const ProductInfoCard = memo(function ProductInfoCard(props: ProductInfoCardProps) {
  const { data, testID, translate, permission, currentLanguageCode, hasFooter, noMarging } = props;
  const { RedirectToView } = useNavigate();
  const { currencyFormat } = useCurrencyFormatter();
  // The card is memoised, so a change in the basket reaches it through hooks such as this one and
  // not through its parent. Passing basket state in as a prop would draw each card again on every
  // change.
  const layeredPrice = useLayeredPrice(data);

  const isLayered = hasLayeredPromotion(data.discount);
  const isOnlineFixedPromo = hasOnlineFixedPromotion(data.discount);
  // A store that only browses cannot order, so it sees neither the dimmed picture nor the notice.
  const isSoldOut = data.outStock && !isBrowseOnly(permission);
  // Shared by the two sets of labels below. An online promotion removes the plain set, but a
  // layered promotion is still announced.
  const labels = { discount: data.discount, translate, currentLanguageCode, permission };
  // Outside the tabs the page is opened through a parent route, which also has to be told the
  // parent view.
  const openProduct = () =>
    props.isOutsideTabs
      ? RedirectToView(views.productProofParent, { productId: data.id, parent: views.activity })
      : RedirectToView(views.productProof, { productId: data.id });

  // The full-width style comes last so that it overrides the side margins before it. The status
  // part lies outside both touchable areas, so a press on its buttons does not also open the
  // product's page.
  return (
    <View
      {...identified(`vw_product_info_container_${testID}`)}
      style={[styles.card, styles.fixedHeight, marginsOf(props, hasFooter ? 7 : 33), noMarging && styles.fullWidth]}
    >
      <View {...identified(`vw_product_info_inner_container_${testID}`)} style={styles.row}>
        <TouchableOpacity {...identified('pic_redirect_to_proof')} onPress={openProduct}>
          <View {...identified(`vw_product_info_image_and_reward_points_container_${testID}`)}>
            <FastImage
              imagePath={data.imageUrl}
              outStock={isSoldOut}
              imageWrapperStyle={styles.picture}
              testID={String(testID)}
            />
            {!isOnlineFixedPromo && (
              <ProductDiscountLabels {...labels} containerStyle={[styles.labels, isLayered && styles.raised]} />
            )}
            {isLayered && (
              <ProductDiscountLabels
                {...labels}
                isLayeredPromo
                layeredPercentage={layeredPrice.discountPercent}
                containerStyle={styles.layeredLabel}
                rewardPointStyle={styles.orange}
              />
            )}
          </View>
        </TouchableOpacity>
        <View
          {...identified(`vw_product_text_and_button_and_sold_in_multiple_unit_container_${testID}`)}
          style={[styles.texts, data.outStock && styles.packed]}
        >
          <TouchableOpacity {...identified('pic_redirect_to_proof_1')} onPress={openProduct}>
            <ProductTextContainer
              data={data}
              translate={translate}
              permission={permission}
              layeredPrice={layeredPrice}
              currencyFormat={currencyFormat}
              isOnlineFixedPromo={isOnlineFixedPromo}
            />
          </TouchableOpacity>
          {isSoldOut && <SoldOutNotice title={translate.Product_Out_Of_Stock} testID={testID} />}
        </View>
      </View>
      <RenderProductStatus
        data={data}
        translate={translate}
        permission={permission}
        redirectToProductProof={openProduct}
      />
    </View>
  );
});
