/*
 * Shows a quantity after its translated word, as one text in a box. A number, a string and a
 * missing quantity all go to `decimalFormat` as they are, so that hook decides what each of them
 * looks like. The caller's `testID` is a suffix of both ids: `_1` gives `txt_qty_1`.
 */
import { type StyleProp, View, type ViewStyle } from 'react-native';

import { identified } from '@/components/atoms/identified';
import { Text } from '@/components/atoms/Text';
import { useCurrencyFormatter } from '@/hooks/formats/useCurrencyFormatter';
import { useTranslate } from '@/hooks/formats/useTranslate';

import { styles } from './styles';

interface QuantityFrameProps {
  quantity?: number | string;
  style?: StyleProp<ViewStyle>;
  testID?: string;
}

/** How many pieces a line of an order has. Those of a past order can be a fraction. */
export function QuantityFrame({ quantity, style, testID = '' }: QuantityFrameProps) {
  const { Translate } = useTranslate();
  const { decimalFormat } = useCurrencyFormatter();
  return (
    <View {...identified(`vw_qty_frame_wrapper${testID}`)} style={[styles.frame, style]}>
      <Text accessible testID={`txt_qty${testID}`} style={styles.text}>
        {`${Translate.Product_Quantity}: ${decimalFormat(quantity)}`}
      </Text>
    </View>
  );
}
