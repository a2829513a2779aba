/*
 * Draws a row in one touchable: an SVGButton with the drawing, then the title if there is one.
 * Props it doesn't name itself, such as `onPress` and `disabled`, pass on to the touchable.
 */
import type { ReactNode } from 'react';
import {
  type StyleProp,
  type TextStyle,
  TouchableOpacity,
  type TouchableOpacityProps,
  View,
  type ViewStyle,
} from 'react-native';

import { identified } from '@/components/atoms/identified';
import { SVGButton } from '@/components/atoms/SVGButton';
import { Text } from '@/components/atoms/Text';

import { styles } from './styles';

interface ButtonLeftArrowProps extends Omit<TouchableOpacityProps, 'style' | 'children'> {
  title?: string;
  /** The drawing before the title. */
  iconComp: ReactNode;
  /**
   * Goes to the SVGButton round the drawing, not to the pill.
   */
  leftBtnStyle?: StyleProp<ViewStyle>;
  /**
   * Follows the pill's own style, which sets no background, so this is the place for the colour.
   */
  buttonContainerStyle?: StyleProp<ViewStyle>;
  titleStyle?: StyleProp<TextStyle>;
  titleNumberOfLines?: number;
}

/** The pill with a drawing before its title. The colour is the caller's. */
export function ButtonLeftArrow({
  title,
  iconComp,
  leftBtnStyle,
  buttonContainerStyle,
  titleStyle,
  titleNumberOfLines = 1,
  ...others
}: ButtonLeftArrowProps) {
  // The props from `identified` are spread after the caller's, so they win where both name the
  // same one. An empty title drops its holder as well.
  return (
    <TouchableOpacity {...others} {...identified('touchable_button')} style={[styles.button, buttonContainerStyle]}>
      <View {...identified('img_left_icon_container')} style={styles.holder}>
        <SVGButton
          svgIcon={iconComp}
          buttonStyle={leftBtnStyle}
          testID="cart_icon_"
          accessibilityLabel="category_second_your_favorites"
        />
      </View>
      {!!title && (
        <View {...identified('title_left_arrow_button')} style={styles.holder}>
          <Text testID="txt_title" style={[styles.title, titleStyle]} numberOfLines={titleNumberOfLines}>
            {title}
          </Text>
        </View>
      )}
    </TouchableOpacity>
  );
}
