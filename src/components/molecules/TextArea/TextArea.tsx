/*
 * Stacks a label over a framed input and keeps no state. `multiline` and `disable` are taken out
 * of the properties, so neither reaches the input. The others are spread last and win over what is
 * set here: a `style` among them replaces the whole list, `textFieldStyle` included.
 */
import type { Ref } from 'react';
import { type StyleProp, TextInput, type TextInputProps, type TextStyle, View, type ViewStyle } from 'react-native';

import { Text } from '@/components/atoms/Text';
import { color } from '@/theme';

import { styles } from './styles';

/** Other properties go to the platform's text input. */
interface TextAreaProps extends Omit<TextInputProps, 'onFocus' | 'onBlur'> {
  /**
   * Names the input for screen readers as well, and is cut to one line on the screen.
   */
  label?: string;
  /** The most characters that can be typed. */
  length?: number;
  /** Anything but nothing draws the text as wrong. */
  error?: unknown;
  /**
   * Called without the platform's event, as is `onBlur`.
   */
  onFocus?: () => void;
  onBlur?: () => void;
  onRef?: Ref<TextInput>;
  /** Without effect. */
  disable?: boolean;
  mainContainerStyle?: StyleProp<ViewStyle>;
  labelCol?: StyleProp<ViewStyle>;
  labelStyle?: StyleProp<TextStyle>;
  inputContainerStyle?: StyleProp<ViewStyle>;
  /**
   * Comes after the red of a wrong text, so a colour given here hides it.
   */
  textFieldStyle?: StyleProp<TextStyle>;
}

/** A labelled box for a text of several lines. */
export function TextArea({
  label,
  length,
  error,
  onFocus,
  onBlur,
  onRef,
  multiline: _multiline,
  disable: _disable,
  mainContainerStyle,
  labelCol,
  labelStyle,
  inputContainerStyle,
  textFieldStyle,
  ...others
}: TextAreaProps) {
  return (
    <View style={[styles.container, mainContainerStyle]}>
      <View style={labelCol}>
        <Text numberOfLines={1} style={[styles.label, labelStyle]}>
          {label}
        </Text>
      </View>
      <View style={[styles.frame, inputContainerStyle]}>
        <TextInput
          ref={onRef}
          multiline
          allowFontScaling={false}
          maxLength={length}
          textAlignVertical="top"
          underlineColorAndroid="transparent"
          accessibilityLabel={label}
          placeholderTextColor={error ? 'red' : color._PlaceholderColor}
          style={[styles.text, !!error && styles.wrong, textFieldStyle]}
          onFocus={() => onFocus?.()}
          onBlur={() => onBlur?.()}
          {...others}
        />
      </View>
    </View>
  );
}
