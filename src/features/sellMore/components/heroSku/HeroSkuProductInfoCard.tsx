/*
 * Draws one row of a must-have challenge as a pressable card with picture, texts, basket control
 * and a status column. partsOf turns the row type, the permission and the row into flags, and the
 * markup follows them. The card opens nothing itself: it hands its row to onPress, and the owner
 * decides what happens. The exported component is memoised and carries the row types.
 */
import { memo } from 'react';
import { Pressable, TouchableOpacity, View } from 'react-native';

import { Button } from '@/components/atoms/Button';
import { FastImage } from '@/components/atoms/FastImage';
import { Icon } from '@/components/atoms/Icon';
import { Text } from '@/components/atoms/Text';
import { AddToBasket } from '@/features/basket/components/adding/AddToBasket';
import { type ChallengeRow, isGroup, partsOf, Types } from '@/features/sellMore/mustHaves/rows';
import { useTranslate } from '@/hooks/formats/useTranslate';
import { color, share } from '@/theme';

import { HeroSkuProductDetails, type HeroSkuRowProps } from './HeroSkuProductDetails';
import { styles } from './styles';

interface CardProps extends HeroSkuRowProps {
  /**
   * Gets the row as it came, a product or a group, so a handler that treats them differently has
   * to tell them apart.
   */
  onPress: (row: ChallengeRow) => void;
}

/**
 * Memo compares props shallowly, so an owner that passes a new onPress on each render makes all
 * its rows draw again.
 */
function Card({ type = Types.SKU_LIST, data, permission, onPress }: CardProps) {
  const { SellMoreViewTranslation: texts, Translate } = useTranslate();
  // The status column opens for a tick or a caption only. The order button stands inside it, so
  // orderNow without either of them draws nothing; with a caption it also changes the wording.
  const parts = partsOf(type, permission, data);
  // Undefined for a group, which therefore gets no basket control even if the flag is set, and
  // whose picture is not marked as out of stock.
  const product = isGroup(data) ? undefined : data;
  // Shared by the surface and the order button, so both lead to the same place.
  const press = () => onPress(data);

  // The surface is not accessible as a whole, because otherwise a screen reader would take the row
  // as one element and the buttons within could not be reached on their own. Rows in the group
  // popup are flat and the others raised. The tick's colour depends on orderPurchased, so a tick
  // alone does not mean that the row was bought. The status style is applied only with a caption.
  return (
    <TouchableOpacity
      testID="pic_group_product_popup"
      accessible={false}
      activeOpacity={0.9}
      onPress={press}
      style={type === Types.GROUP_SKU_LIST ? styles.flat : styles.raised}
    >
      <View testID={`vw_product_info_container_${data.id}`} style={styles.row}>
        <FastImage
          imagePath={data.imageUrl}
          outStock={!!product?.outStock}
          imageWrapperStyle={styles.picture}
          testID={String(data.id)}
        />
        <View
          testID={`vw_product_text_and_button_and_sold_in_multiple_unit_container_${data.id}`}
          style={styles.middle}
        >
          <HeroSkuProductDetails type={type} data={data} permission={permission} />
          {product && parts.addToBasket && (
            // Keeps a tap on the control's field, or just beside a button, from opening the product.
            <Pressable accessible={false} tabIndex={-1} onPress={() => {}}>
              <AddToBasket
                item={product}
                title={Translate.OrderView_product_catalogue_add_to_basket}
                translate={Translate}
                minusButtonTestID="decrease_product_quantity"
                plusButtonTestID="increase_product_quantity"
                textFieldTestID="change_product_quantity"
                testIDContext="hero_sku_product"
              />
            </Pressable>
          )}
        </View>
        {(parts.tick || parts.caption) && (
          <View style={parts.caption && styles.status}>
            {parts.tick && (
              <Icon
                type={Icon.Types.MaterialCommunityIcons}
                name="check-circle"
                size={share(8)}
                color={data.orderPurchased ? color._success : color._C4CBD2}
                testID="check_circle_image"
              />
            )}
            {parts.caption && (
              <Text testID="order_one_product_text" style={styles.caption}>
                {parts.orderNow ? texts.heroSkuCEDOGroupProductDescription : texts.heroSkuCEProductDescription}
              </Text>
            )}
            {parts.orderNow && (
              <Button
                title="Order Now"
                onPress={press}
                style={styles.orderNow}
                textStyle={styles.orderNowText}
                testID="btn_order_now"
              />
            )}
          </View>
        )}
      </View>
    </TouchableOpacity>
  );
}

/** A product or a group of a must-have challenge, and whether the store has bought it. */
export const HeroSkuProductInfoCard = Object.assign(memo(Card), { Types });
