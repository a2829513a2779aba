/*
 * Puts a dot before a text to form one bullet line; the caller's style applies to the text alone.
 */
import { type StyleProp, type TextStyle, View } from 'react-native';

import { Dot } from '@/components/atoms/Dot';
import { Text } from '@/components/atoms/Text';

import { styles } from './styles';

interface DotWithTextProps {
  text?: string;
  textStyle?: StyleProp<TextStyle>;
  /**
   * Required, and set on the text rather than on the line.
   */
  testID: string;
}

export function DotWithText({ text, textStyle, testID }: DotWithTextProps) {
  return (
    <View style={styles.bulletLine}>
      <Dot containerStyle={styles.dotBox} dotStyle={styles.dot} />
      <Text accessible testID={testID} style={[styles.text, textStyle]}>
        {text}
      </Text>
    </View>
  );
}
