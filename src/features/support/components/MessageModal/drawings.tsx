/*
 * Two vector drawings, each a mark on a solid disc inside a paler one.
 */
import Svg, { Circle, Path } from 'react-native-svg';

import { color, share } from '@/theme';

/**
 * Coordinates run from 0 to 96 with the centre at 48, whatever size `share(24)` gives.
 */
const frame = { width: share(24), height: share(24), viewBox: '0 0 96 96' };
const line = { fill: 'none', strokeWidth: 7, strokeLinecap: 'round', strokeLinejoin: 'round' } as const;

export function SuccessDrawing() {
  return (
    <Svg {...frame}>
      <Circle cx={48} cy={48} r={48} fill={color._009639} opacity={0.14} />
      <Circle cx={48} cy={48} r={35} fill={color._009639} />
      <Path {...line} stroke={color._WHITE} d="M33 49l10 10 20-22" />
    </Svg>
  );
}

/**
 * The second stroke, `M48 64v.5`, is 0.5 long and 7 wide, so its round caps make it a dot.
 */
export function WarningDrawing() {
  return (
    <Svg {...frame}>
      <Circle cx={48} cy={48} r={48} fill={color._FFE14A} opacity={0.3} />
      <Circle cx={48} cy={48} r={35} fill={color._FFE14A} />
      <Path {...line} stroke={color._171717} d="M48 31v20M48 64v.5" />
    </Svg>
  );
}
