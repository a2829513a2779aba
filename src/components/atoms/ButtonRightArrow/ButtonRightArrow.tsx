import {
  type GestureResponderEvent,
  type StyleProp,
  StyleSheet,
  type TextStyle,
  TouchableOpacity,
  View,
  type ViewStyle,
} from 'react-native';

import { Icon, type IconSet } from '@/components/atoms/Icon';
import { identified } from '@/components/atoms/identified';
import { Loader } from '@/components/atoms/Loader';
import { Text } from '@/components/atoms/Text';

import { styles } from './styles';

type AntDesignGlyph = keyof typeof Icon.Types.AntDesign.glyphMap;

interface ButtonRightArrowProps<Glyph extends string> {
  title?: string;
  /** A second text, such as the amount to pay. */
  subTitle?: string;
  /** Ends the second text with an asterisk. */
  priceNoticeCheckoutTag?: boolean;
  onPress?: (event: GestureResponderEvent) => void;
  disabled?: boolean;
  /** Shows that work goes on. Presses still count: pass `disabled` too where they should not. */
  isLoading?: boolean;
  /** False keeps the colours while disabled or loading. */
  useDisabledStyle?: boolean;
  hideShadow?: boolean;
  showIcon?: boolean;
  iconName?: NoInfer<Glyph>;
  iconType?: IconSet<Glyph>;
  iconSize?: number;
  /** In place of the icon's own style. */
  iconStyle?: StyleProp<TextStyle>;
  arrowRightStyle?: StyleProp<TextStyle>;
  arrowRightContainerStyle?: StyleProp<ViewStyle>;
  style?: StyleProp<ViewStyle>;
  touchableOpacityStyle?: StyleProp<ViewStyle>;
  titleStyle?: StyleProp<TextStyle>;
  subTitleStyle?: StyleProp<TextStyle>;
  titleContainerStyle?: StyleProp<ViewStyle>;
  /** 0 for as many as the title needs. */
  titleNumberOfLines?: number;
  testID?: string;
  touchableOpacityTestID?: string;
  viewTestID?: string;
}

/** The pill that leads on: a text and an arrow. */
export function ButtonRightArrow<Glyph extends string = AntDesignGlyph>({
  title,
  subTitle,
  priceNoticeCheckoutTag = false,
  onPress,
  disabled = false,
  isLoading = false,
  useDisabledStyle = true,
  hideShadow = false,
  showIcon = true,
  iconName,
  iconType,
  iconSize,
  iconStyle,
  arrowRightStyle,
  arrowRightContainerStyle,
  style,
  touchableOpacityStyle,
  titleStyle,
  subTitleStyle,
  titleContainerStyle,
  titleNumberOfLines = 1,
  testID = '',
  touchableOpacityTestID = 'touchable_text_container',
  viewTestID = 'vw_arrow_button_register',
}: ButtonRightArrowProps<Glyph>) {
  const hasDisabledBody = useDisabledStyle && (disabled || isLoading);
  const textColor = useDisabledStyle && disabled && styles.disabledText;

  const content = (
    <>
      {!!(title || subTitle) && (
        <View {...identified('vw_text_container')} style={[styles.texts, titleContainerStyle]}>
          {!!title && (
            <Text testID="txt_title" style={[styles.title, textColor, titleStyle]} numberOfLines={titleNumberOfLines}>
              {title}
            </Text>
          )}
          {!!subTitle && (
            <Text testID="txt_sub_title" style={[styles.subTitle, textColor, subTitleStyle]} numberOfLines={1}>
              {subTitle}
              {priceNoticeCheckoutTag && <Text style={styles.notice}>*</Text>}
            </Text>
          )}
        </View>
      )}
      {showIcon && (
        <View {...identified('img_right_arrow_container')} style={[styles.iconHolder, arrowRightContainerStyle]}>
          <Icon<string>
            type={iconType ?? Icon.Types.AntDesign}
            name={iconName ?? 'arrowright'}
            size={iconSize}
            style={iconStyle ?? [styles.icon, textColor, arrowRightStyle]}
            testID="img_right_arrow"
          />
        </View>
      )}
    </>
  );

  return (
    <TouchableOpacity
      style={touchableOpacityStyle}
      onPress={onPress}
      disabled={disabled}
      testID={touchableOpacityTestID}
      accessibilityLabel={`touchable_container_${testID}`}
    >
      <View
        // As one style: a browser makes a shadow of each by itself, without the colour that stands in another.
        style={StyleSheet.flatten([
          styles.body,
          hasDisabledBody ? styles.disabled : styles.normal,
          style,
          !hideShadow && styles.shadow,
        ])}
        testID={viewTestID}
        accessibilityLabel={testID || viewTestID}
      >
        {isLoading ? (
          <View style={styles.loader}>
            <Loader loading withModal={false} type={Loader.Types.COMPACT} size={Loader.Size.SMALL} />
          </View>
        ) : (
          content
        )}
      </View>
    </TouchableOpacity>
  );
}
