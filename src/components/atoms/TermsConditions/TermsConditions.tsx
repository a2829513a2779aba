/*
 * Draws a line of small print that may end in a link. Both styles from the caller are applied
 * after the shared and local ones, so they win.
 */
import { type StyleProp, type TextStyle, View, type ViewStyle } from 'react-native';

import { identified } from '@/components/atoms/identified';
import { Text } from '@/components/atoms/Text';
import { commonFormStyles } from '@/theme';

import { styles } from './styles';

interface TermsConditionsProps {
  content?: string;
  /** The link at the end of the line. */
  subTitle?: string;
  onPress?: () => void;
  style?: StyleProp<ViewStyle>;
  propTextStyle?: StyleProp<TextStyle>;
}

/** The small print at the foot of an order. */
export function TermsConditions({ content, subTitle, onPress, style, propTextStyle }: TermsConditionsProps) {
  // The link is a text nested in the other one, so it wraps along with the sentence. The space
  // before it is added here, and an undefined or empty `subTitle` leaves out both.
  return (
    <View {...identified('vw_term_condition')} style={[commonFormStyles.resetContainer, styles.box, style]}>
      <Text testID="txt_term_condition_text" style={[commonFormStyles.textStyle, styles.text, propTextStyle]}>
        {content}
        {!!subTitle && (
          <Text testID="txt_term_condition_subTitle_text" style={styles.link} onPress={onPress}>
            {` ${subTitle}`}
          </Text>
        )}
      </Text>
    </View>
  );
}
