/*
 * Draws one gift as a row that has an add button while no unit is picked and a stepper afterwards.
 * It keeps no state: both controls report through `onQuantityChange`, and the row changes when the
 * caller passes an item with another quantity.
 */
import { View } from 'react-native';

import { Button } from '@/components/atoms/Button';
import { FastImage } from '@/components/atoms/FastImage';
import { identified } from '@/components/atoms/identified';
import { Text } from '@/components/atoms/Text';
import { IncrementCounter } from '@/features/basket/components/adding/IncrementCounter';
import { giftLooks } from '@/features/basket/gifts/giftLooks';
import type { Id } from '@/pricing/products/types';
import type { SelectedFreeProduct } from '@/pricing/promotions/types';

import { styles } from './styles';

interface FreebiesProductCardInfoProps {
  item: SelectedFreeProduct['product'];
  addBtnTitle: string;
  /**
   * Gets the gift's id with its new number of units. The button sends 1, and the stepper sends
   * whatever value it has reached, down to 0.
   */
  onQuantityChange(productId: Id, quantity: number): void;
  /**
   * Blocks further adding in both forms of the row, as a disabled button or through `disableAdd`.
   * It counts for the whole offer, so a gift with no units is locked too once the others use up
   * the limit.
   */
  isMaxLimitConsumed: boolean;
  currentLanguageCode: string;
}

/** One gift in the drawer, with the units picked of it. */
export function FreebiesProductCardInfo({
  item,
  addBtnTitle,
  onQuantityChange,
  isMaxLimitConsumed,
  currentLanguageCode,
}: FreebiesProductCardInfoProps) {
  // A gift that has never been picked may come without a quantity; it counts as 0 and gets the add
  // button.
  const { id, quantity = 0 } = item;
  const { name, picture } = giftLooks(item, currentLanguageCode);
  // Stepping down from 1 reports 0, and once that comes back in `item` the add button returns in
  // place of the stepper.
  return (
    <View {...identified(`vw_product_info_container_${id}`)} style={styles.card}>
      <View {...identified(`vw_product_info_inner_container_${id}`)} style={styles.row}>
        <FastImage
          imagePath={picture}
          outStock={Boolean(item.outStock)}
          imageWrapperStyle={styles.picture}
          testID={String(id)}
        />
        <View {...identified(`vw_product_text_and_button_${id}`)} style={styles.texts}>
          <Text {...identified(`txt_basket_product_left_detail_title_${id}`)} numberOfLines={2} style={styles.name}>
            {`${name} `}
          </Text>
          {quantity > 0 ? (
            <IncrementCounter
              key={id}
              value={quantity}
              minQuantity={0}
              multiplier={1}
              isInputEditable={false}
              disableAdd={isMaxLimitConsumed}
              changeCounter={next => onQuantityChange(id, next)}
              mainContainerStyle={styles.control}
              testID={`freeBiesProduct_increment_counter_card_${id}`}
            />
          ) : (
            <Button
              title={addBtnTitle}
              onPress={() => onQuantityChange(id, 1)}
              disabled={isMaxLimitConsumed}
              mainContainer={styles.control}
              style={[styles.add, isMaxLimitConsumed && styles.locked]}
              textStyle={isMaxLimitConsumed ? styles.lockedText : styles.addText}
              testID={`add_to_basket_btn_${id}`}
            />
          )}
        </View>
      </View>
    </View>
  );
}
