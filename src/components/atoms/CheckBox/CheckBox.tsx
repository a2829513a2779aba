import {
  type GestureResponderEvent,
  type StyleProp,
  type TextStyle,
  TouchableOpacity,
  type TouchableOpacityProps,
  View,
  type ViewStyle,
} from 'react-native';

import { identified } from '@/components/atoms/identified';
import { Text } from '@/components/atoms/Text';

import { CheckMark } from './CheckMark';
import { styles } from './styles';

type OnPress = (event: GestureResponderEvent) => void;

/** Other properties go to the square. */
interface CheckBoxProps extends Omit<TouchableOpacityProps, 'children' | 'disabled' | 'activeOpacity'> {
  value?: boolean;
  iconDisabled?: boolean;
  /** Of the checked square. */
  checkboxBorderStyle?: StyleProp<ViewStyle>;
  checkedIconStyle?: StyleProp<TextStyle>;
  containerStyle?: StyleProp<ViewStyle>;
  title?: string;
  textStyle?: StyleProp<TextStyle>;
  /** In place of ticking the box, which a press on the title does too. */
  onTextPress?: OnPress;
  textContainerStyle?: StyleProp<ViewStyle>;
  /** A link below the title, such as the name of a document. */
  subTitle?: string;
  subTitleStyle?: StyleProp<TextStyle>;
  onSubtitlePress?: OnPress;
  /** Repeats the link's text at the end of the title. */
  singleLineSubtitle?: boolean;
}

/** A square to tick, with a text and a link beside it. */
export function CheckBox({
  value = false,
  onPress,
  iconDisabled = false,
  style,
  checkboxBorderStyle,
  checkedIconStyle,
  containerStyle,
  title,
  textStyle,
  onTextPress,
  textContainerStyle,
  subTitle,
  subTitleStyle,
  onSubtitlePress,
  singleLineSubtitle = false,
  ...others
}: CheckBoxProps) {
  // Other values come from stored answers; only a real yes is one.
  const isChecked = value === true;
  const tick = iconDisabled ? undefined : onPress;
  const pressTitle = onTextPress ?? tick;
  return (
    <View {...identified('vw_checkbox_main_container')} style={[styles.row, containerStyle]}>
      <TouchableOpacity
        {...identified('btn_check_box_select')}
        {...others}
        activeOpacity={1}
        onPress={tick}
        style={[
          isChecked ? [styles.checked, checkboxBorderStyle] : styles.unchecked,
          styles.square,
          iconDisabled && styles.disabled,
          style,
        ]}
      >
        {isChecked && <CheckMark style={checkedIconStyle} testID="icn_check_box_icon" />}
      </TouchableOpacity>
      <TouchableOpacity
        {...identified('vw_checkbox_btn_title_container')}
        activeOpacity={onTextPress && !onSubtitlePress ? 0 : 1}
        disabled={!pressTitle}
        onPress={pressTitle}
        style={[styles.texts, textContainerStyle]}
      >
        {!!title && (
          <Text style={[styles.title, textStyle]}>
            {title} {singleLineSubtitle && subTitle}
          </Text>
        )}
        {!!subTitle && (
          <TouchableOpacity
            {...identified('vw_checkbox_btn_sub_title_container')}
            onPress={onSubtitlePress ?? pressTitle}
          >
            <Text isLink style={[styles.subTitle, subTitleStyle]}>
              {subTitle}
            </Text>
          </TouchableOpacity>
        )}
      </TouchableOpacity>
    </View>
  );
}
