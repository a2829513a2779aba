/*
 * Draws two signs as SVG paths on fixed view boxes, so they scale without changes to the
 * coordinates.
 */
import Svg, { Circle, Path } from 'react-native-svg';

import { color, share } from '@/theme';

/**
 * Spread before the other attributes, so that SwapSign's own stroke width of 1.6 replaces the 2
 * given here.
 */
const stroke = { fill: 'none', strokeWidth: 2, strokeLinecap: 'round', strokeLinejoin: 'round' } as const;

const arrows = 'M7 9.5h10l-3-3M17 14.5H7l3 3';

/**
 * The size of 5.5 by 5 has the same ratio as the view box, 22 by 20.
 */
export function WarningSign() {
  return (
    <Svg width={share(5.5)} height={share(5)} viewBox="0 0 22 20">
      <Path {...stroke} stroke={color._DA291C} d="M11 1.5 21 19H1zM11 8v4.5M11 15.7v.1" />
    </Svg>
  );
}

/** One product in the place of another. */
export function SwapSign({ size }: { size: number }) {
  return (
    <Svg width={size} height={size} viewBox="0 0 24 24">
      <Circle cx={12} cy={12} r={12} fill={color._0073DA} />
      <Path {...stroke} strokeWidth={1.6} stroke={color._WHITE} d={arrows} />
    </Svg>
  );
}
