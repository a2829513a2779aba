/*
 * Draws a pill with a title, a value after it and a close icon, all inside one touchable. The icon
 * has no handler of its own, so the caller learns of a tap but not of where it fell. No state is
 * kept: taking the chip away is up to the caller.
 */
import { type StyleProp, type TextStyle, TouchableOpacity, View, type ViewStyle } from 'react-native';

import { Icon } from '@/components/atoms/Icon';
import { identified } from '@/components/atoms/identified';
import { Text } from '@/components/atoms/Text';
import { Capitalize } from '@/utils/texts';

import { styles } from './styles';

interface ChipProps {
  title?: string;
  /**
   * Affects the title alone; the value is shown as given.
   */
  isCapitalize?: boolean;
  value?: string;
  /**
   * Hiding the icon leaves the chip just as pressable.
   */
  closeIcon?: boolean;
  onPress?: () => void;
  disabled?: boolean;
  style?: StyleProp<ViewStyle>;
  titleStyle?: StyleProp<TextStyle>;
  valueStyle?: StyleProp<TextStyle>;
  /** Of the close icon. */
  chipStyle?: StyleProp<TextStyle>;
}

/** A filter or sort order that is on; a tap anywhere on it is one on the whole chip. */
export function Chip({
  title,
  isCapitalize = false,
  value,
  closeIcon = true,
  onPress,
  disabled = false,
  style,
  titleStyle,
  valueStyle,
  chipStyle,
}: ChipProps) {
  // A chip without a handler still reacts to touch but does nothing. An empty value draws no
  // second text, as the double negation turns it into false, which React skips.
  return (
    <View {...identified('vw_chip_filter')}>
      <TouchableOpacity
        {...identified('touchable_chip_container')}
        style={[styles.chip, style]}
        disabled={disabled}
        onPress={() => onPress?.()}
      >
        <View {...identified('vw_chip_container')} style={styles.texts}>
          <Text testID="txt_title" style={[styles.text, titleStyle]} numberOfLines={1}>
            {isCapitalize ? Capitalize(title) : title}
          </Text>
          {!!value && (
            <Text testID="txt_value" style={[styles.text, valueStyle]} numberOfLines={1}>
              {value}
            </Text>
          )}
        </View>
        {closeIcon && (
          <View {...identified('img_chip_container')} style={styles.closeIcon}>
            <Icon type={Icon.Types.AntDesign} name="close" style={[styles.close, chipStyle]} testID="img_chip" />
          </View>
        )}
      </TouchableOpacity>
    </View>
  );
}
