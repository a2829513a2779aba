/*
 * Fills a view with a radial gradient, drawn in SVG behind the children and taking no room from
 * them. The outer colour is also the background of the view. When both colours are equal, no SVG
 * is mounted and that background is all there is.
 */
import { type ReactNode, useId } from 'react';
import { type StyleProp, StyleSheet, useWindowDimensions, View, type ViewStyle } from 'react-native';
import { Defs, RadialGradient as Gradient, Rect, Stop, Svg } from 'react-native-svg';

import { color } from '@/theme';

import { styles } from './styles';

interface RadialGradientProps {
  /** In points. */
  center: readonly [x: number, y: number];
  /** From the centre outwards; the same one twice is a flat ground. */
  colors?: readonly [inner: string, outer: string];
  style?: StyleProp<ViewStyle>;
  children?: ReactNode;
}

const ownColors = [color._Modal_Gradient_Start, color._Modal_Gradient_Finish] as const;

/** The ground of popups and of some screens, with their content on it. */
export function RadialGradient({ center: [x, y], colors = ownColors, style, children }: RadialGradientProps) {
  // The radius follows the window, not this view: in a window 800 points high, the outer colour is
  // reached 480 points from the centre.
  const { height } = useWindowDimensions();
  // The fill finds its gradient by this id, so each mounted instance needs one of its own.
  const id = useId();
  const [inner, outer] = colors;

  return (
    <View style={[styles.container, { backgroundColor: outer }, style]}>
      {inner !== outer && (
        <Svg width="100%" height="100%" style={StyleSheet.absoluteFill}>
          <Defs>
            <Gradient id={id} gradientUnits="userSpaceOnUse" cx={x} cy={y} r={height * 0.6}>
              <Stop offset={0} stopColor={inner} />
              <Stop offset={1} stopColor={outer} />
            </Gradient>
          </Defs>
          <Rect width="100%" height="100%" fill={`url(#${id})`} />
        </Svg>
      )}
      {children}
    </View>
  );
}
