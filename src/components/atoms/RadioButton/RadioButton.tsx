/*
 * Draws a choice as two touchables side by side, one for the drawing and one for the texts, which
 * call the same `onPress`. It keeps no state: a press only tells the caller, who has to pass a new
 * `value` before the drawing changes. `iconDisabled` stops presses on both touchables and leaves
 * the drawing as it is, while `isShowDisableRadinButton` stops them too and puts the disabled
 * drawing in place of the other two.
 */
import type { ReactNode } from 'react';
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
import { share } from '@/theme';

import { CheckedDrawing, DisabledDrawing, UncheckedDrawing } from './drawings';
import { styles } from './styles';

interface RadioButtonProps {
  value?: boolean;
  /** A press on the drawing or its texts. */
  onPress?: (event: GestureResponderEvent) => void;
  /** Leaves presses to the row around it. */
  iconDisabled?: boolean;
  /** Shows that this can't be chosen, whatever its value. */
  isShowDisableRadinButton?: boolean;
  /**
   * The size of the checked and unchecked drawings. The disabled one has its own pair below, since
   * its circle fills less of its box.
   */
  radioButtonWidth?: number;
  radioButtonHeight?: number;
  radioDisableButtonWidth?: number;
  radioDisableButtonHeight?: number;
  /**
   * Of the touchable around the drawing; it has no effect while the disabled drawing shows.
   */
  style?: StyleProp<ViewStyle>;
  /**
   * Of the row with drawing and texts; `children` lie outside that row.
   */
  containerStyle?: StyleProp<ViewStyle>;
  title?: string;
  textStyle?: StyleProp<TextStyle>;
  /** Of the title; `testID` is the drawing's. */
  testId?: string;
  textContainerStyle?: StyleProp<ViewStyle>;
  /**
   * Has its own line under the title. Without a title it shows just once, even with
   * `singleLineSubtitle`, because the repeated text is part of the title.
   */
  subTitle?: string;
  subTitleStyle?: StyleProp<TextStyle>;
  numberOfLinesInSubTitle?: number;
  /** Repeats the second text at the end of the title. */
  singleLineSubtitle?: boolean;
  testID?: string;
  /** Drawn below. */
  children?: ReactNode;
}

/** One of several choices, with its texts. */
export function RadioButton({
  value = false,
  onPress,
  iconDisabled = false,
  isShowDisableRadinButton = false,
  radioButtonWidth = share(8),
  radioButtonHeight = share(8),
  radioDisableButtonWidth = share(11),
  radioDisableButtonHeight = share(11),
  style,
  containerStyle,
  title,
  textStyle,
  testId,
  textContainerStyle,
  subTitle,
  subTitleStyle,
  numberOfLinesInSubTitle = 10,
  singleLineSubtitle = false,
  testID = 'vw_radio_btn_container',
  children,
}: RadioButtonProps) {
  // The name starts with a capital because JSX takes a lower-case one for a built-in element.
  // `isShowDisableRadinButton` overrides this choice below.
  const Drawing = value ? CheckedDrawing : UncheckedDrawing;
  return (
    <>
      <View {...identified('vw_radio_btn_main_container')} style={[styles.row, containerStyle]}>
        {isShowDisableRadinButton ? (
          <TouchableOpacity {...identified('disable_radio_button')} disabled style={styles.drawing}>
            <DisabledDrawing width={radioDisableButtonWidth} height={radioDisableButtonHeight} />
          </TouchableOpacity>
        ) : (
          <TouchableOpacity
            {...identified(testID)}
            disabled={iconDisabled}
            onPress={onPress}
            style={[styles.drawing, style]}
          >
            <Drawing width={radioButtonWidth} height={radioButtonHeight} />
          </TouchableOpacity>
        )}
        <TouchableOpacity
          {...identified('vw_radio_btn_title_container')}
          disabled={iconDisabled || isShowDisableRadinButton || !onPress}
          onPress={onPress}
          style={[styles.texts, textContainerStyle]}
        >
          {!!title && (
            <Text testID={testId} style={[styles.title, textStyle]}>
              {title} {singleLineSubtitle && !!subTitle && <Text isLink>{subTitle}</Text>}
            </Text>
          )}
          {!!subTitle && (
            <Text isLink style={[styles.subTitle, subTitleStyle]} numberOfLines={numberOfLinesInSubTitle}>
              {subTitle}
            </Text>
          )}
        </TouchableOpacity>
      </View>
      {children}
    </>
  );
}
