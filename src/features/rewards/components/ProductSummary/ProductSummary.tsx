/*
 * Renders a title and a value side by side, with a colon after the title unless the caller hides
 * it. The caller's styles come last in each style array, so they win over the defaults. With
 * showDetail false the container still renders, without either text.
 */
import type { StyleProp, TextStyle, ViewStyle } from 'react-native';
import { View } from 'react-native';

import { identified } from '@/components/atoms/identified';
import { Text } from '@/components/atoms/Text';

import { styles } from './styles';

interface ProductSummaryProps {
  /**
   * Undefined becomes an empty string, so a row without a title shows a lone colon unless
   * hideColon is set.
   */
  title?: string;
  value?: string;
  hideColon?: boolean;
  /** False leaves the row empty. */
  showDetail?: boolean;
  rowContainerStyle?: StyleProp<ViewStyle>;
  textContainerStyle?: StyleProp<TextStyle>;
  valueContainerStyle?: StyleProp<TextStyle>;
}

/** A title and its value in one row. */
export function ProductSummary({
  title = '',
  value,
  hideColon = false,
  showDetail = true,
  ...looks
}: ProductSummaryProps) {
  return (
    <View {...identified('product_summary_container')} style={[styles.row, looks.rowContainerStyle]}>
      {showDetail && (
        <>
          <Text testID="product_summary_title" style={[styles.title, looks.textContainerStyle]}>
            {hideColon ? title : `${title}:`}
          </Text>
          <Text testID="product_summary_value" style={[styles.value, looks.valueContainerStyle]}>
            {value}
          </Text>
        </>
      )}
    </View>
  );
}
