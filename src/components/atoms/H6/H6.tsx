/*
 * Draws its children in the heading look; the caller's style comes after it and wins. The test id
 * and fsClass go on to Text unchanged.
 */
import type { ReactNode } from 'react';
import type { StyleProp, TextStyle } from 'react-native';

import type { Recorded } from '@/components/atoms/recorded';
import { Text } from '@/components/atoms/Text';

import { styles } from './styles';

interface H6Props extends Recorded {
  children?: ReactNode;
  style?: StyleProp<TextStyle>;
  testID?: string;
}

export function H6({ children, style, testID, fsClass }: H6Props) {
  return (
    <Text style={[styles.text, style]} testID={testID} fsClass={fsClass}>
      {children}
    </Text>
  );
}
