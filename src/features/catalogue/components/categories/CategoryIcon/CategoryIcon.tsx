/*
 * Draws one of two line icons as a stroked path, in the colour and size asked for. The stroke
 * scales with the icon: at a size of 24, half the view box, its width of 2 comes out as 1.
 */
import Svg, { Path } from 'react-native-svg';

/**
 * The coordinates belong to the 48 by 48 view box below, so a new outline must fit into it.
 */
const outlines = {
  bottle: 'M20 4h8v5h-8zM21 9c0 6-6 7-6 14v18a3 3 0 0 0 3 3h12a3 3 0 0 0 3-3V23c0-7-6-8-6-14M15 25h18M15 35h18',
  bag: 'M11 5h26v5c-2 9-2 19 0 28v5H11v-5c2-9 2-19 0-28zM11 10h26M11 38h26M18 26c0-5 5-8 11-6 2 5-2 11-11 6z',
};

interface CategoryIconProps {
  isBeverage: boolean;
  color: string;
  size: number;
}

/** A bottle for beverages, a bag for snacks. */
export function CategoryIcon({ isBeverage, color, size }: CategoryIconProps) {
  return (
    <Svg width={size} height={size} viewBox="0 0 48 48" testID={isBeverage ? 'icon_beverages' : 'icon_snacks'}>
      <Path
        d={isBeverage ? outlines.bottle : outlines.bag}
        fill="none"
        stroke={color}
        strokeWidth={2}
        strokeLinecap="round"
        strokeLinejoin="round"
      />
    </Svg>
  );
}
