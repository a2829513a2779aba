/*
 * Lays out one credited checkout line: the picture, the name with whatever the caller places under
 * it, and at the right the amount and the quantity. The amount is shown as a deduction. The caller
 * supplies the formatted money and the test name, from which the names of the inner views are
 * built.
 */
import type { ReactNode } from 'react';
import { type StyleProp, View, type ViewStyle } from 'react-native';

import { FastImage } from '@/components/atoms/FastImage';
import { identified } from '@/components/atoms/identified';
import { ProductCardContentWrapper } from '@/components/atoms/ProductCardContentWrapper';
import { ProductCardWrapper } from '@/components/atoms/ProductCardWrapper';
import { QuantityFrame } from '@/components/atoms/QuantityFrame';
import { Text } from '@/components/atoms/Text';
import type { BasketProduct } from '@/pricing/basket/types';
import { sanitizeDisplayValue } from '@/utils/texts';

import { styles } from './styles';

interface CheckoutCreditLineProps {
  product: BasketProduct;
  quantity: number;
  /** What the store is credited for the line, as money. */
  total: string;
  /**
   * Reaches only the picture, as its outStock property; the texts keep their colours.
   */
  isGreyed?: boolean;
  /**
   * Must differ from line to line, since the inner views' identifiers are told apart by this
   * ending alone.
   */
  testID: string;
  /**
   * Applied after the frame's own style, so it can override the vertical padding.
   */
  style?: StyleProp<ViewStyle>;
  /** What stands under the name. */
  children?: ReactNode;
}

/** A line of the checkout for something that the store hands back. */
export function CheckoutCreditLine({
  product,
  quantity,
  total,
  isGreyed,
  testID,
  style,
  children,
}: CheckoutCreditLineProps) {
  // Joins a prefix and the line's testID: with testID "12", the prefix total_price_text gives
  // total_price_text_12.
  const named = (prefix: string) => identified(`${prefix}_${testID}`);
  // The minus sign is added here, so total must come without one: "5.00" is shown as " - 5.00".
  // The name is cut after two lines.
  return (
    <ProductCardWrapper wrapperStyle={[styles.frame, style]}>
      <ProductCardContentWrapper>
        <FastImage
          imagePath={product.imageUrl}
          outStock={isGreyed}
          imageWrapperStyle={styles.picture}
          testID={testID}
        />
        <View {...named('vw_checkout_product_detail')} style={styles.detail}>
          <View {...named('vw_checkout_product_left_detail')} style={styles.left}>
            <View {...named('vw_checkout_product_left_detail_title')}>
              <Text {...named('txt_checkout_product_left_detail_title')} numberOfLines={2} style={styles.name}>
                {`${sanitizeDisplayValue(product.displayName)} `}
              </Text>
            </View>
            {children}
          </View>
          <View {...named('vw_checkout_product_right_detail')} style={styles.right}>
            <Text {...named('total_price_text')} style={styles.total}>
              {` - ${total}`}
            </Text>
            <View {...named('vw_checkout_product_qty_container')}>
              <QuantityFrame quantity={quantity} style={styles.quantity} testID={testID} />
            </View>
          </View>
        </View>
      </ProductCardContentWrapper>
    </ProductCardWrapper>
  );
}
