/*
 * Draws the bag and bin icons as vector paths on a 24 by 24 grid, scaled to the size asked for.
 */
import { Path, Svg } from 'react-native-svg';

import { color, theme } from '@/theme';

/**
 * Spread before a drawing's own properties, so that the plain bag can replace the empty fill.
 */
const line = { fill: 'none', strokeWidth: 1.6, strokeLinecap: 'round', strokeLinejoin: 'round' } as const;
const bag = 'M5 8h14l1.2 13H3.8zM8.5 11V6.5a3.5 3.5 0 017 0V11';
const sparkle = 'M12 12.5l.9 2.1 2.1.9-2.1.9-.9 2.1-.9-2.1-2.1-.9 2.1-.9z';

/**
 * The sparkle starts with an absolute move, so it can simply be appended to the bag's path.
 */
export const BagDrawing = ({ size, isClub }: { size: number; isClub?: boolean }) => (
  <Svg width={size} height={size} viewBox="0 0 24 24">
    {isClub ? (
      <Path d={bag + sparkle} {...line} stroke={color._6C767F} />
    ) : (
      <Path d={bag} {...line} fill={theme.SECONDARY_COLOR} stroke={theme.PRIMARY_COLOR} />
    )}
  </Svg>
);

export const TrashDrawing = ({ size }: { size: number }) => (
  <Svg width={size} height={size} viewBox="0 0 24 24">
    <Path d="M3 6h18M9 6V3h6v3M5.5 6l1 15h11l1-15M10 10v7M14 10v7" {...line} stroke={color._0073da} />
  </Svg>
);
