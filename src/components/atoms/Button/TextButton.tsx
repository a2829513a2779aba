/*
 * Draws a title in the look of a link inside a touchable. Button hands over to it when
 * `isTextButton` is set and `bottom` is not, with the test ID already joined to its context. That
 * ID goes on the outer view, while the text keeps a fixed one.
 */
import {
  type GestureResponderEvent,
  type StyleProp,
  type TextStyle,
  TouchableOpacity,
  View,
  type ViewStyle,
} from 'react-native';

import { identified } from '@/components/atoms/identified';
import { Text } from '@/components/atoms/Text';

import { styles } from './styles';

interface TextButtonProps {
  title?: string;
  onPress?: (event: GestureResponderEvent) => void;
  disabled?: boolean;
  numberOfLines?: number;
  textStyle?: StyleProp<TextStyle>;
  containerStyle?: StyleProp<ViewStyle>;
  testID: string;
}

/** The look of a link. */
export function TextButton({
  title,
  onPress,
  disabled,
  numberOfLines,
  textStyle,
  containerStyle,
  testID,
}: TextButtonProps) {
  // `containerStyle` lands on the touchable, not on the outer view, so padding passed there widens
  // the area that reacts to a press.
  return (
    <View testID={testID} accessibilityLabel={testID}>
      <TouchableOpacity {...identified('vw_text_button')} style={containerStyle} disabled={disabled} onPress={onPress}>
        <Text
          testID="txt_text_button"
          style={[styles.textButton, textStyle]}
          numberOfLines={numberOfLines}
          ellipsizeMode="tail"
        >
          {title}
        </Text>
      </TouchableOpacity>
    </View>
  );
}
