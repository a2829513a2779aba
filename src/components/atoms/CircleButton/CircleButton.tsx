/*
 * Draws an icon in a ring and passes each press on in two ways: to onEachPress at once, and to
 * onPress through useLastOfBurst, which waits until 100 ms go by without another press.
 */
import {
  type GestureResponderEvent,
  type StyleProp,
  type TextStyle,
  TouchableOpacity,
  View,
  type ViewStyle,
} from 'react-native';

import { Icon, type IconSet } from '@/components/atoms/Icon';
import { identified } from '@/components/atoms/identified';

import { styles } from './styles';
import { useLastOfBurst } from './useLastOfBurst';

interface CircleButtonProps<Glyph extends string> {
  onPress?: (event: GestureResponderEvent) => void;
  /** Does not wait for the last of quick presses. */
  onEachPress?: () => void;
  iconType: IconSet<Glyph>;
  /**
   * NoInfer leaves it to iconType to settle the names, so one that the set lacks is a type error.
   */
  iconName: NoInfer<Glyph>;
  iconStyle?: StyleProp<TextStyle>;
  containerStyle?: StyleProp<ViewStyle>;
  testID?: string;
}

/** A small round button. Quick presses in a row count as one. */
export function CircleButton<Glyph extends string>({
  onPress,
  onEachPress,
  iconType,
  iconName,
  iconStyle,
  containerStyle,
  testID = '',
}: CircleButtonProps<Glyph>) {
  const press = useLastOfBurst(onPress);
  return (
    <TouchableOpacity
      onPress={event => {
        // Three quick presses call onEachPress three times, but onPress once, with the event of
        // the third.
        onEachPress?.();
        press(event);
      }}
      testID={`circle_btn_${testID}`}
      accessibilityLabel={`circle_btn__${testID}`}
    >
      <View {...identified(`vw_circle_btn_${testID}`)} style={[styles.circle, containerStyle]}>
        <Icon type={iconType} name={iconName} style={[styles.icon, iconStyle]} testID={`icon_${testID}`} />
      </View>
    </TouchableOpacity>
  );
}
