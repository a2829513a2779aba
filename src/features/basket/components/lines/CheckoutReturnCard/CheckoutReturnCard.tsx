/*
 * Draws a returned product at checkout by passing its total to `CheckoutCreditLine` and its facts
 * as children: size, price, tax and the contents of a case. The texts differ only in prefix and
 * content, so they all go through one helper.
 */
import { type StyleProp, View, type ViewStyle } from 'react-native';

import { identified } from '@/components/atoms/identified';
import { Text } from '@/components/atoms/Text';
import { CheckoutCreditLine } from '@/features/basket/components/totals/CheckoutCreditLine';
import type { CartProduct } from '@/pricing/basket/types';
import type { MoneyText } from '@/pricing/products/types';
import type { Translations } from '@/translations/useTranslation';

import { styles } from './styles';

interface CheckoutReturnCardProps {
  data: Pick<CartProduct, 'product' | 'quantity' | 'derivedNetPrice'>;
  currencyFormat: MoneyText;
  translate: Translations['Translate'];
  testID: string;
  style?: StyleProp<ViewStyle>;
}

export function CheckoutReturnCard({ data, currencyFormat, translate, testID, style }: CheckoutReturnCardProps) {
  const { product, quantity, derivedNetPrice } = data;
  // Without a multiplier the product counts as one unit, and the whole case block is left out,
  // unit price included.
  const { VAT, discountedBasePrice, conversionMultiplierToBase: units = 1 } = product;
  // Keeps each fact to a single row; a longer text is cut off instead of wrapping.
  const line = (prefix: string, text: string | null | undefined) => (
    <Text {...identified(`${prefix}_${testID}`)} numberOfLines={1} style={styles.fact}>
      {text}
    </Text>
  );
  // With 6 units and a unit price the block holds two texts, and without that price only the
  // units. A VAT that is missing or 0 gives no tax text.
  return (
    <CheckoutCreditLine
      product={product}
      quantity={quantity}
      total={currencyFormat(derivedNetPrice)}
      testID={testID}
      style={style}
    >
      {line('txt_checkout_product_left_detail_title', product.displaySize)}
      {line('total_price_text', product.netPrice)}
      {Number(VAT) > 0 && line('txt_checkout_product_pricing_tax', `${VAT}% ${translate.Product_Tax}`)}
      {units > 1 && (
        <View {...identified(`vw_checkout_product_pricing_units_${testID}`)}>
          {line(
            'txt_checkout_product_pricing_units',
            `${units} ${translate.Product_Per_Units} ${translate.Product_Case}`,
          )}
          {!!discountedBasePrice &&
            line(
              'price_per_unit_text',
              `${discountedBasePrice}/${translate.OrderView_product_catalogue_units_per_case}`,
            )}
        </View>
      )}
    </CheckoutCreditLine>
  );
}
