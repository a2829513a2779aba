/*
 * Small SVG pictures for the points components. They are all drawn in one 48 by 48 coordinate
 * space, and a shared frame scales them to the size asked for. Later shapes cover earlier ones, so
 * their order matters.
 */
import type { ReactNode } from 'react';
import { Circle, Path, Svg } from 'react-native-svg';

import { color, theme } from '@/theme';

/**
 * Its top point lies 10 units above (24, 29), the centre of the medal's disc; move the two
 * together.
 */
const star = 'M24 19l3 6.2 6.8 1-4.9 4.8 1.2 6.8-6.1-3.2-6.1 3.2 1.2-6.8-4.9-4.8 6.8-1z';

/**
 * `size` changes the outer box but not the viewBox, so at size 96 one unit of a path is drawn as
 * 2.
 */
function Drawing({ size, children }: { size: number; children: ReactNode }) {
  return (
    <Svg width={size} height={size} viewBox="0 0 48 48" fill="none">
      {children}
    </Svg>
  );
}

/**
 * The ribbons reach down to y = 18 and the disc starts near y = 13, so the disc must come after
 * them to cover their ends.
 */
export const Medal = ({ size }: { size: number }) => (
  <Drawing size={size}>
    <Path d="M10 2h10l8 16H18z" fill={color._00529C} />
    <Path d="M38 2H28l-8 16h10z" fill={color._338FE1} />
    <Circle cx={24} cy={29} r={16} fill={color._FFB72D} stroke={color._F09E00} strokeWidth={2} />
    <Path d={star} fill={color._FFF9DB} />
  </Drawing>
);

export const ClubLogo = ({ size }: { size: number }) => (
  <Drawing size={size}>
    <Circle cx={24} cy={24} r={23} fill={theme.PRIMARY_COLOR} />
    <Path d="M24 8l4.5 11.5L40 24l-11.5 4.5L24 40l-4.5-11.5L8 24l11.5-4.5z" fill={color._Primary_Yellow} />
  </Drawing>
);

/**
 * Shapes with this style set no fill, so they stay outlines under the frame's `fill="none"`.
 */
const line = { stroke: color._WHITE, strokeWidth: 2.5, strokeLinecap: 'round', strokeLinejoin: 'round' } as const;

export const OrderDrawing = ({ size }: { size: number }) => (
  <Drawing size={size}>
    <Path d="M7 20h34l-4 20H11zM15 20l6-12M33 20L27 8M18 26v8M24 26v8M30 26v8" {...line} />
  </Drawing>
);

/**
 * On the arrow `stroke` stands after the spread, which lets yellow replace the white of `line`.
 */
export const TargetsDrawing = ({ size }: { size: number }) => (
  <Drawing size={size}>
    <Circle cx={22} cy={26} r={16} {...line} />
    <Circle cx={22} cy={26} r={8} {...line} />
    <Path d="M22 26L40 8M36 6v6h6" {...line} stroke={color._Primary_Yellow} />
  </Drawing>
);
