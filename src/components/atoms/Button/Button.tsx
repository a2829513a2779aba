import type { ReactNode } from 'react';
import {
  type StyleProp,
  type TextStyle,
  TouchableOpacity,
  type TouchableOpacityProps,
  View,
  type ViewStyle,
} from 'react-native';

import { Text } from '@/components/atoms/Text';

import { styles } from './styles';
import { TextButton } from './TextButton';

interface ButtonProps extends Omit<TouchableOpacityProps, 'accessibilityLabel' | 'children'> {
  title?: string;
  textStyle?: StyleProp<TextStyle>;
  /** The full-width box round the button; of a text button the touchable area itself. */
  mainContainer?: StyleProp<ViewStyle>;
  /** The bar at the lower end of a screen. */
  bottom?: boolean;
  /** The look of a link. */
  isTextButton?: boolean;
  /** A second text at the other end. */
  subTitle?: string;
  leftIcon?: ReactNode;
  rightIcon?: ReactNode;
  /** Of a text button. */
  numberOfLines?: number;
  testIDContext?: string;
}

/**
 * The button in its four looks: bar, link, two texts, or one text with icons. Colours are the caller's, also while it
 * is disabled.
 */
export function Button({
  title,
  onPress,
  disabled = false,
  style,
  textStyle,
  mainContainer,
  bottom = false,
  isTextButton = false,
  subTitle,
  leftIcon,
  rightIcon,
  numberOfLines,
  testID = 'touchable_button',
  testIDContext,
  ...others
}: ButtonProps) {
  const id = testIDContext ? `${testIDContext}_${testID}` : testID;

  if (isTextButton && !bottom) {
    return (
      <TextButton
        title={title}
        onPress={onPress}
        disabled={disabled}
        numberOfLines={numberOfLines}
        textStyle={textStyle}
        containerStyle={mainContainer}
        testID={id}
      />
    );
  }

  const hasTwoTexts = !bottom && !!subTitle;
  const ownId = hasTwoTexts ? testID : id;
  const label = (
    <Text testID="touchable_button_text" style={[styles.label, textStyle]}>
      {title}
    </Text>
  );
  return (
    <View style={[styles.wrapper, mainContainer]}>
      <TouchableOpacity
        {...others}
        onPress={onPress}
        disabled={disabled}
        style={[bottom ? styles.bottomBar : styles.touchable, style]}
        testID={ownId}
        accessibilityLabel={ownId}
      >
        {hasTwoTexts ? (
          <View style={styles.twoTexts}>
            {label}
            <Text testID="touchable_button_text_subtitle" style={[styles.label, textStyle]}>
              {subTitle}
            </Text>
          </View>
        ) : (
          <>
            {!bottom && leftIcon}
            {label}
            {!bottom && rightIcon}
          </>
        )}
      </TouchableOpacity>
    </View>
  );
}
