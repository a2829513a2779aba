/*
 * Draws a deposit item as a card, with its picture beside its texts and a stepper.
 * `ProductTextContainer` shows the price and `AddToBasket` changes the quantity, both working from
 * the same `data`. The card keeps no state of its own.
 */
import { memo } from 'react';
import { View } from 'react-native';

import { FastImage } from '@/components/atoms/FastImage';
import { identified } from '@/components/atoms/identified';
import { AddToBasket } from '@/features/basket/components/adding/AddToBasket';
import { type DepositProduct, depositLineId } from '@/features/basket/deposits/depositProduct';
import { ProductTextContainer } from '@/features/catalogue/components/cards/ProductTextContainer';
import { useCurrencyFormatter } from '@/hooks/formats/useCurrencyFormatter';
import type { Translations } from '@/translations/useTranslation';

import { styles } from './styles';

interface DepositInfoCardProps {
  /**
   * Compared by identity through `memo`, so a list that builds new objects on every render redraws
   * all its cards.
   */
  data: DepositProduct;
  /**
   * Position in the list; only the card at 0 gets a top margin.
   */
  index: number;
  testID: string;
  translate: Translations['Translate'];
  DepositTranslation: Translations['DepositTranslation'];
  permission?: string;
  /**
   * Handed on to the stepper and not used for the card's own layout.
   */
  isAfhStore?: boolean;
}

/** One rack or crate that the store can hand back. */
export const DepositInfoCard = memo(function DepositInfoCard({
  data,
  index,
  testID,
  translate,
  DepositTranslation,
  permission,
  isAfhStore,
}: DepositInfoCardProps) {
  const { currencyFormat } = useCurrencyFormatter();
  // The stepper gets an id from `depositLineId` besides the item, so the basket line is addressed
  // by that and not by the bare product id. The base price of the item is what is shown as its
  // deposit.
  return (
    <View {...identified(`vw_deposit_info_container_${testID}`)} style={[styles.card, index === 0 && styles.first]}>
      <View {...identified(`vw_deposit_info_image_and_reward_points_container_${testID}`)}>
        <FastImage imagePath={data.imageUrl} imageWrapperStyle={styles.picture} testID={testID} />
      </View>
      <View
        {...identified(`vw_deposit_text_and_button_and_sold_in_multiple_unit_container_${testID}`)}
        style={styles.texts}
      >
        <ProductTextContainer
          data={data}
          translate={translate}
          permission={permission}
          currencyFormat={currencyFormat}
          depositPrice={data.basePrice}
        />
        <AddToBasket
          id={depositLineId(data.id)}
          item={data}
          isDepositRack
          isAfhStore={isAfhStore}
          title={translate.Product_Deposit_Button_Title}
          translate={translate}
          DepositTranslation={DepositTranslation}
          testIDContext="deposit_info"
          minusButtonTestID="decrease_product_quantity"
          textFieldTestID="change_product_quantity"
          plusButtonTestID="increase_product_quantity"
        />
      </View>
    </View>
  );
});
