/*
 * Draws a red dot beside the given title, and puts the test id into the identifiers of the row and
 * the text, so notices with different ids can be told apart.
 */
import { View } from 'react-native';

import { identified } from '@/components/atoms/identified';
import { Text } from '@/components/atoms/Text';
import type { Id } from '@/pricing/products/types';

import { styles } from './styles';

export function SoldOutNotice({ title, testID = '' }: { title: string; testID?: Id }) {
  return (
    <View {...identified(`vw_checkout_product_out_of_stock_${testID}`)} style={styles.row}>
      <View style={styles.redDot} />
      <Text {...identified(`txt_checkout_product_out_of_stock_${testID}`)} style={styles.text}>
        {title}
      </Text>
    </View>
  );
}
