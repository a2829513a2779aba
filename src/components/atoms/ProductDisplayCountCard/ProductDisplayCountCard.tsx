import { memo } from 'react';
import { type StyleProp, View, type ViewStyle } from 'react-native';

import { identified } from '@/components/atoms/identified';
import { Text } from '@/components/atoms/Text';

import { styles } from './styles';

interface ProductDisplayCountCardProps {
  productsCount: number | string;
  /** What is counted, in the form that the number needs. */
  resultText?: string;
  testID?: string;
  containerStyle?: StyleProp<ViewStyle>;
}

/** The line above a list that says how long it is. */
export const ProductDisplayCountCard = memo(function ProductDisplayCountCard({
  productsCount,
  resultText,
  testID = '',
  containerStyle,
}: ProductDisplayCountCardProps) {
  return (
    <View {...identified(`product_display_count_card${testID}`)} style={[styles.row, containerStyle]}>
      <Text testID={`product_display_count_price${testID}`} style={styles.count}>
        {String(productsCount)}
      </Text>
      <Text testID={`product_display_count_text${testID}`} style={styles.text}>
        {resultText}
      </Text>
    </View>
  );
});
