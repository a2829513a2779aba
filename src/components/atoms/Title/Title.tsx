import type { ReactNode } from 'react';
import { type StyleProp, type TextStyle, View, type ViewProps } from 'react-native';

import type { Recorded } from '@/components/atoms/recorded';
import { Text } from '@/components/atoms/Text';

import { styles } from './styles';

interface TitleProps extends ViewProps, Recorded {
  title?: string;
  /** Goes on in the same text. */
  children?: ReactNode;
  textStyle?: StyleProp<TextStyle>;
  numberOfLines?: number;
}

/** A heading in a box of its own, whose other properties are the caller's. */
export function Title({
  title,
  children,
  style,
  textStyle,
  numberOfLines,
  testID,
  accessible = true,
  ...others
}: TitleProps) {
  return (
    <View {...others} style={[styles.container, style]}>
      <Text
        style={[styles.text, textStyle]}
        numberOfLines={numberOfLines}
        accessible={accessible}
        testID={testID}
        accessibilityLabel={testID}
      >
        {title}
        {children}
      </Text>
    </View>
  );
}
