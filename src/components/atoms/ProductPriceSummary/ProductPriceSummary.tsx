/*
 * Splits each row over two columns, titles in one and values in the other, so that each column is
 * as wide as its own texts need. Both columns walk the same list in the same order, and only the
 * equal line heights in the styles keep a title beside its value. A style that changes the height
 * of the titles must therefore change that of the values too.
 */
import { type StyleProp, type TextStyle, View, type ViewStyle } from 'react-native';

import { identified } from '@/components/atoms/identified';
import { Text } from '@/components/atoms/Text';

import { styles } from './styles';

export interface PriceSummaryRow {
  title: string;
  /** Formatted by the caller. */
  value?: string | number | null;
}

interface ProductPriceSummaryProps {
  data: readonly PriceSummaryRow[];
  /**
   * Drops the mark after each title: `Total` instead of `Total:`.
   */
  hideColon?: boolean;
  rowContainerStyle?: StyleProp<ViewStyle>;
  /** Of every title. */
  textContainerStyle?: StyleProp<TextStyle>;
  /** Of every value. */
  valueContainerStyle?: StyleProp<TextStyle>;
}

/** The money rows of a summary: titles in one column, values in the next. */
export function ProductPriceSummary({ data, hideColon = false, ...looks }: ProductPriceSummaryProps) {
  // The place in `data` serves as key and ends the test ids, so two rows may have the same title.
  // The first row gives `product_summary_title_0` and `product_summary_value_0`.
  const rows = data.map((row, place) => ({ ...row, place }));
  return (
    <View {...identified('product_summary_container')} style={[styles.block, looks.rowContainerStyle]}>
      <View testID="product_summary_title_container" style={styles.titles}>
        {rows.map(({ title, place }) => (
          <Text key={place} testID={`product_summary_title_${place}`} style={[styles.title, looks.textContainerStyle]}>
            {hideColon ? title : `${title}:`}
          </Text>
        ))}
      </View>
      <View testID="product_summary_value_container">
        {rows.map(({ value, place }) => (
          <Text key={place} testID={`product_summary_value_${place}`} style={[styles.value, looks.valueContainerStyle]}>
            {value}
          </Text>
        ))}
      </View>
    </View>
  );
}
