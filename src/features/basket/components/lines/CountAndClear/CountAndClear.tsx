import { type StyleProp, View, type ViewStyle } from 'react-native';

import { Button } from '@/components/atoms/Button';
import { ProductDisplayCountCard } from '@/components/atoms/ProductDisplayCountCard';

import { styles } from './styles';

interface CountAndClearProps {
  count: number;
  /** After the count. */
  text: string;
  clearTitle: string;
  /** Without it there is no button. */
  onClear?: () => void;
  style?: StyleProp<ViewStyle>;
}

/** Above a list of lines: how many units they are, and the button that removes them all. */
export function CountAndClear({ count, text, clearTitle, onClear, style }: CountAndClearProps) {
  return (
    <View style={[styles.row, style]}>
      <ProductDisplayCountCard productsCount={count} resultText={text} testID="cart_products" />
      {onClear && (
        <Button
          isTextButton
          title={clearTitle}
          onPress={() => onClear()}
          textStyle={styles.clear}
          testID="clear_basket"
        />
      )}
    </View>
  );
}
