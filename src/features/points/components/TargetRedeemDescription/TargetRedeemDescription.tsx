/*
 * Lays out a numbered badge beside a line of description. The caller's styles come after the
 * built-in ones and so override them.
 */
import { type StyleProp, type TextStyle, View, type ViewStyle } from 'react-native';

import { Text } from '@/components/atoms/Text';

import { styles } from './styles';

interface TargetRedeemDescriptionProps {
  /**
   * The number printed in the badge, which is the place of the step and not a total.
   */
  count: number;
  description?: string;
  /**
   * Left out, the description wraps over as many lines as it needs.
   */
  numberOfLines?: number;
  style?: StyleProp<ViewStyle>;
  countStyle?: StyleProp<TextStyle>;
  textStyle?: StyleProp<TextStyle>;
  /**
   * Ends the test ids of the row, the badge and the text, so that several steps on one screen can
   * be told apart.
   */
  testID?: string;
}

/** One numbered step. */
export function TargetRedeemDescription({
  count,
  description,
  numberOfLines,
  style,
  countStyle,
  textStyle,
  testID = '',
}: TargetRedeemDescriptionProps) {
  return (
    <View testID={`target_redeem_description_card_${testID}`} style={[styles.row, style]}>
      <View testID={`target_redeem_description_card_image_${testID}`} style={styles.badge}>
        <Text style={[styles.count, countStyle]}>{count}</Text>
      </View>
      <Text
        testID={`target_redeem_description_card_text_${testID}`}
        numberOfLines={numberOfLines}
        style={[styles.text, textStyle]}
      >
        {description}
      </Text>
    </View>
  );
}
