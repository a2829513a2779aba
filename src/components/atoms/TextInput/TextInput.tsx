import type { Ref } from 'react';
import {
  TextInput as PlatformTextInput,
  type TextInputProps as PlatformTextInputProps,
  type StyleProp,
  type TextStyle,
} from 'react-native';

import type { Recorded } from '@/components/atoms/recorded';
import { color } from '@/theme';

import { styles } from './styles';

interface TextInputProps extends Omit<PlatformTextInputProps, 'allowFontScaling' | 'maxFontSizeMultiplier'>, Recorded {
  textFieldStyle?: StyleProp<TextStyle>;
  /** The most characters that can be typed. */
  length?: number | null;
  /** Anything but nothing draws the text as wrong. */
  error?: unknown;
  disable?: boolean;
  disableTextStyle?: StyleProp<TextStyle>;
  /** Whatever lies around the field takes the taps, to open a picker. */
  clickable?: boolean;
  onRef?: Ref<PlatformTextInput>;
  accessibilityId?: string;
}

/** What is typed into: the frame, the label and the messages are the caller's. */
export function TextInput({
  style,
  textFieldStyle,
  length,
  maxLength = length ?? undefined,
  error,
  disable = false,
  disableTextStyle,
  clickable = false,
  editable = true,
  onRef,
  accessibilityId,
  accessibilityLabel = accessibilityId,
  placeholderTextColor = color._PlaceholderColor,
  ...others
}: TextInputProps) {
  return (
    <PlatformTextInput
      {...others}
      ref={onRef}
      allowFontScaling={false}
      maxLength={maxLength}
      editable={editable && !disable && !clickable}
      accessibilityLabel={accessibilityLabel}
      placeholderTextColor={placeholderTextColor}
      style={[
        styles.text,
        style,
        textFieldStyle,
        !!error && styles.error,
        disable && [styles.disabled, disableTextStyle],
        clickable && styles.clickable,
      ]}
    />
  );
}
