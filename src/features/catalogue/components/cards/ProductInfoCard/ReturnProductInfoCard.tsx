/*
 * Draws a return card as a row, with the picture first and beside it the product's texts above the
 * basket control. Both of those children are told that this is a return, the texts through
 * `isReturnable` and the control through `isReturn`, so the two flags have to change together.
 */
import { memo } from 'react';
import { View } from 'react-native';

import { FastImage } from '@/components/atoms/FastImage';
import { identified } from '@/components/atoms/identified';
import { AddToBasket } from '@/features/basket/components/adding/AddToBasket';
import { ProductTextContainer } from '@/features/catalogue/components/cards/ProductTextContainer';
import { useCurrencyFormatter } from '@/hooks/formats/useCurrencyFormatter';

import { controlIds, type ListCardProps, marginsOf } from './shared';
import { styles } from './styles';

/** A product that the store can give back. */
export const ReturnProductInfoCard = memo(function ReturnProductInfoCard(props: ListCardProps) {
  // `index` and `dataLength` are not taken out here, because `marginsOf` reads them from the whole
  // `props`.
  const { data, testID, translate, permission } = props;
  const { currencyFormat } = useCurrencyFormatter();
  // With 7 as the room at the end, the first of three cards gets 5 above and 2.5 below, the last
  // gets 2.5 and 7, and a lone card gets 5 and 7. Without an index both margins are 2.5.
  return (
    <View {...identified(`vw_product_info_container_${testID}`)} style={[styles.card, marginsOf(props, 7)]}>
      <View {...identified(`vw_product_info_inner_container_${testID}`)} style={styles.row}>
        <View {...identified(`vw_product_info_image_and_reward_points_container_${testID}`)}>
          <FastImage imagePath={data.imageUrl} imageWrapperStyle={styles.picture} testID={String(testID)} />
        </View>
        <View
          {...identified(`vw_product_text_and_button_and_sold_in_multiple_unit_container_${testID}`)}
          style={styles.texts}
        >
          <ProductTextContainer
            isReturnable
            data={data}
            translate={translate}
            permission={permission}
            currencyFormat={currencyFormat}
          />
          <AddToBasket
            {...controlIds}
            isReturn
            item={data}
            title={translate.OrderView_add_return_product}
            translate={translate}
          />
        </View>
      </View>
    </View>
  );
});
