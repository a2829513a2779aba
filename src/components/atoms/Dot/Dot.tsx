import { type StyleProp, type TextStyle, View, type ViewStyle } from 'react-native';

import { identified } from '@/components/atoms/identified';
import { Text } from '@/components/atoms/Text';

import { styles } from './styles';

interface DotProps {
  containerStyle?: StyleProp<ViewStyle>;
  dotStyle?: StyleProp<TextStyle>;
  /** Green above zero, orange below. */
  value?: number;
}

/** A bullet: before a line, between two texts, or as the colour of a state. */
export function Dot({ containerStyle, dotStyle, value = 0 }: DotProps) {
  return (
    <View style={[styles.container, containerStyle]} {...identified('vw_small_dot')}>
      <Text
        style={[styles.dot, value > 0 && styles.above, value < 0 && styles.below, dotStyle]}
        accessible
        testID="txt_small_dot"
      >
        ⬤
      </Text>
    </View>
  );
}
