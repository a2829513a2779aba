/*
 * Draws the head of a sheet: a title, a close button and a wavy line under them. It closes nothing
 * itself, since a press only calls the owner. The style props come after the built-in styles of
 * their parts, so the owner's value wins where both set the same one.
 */
import type { ReactNode } from 'react';
import { type ImageStyle, type StyleProp, type TextStyle, TouchableOpacity, View, type ViewStyle } from 'react-native';

import { identified } from '@/components/atoms/identified';
import { Text } from '@/components/atoms/Text';
import { WavyBorder } from '@/components/atoms/WavyBorder';

import { styles } from './styles';

interface FilterTitleProps {
  title?: string;
  /** Drawn inside the close button. */
  closeIcon?: ReactNode;
  /**
   * Without it the close button is still drawn, and a press does nothing.
   */
  onCloseFilterContainer?: () => void;
  headerContainerStyle?: StyleProp<ViewStyle>;
  titleContainerStyle?: StyleProp<ViewStyle>;
  headerTitleStyle?: StyleProp<TextStyle>;
  /**
   * Styles the area that takes the press. The look of the icon itself comes with `closeIcon`.
   */
  closeIconeStyle?: StyleProp<ViewStyle>;
  /**
   * Reaches the line, not the box that centres it.
   */
  wavyBorderStyle?: StyleProp<ImageStyle>;
}

/** The upper end of a `FilterWrapper`. */
export function FilterTitle({
  title,
  closeIcon,
  onCloseFilterContainer,
  headerContainerStyle,
  titleContainerStyle,
  headerTitleStyle,
  closeIconeStyle,
  wavyBorderStyle,
}: FilterTitleProps) {
  return (
    <View testID="vw_filter_modal_header_container" style={[styles.header, headerContainerStyle]}>
      <View testID="vw_filter_modal_title_container" style={[styles.row, titleContainerStyle]}>
        <Text testID="txt_filter_modal_title" style={[styles.title, headerTitleStyle]}>
          {title}
        </Text>
        <TouchableOpacity
          {...identified('btn_filter_modal_close')}
          hitSlop={12}
          style={[styles.close, closeIconeStyle]}
          onPress={() => onCloseFilterContainer?.()}
        >
          {closeIcon}
        </TouchableOpacity>
      </View>
      <View testID="vw_wavy_border_container" style={styles.borderBox}>
        <WavyBorder style={[styles.border, wavyBorderStyle]} />
      </View>
    </View>
  );
}
