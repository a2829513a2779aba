/*
 * Puts a title and a drawing into one touchable, the title first. No direction is set here, so
 * they stand one below the other unless `buttonStyle` makes a row of them.
 */
import type { ReactNode } from 'react';
import {
  type GestureResponderEvent,
  type StyleProp,
  type TextStyle,
  TouchableOpacity,
  type ViewStyle,
} from 'react-native';

import { Text } from '@/components/atoms/Text';

import { styles } from './styles';

interface SVGButtonProps {
  /**
   * A finished element, not a component type, so the caller sets its size and colour.
   */
  svgIcon: ReactNode;
  /**
   * An empty one is left out, and the drawing stands alone.
   */
  title?: string;
  textStyle?: StyleProp<TextStyle>;
  numberOfLines?: number;
  buttonStyle?: StyleProp<ViewStyle>;
  onPress?: (event: GestureResponderEvent) => void;
  testID?: string;
  accessibilityLabel?: string;
}

/** A title and a drawing. Without a handler of its own, a press counts for whatever lies around it. */
export function SVGButton({
  svgIcon,
  title,
  textStyle,
  numberOfLines,
  buttonStyle,
  onPress,
  testID,
  accessibilityLabel,
}: SVGButtonProps) {
  return (
    <TouchableOpacity
      style={buttonStyle}
      onPress={onPress}
      disabled={!onPress}
      testID={testID}
      accessibilityLabel={accessibilityLabel}
    >
      {!!title && (
        <Text style={[styles.title, textStyle]} numberOfLines={numberOfLines}>
          {title}
        </Text>
      )}
      {svgIcon}
    </TouchableOpacity>
  );
}
