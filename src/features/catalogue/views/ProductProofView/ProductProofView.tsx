/*
 * Shows a single product: picture, description, the control for the basket and the promotions that
 * `useProductProof` finds for it. The permission and the stock decide between the sold-out notice,
 * the basket control and neither. The picture's size follows from two measurements, the page and
 * the texts, which the layout callbacks feed back into `usePictureSize`.
 */
import { ScrollView, View } from 'react-native';

import { FastImage, SafeView, WavyBorder } from '@/components/atoms';
import { PrivacyPolicyFooter, ProductDescriptionCard, PromotionCarouselCard } from '@/components/molecules';
import { AddToBasket, Header } from '@/components/organisms';
import { useLanguage } from '@/content/useLanguage';
import { isBrowseOnly } from '@/features/catalogue/cards/isBrowseOnly';
import { controlIds } from '@/features/catalogue/components/cards/ProductInfoCard/shared';
import { widthsOfOne, widthsOfSeveral } from '@/features/catalogue/components/cards/PromotionCarouselCard/styles';
import { SoldOutNotice } from '@/features/catalogue/components/cards/SoldOutNotice';
import { useProductProof } from '@/features/catalogue/hooks/useProductProof';
import { useTranslate } from '@/hooks/formats/useTranslate';
import { barHeight } from '@/theme';

import { styles } from './styles';
import { usePictureSize } from './usePictureSize';

/** One product with its prices, the way into the basket, and the promotions that name it. */
export function ProductProofView() {
  const { Translate } = useTranslate();
  const { currentLanguageCode } = useLanguage();
  // `item` can be undefined, for instance while the catalogue has not brought the product yet. The
  // header is drawn even then, so the way back stays open.
  const { item, permission, isInTab, productPromotion, handlePromotionItemClick } = useProductProof();
  // A store that only browses sees neither the sold-out notice nor the basket control, whatever
  // the stock says.
  const canOrder = !isBrowseOnly(permission);
  // The picture gets the height that the texts leave, kept between `share(15)` and `share(60)`.
  // Say these are 60 and 240 and `share(4)` is 16: a page of 700 with 80 covered, an inset of 20
  // and texts of 400 leaves 184. Texts of 560 leave 24, which is raised to 60. Until the texts of
  // this product are measured, the largest size holds.
  const { pictureSize, onPageLayout, onTextsLayout } = usePictureSize(item?.id, isInTab ? barHeight : 0);

  // The key on the scroll view also mounts the texts anew for another product, so their height is
  // reported again under the new id. Stock has three cases: `true` gives the notice, `false` the
  // basket control, and `undefined` neither, because the control asks for exactly `false`.
  // Promotions take the narrow widths from two upwards; a single one has its own.
  return (
    <SafeView avoidsKeyboard testID="vw_product_proof_view_container" style={styles.screen}>
      <Header
        isLeftContainer
        isTextContainer
        isRightContainer
        headerText={Translate.Product_proof_header_label}
        containerStyle={styles.header}
      />
      {item && (
        <ScrollView
          // Another product in the same screen starts at the top.
          key={item.id}
          testID="scv_product_proof"
          onLayout={onPageLayout}
          keyboardShouldPersistTaps="handled"
          contentContainerStyle={[styles.content, isInTab && styles.aboveBar]}
        >
          <View testID="vw_product_proof_view_product_image_and_tag_container" style={styles.pictureBox}>
            <FastImage
              imagePath={item.imageUrl}
              outStock={item.outStock && canOrder}
              imageWrapperStyle={{ width: pictureSize, height: pictureSize }}
              testID={String(item.id)}
            />
          </View>
          <View onLayout={onTextsLayout}>
            {item.outStock && canOrder && (
              <View style={styles.section}>
                <SoldOutNotice title={Translate.Product_Out_Of_Stock} />
              </View>
            )}
            <View testID="vw_product_proof_view_product_description_container" style={styles.section}>
              <ProductDescriptionCard
                product={item}
                testID={item.id}
                translate={Translate}
                currentLanguageCode={currentLanguageCode}
                permission={permission}
              />
            </View>
            {item.outStock === false && canOrder && (
              <View testID="vw_product_proof_view_product_add_basket_container" style={styles.section}>
                <AddToBasket
                  {...controlIds}
                  testIDContext="product_proof"
                  item={item}
                  title={Translate.OrderView_product_catalogue_add_to_basket}
                  translate={Translate}
                  containerStyle={styles.control}
                  innerContainerStyle={styles.stepper}
                  btnStyle={styles.button}
                />
              </View>
            )}
          </View>
          <View testID="vw_product_promotion_view_product_promotion_container">
            {productPromotion.length > 0 && (
              <View testID="vw_product_promotion_view_product_promotion_carousel_card">
                <WavyBorder style={styles.border} />
                <PromotionCarouselCard
                  promotions={productPromotion}
                  onPress={handlePromotionItemClick}
                  widths={productPromotion.length > 1 ? widthsOfSeveral.narrow : widthsOfOne}
                />
              </View>
            )}
          </View>
          <PrivacyPolicyFooter />
        </ScrollView>
      )}
    </SafeView>
  );
}
