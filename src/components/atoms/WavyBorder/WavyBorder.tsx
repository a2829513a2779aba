/*
 * Draws a bundled image as a decorative line; the caller's style is applied last, so it can change
 * the size and margins.
 */
import { Image, type ImageStyle, type StyleProp } from 'react-native';

import { identified } from '@/components/atoms/identified';

import { styles } from './styles';

/** The wavy line under a heading. */
export function WavyBorder({ style }: { style?: StyleProp<ImageStyle> }) {
  return (
    <Image
      {...identified('img_wavy_border')}
      source={require('@/resources/images/wavyborder.png')}
      style={[styles.image, style]}
    />
  );
}
