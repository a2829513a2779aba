/*
 * Draws a telephone receiver as a single vector path. The view box of 24 by 24 scales to the size
 * of the container, and the caller's style comes last, so it can move, resize or fade the drawing.
 */
import { type StyleProp, View, type ViewStyle } from 'react-native';
import Svg, { Path } from 'react-native-svg';

import { identified } from '@/components/atoms/identified';
import { color } from '@/theme';

import { styles } from './styles';

/** The drawing behind the card's texts. */
export function Telephone({ style }: { style?: StyleProp<ViewStyle> }) {
  return (
    <View {...identified('vw_telephone_bg_svg_container')} style={[styles.telephone, style]}>
      <Svg width="100%" height="100%" viewBox="0 0 24 24">
        <Path
          fill={color._99C7F0}
          d="M6.6 10.8a15.1 15.1 0 0 0 6.6 6.6l2.2-2.2a1 1 0 0 1 1-.24 11.4 11.4 0 0 0 3.6.57 1 1 0 0 1 1 1V20a1 1 0 0 1-1 1A17 17 0 0 1 3 4a1 1 0 0 1 1-1h3.5a1 1 0 0 1 1 1c0 1.25.2 2.45.57 3.57a1 1 0 0 1-.25 1z"
        />
      </Svg>
    </View>
  );
}
