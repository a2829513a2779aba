/*
 * Draws the states of the button as SVG circles. All have the same centre and radius in drawing
 * units, and the view box scales them to the width and height that the button passes.
 */
import Svg, { Circle } from 'react-native-svg';

import { identified } from '@/components/atoms/identified';
import { color, theme } from '@/theme';

interface Size {
  width: number;
  height: number;
}

export function UncheckedDrawing(size: Size) {
  return (
    <Svg {...size} viewBox="0 0 32 32" {...identified('unchecked_radio_button')}>
      <Circle cx={16} cy={16} r={13} fill={color._WHITE} stroke={theme.CHECKBOX_COLOR} strokeWidth={2} />
    </Svg>
  );
}

export function CheckedDrawing(size: Size) {
  return (
    <Svg {...size} viewBox="0 0 32 32" {...identified('checked_radio_button')}>
      <Circle cx={16} cy={16} r={13} fill={color._WHITE} stroke={theme.PRIMARY_COLOR} strokeWidth={2} />
      <Circle cx={16} cy={16} r={7.5} fill={theme.PRIMARY_COLOR} />
    </Svg>
  );
}

/** Drawn in a larger box, in which the circle is as large as the other two. */
export function DisabledDrawing(size: Size) {
  // This box is 44 units wide, from -6 to 38, with 16 still in the middle. With the button's
  // default sizes, 11 shares over 44 units give the same scale as 8 shares over 32.
  return (
    <Svg {...size} viewBox="-6 -6 44 44">
      <Circle cx={16} cy={16} r={13} fill={color._E0E4E8} stroke={color._C4CBD2} strokeWidth={2} />
    </Svg>
  );
}
