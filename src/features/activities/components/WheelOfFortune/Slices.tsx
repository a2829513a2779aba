/*
 * Draws the slices of a wheel as SVG, each with its points and a text below them. One outline is
 * worked out for all and merely turned into place, label included.
 */
import { memo } from 'react';
import Svg, { G, Path, Text } from 'react-native-svg';

import { oneTurn, sliceOutline } from '@/features/activities/games/wheel';
import { color, SourceSansProRegular } from '@/theme';

export interface WheelSegment {
  point: number;
  color?: string;
  /** Under the points. */
  text: string;
}

const fontSize = 16;

/**
 * The memo compares by identity, so the caller must keep the same array between renders for it to
 * help.
 */
export const Slices = memo(function Slices({ data, width }: { data: readonly WheelSegment[]; width: number }) {
  const radius = width / 2;
  const outline = sliceOutline(data.length, radius);
  // Upwards is negative, as the view box puts 0 in the centre: a width of 300 gives -115, and the
  // text below it stands at -95.8.
  const pointsLine = -radius / 2 - 40;
  // SVG turns about the origin, here the wheel's centre. The result differs for each index, so it
  // also serves as the key.
  const turnOf = (index: number) => `rotate(${(index * oneTurn) / data.length})`;
  return (
    <Svg width={width - 20} height={width - 20} viewBox={`${-radius} ${-radius} ${width} ${width}`}>
      {data.map((slice, index) => (
        <Path key={turnOf(index)} transform={turnOf(index)} d={outline} fill={slice.color} />
      ))}
      {/* After all slices, so that none covers its neighbour's label. */}
      {data.map(({ point, text }, index) => (
        <G key={turnOf(index)} transform={turnOf(index)} fill={color._fff}>
          <Text y={pointsLine} textAnchor="middle" fontFamily={SourceSansProRegular} fontSize={fontSize}>
            {String(point)}
          </Text>
          <Text
            y={pointsLine + fontSize * 1.2}
            textAnchor="middle"
            fontFamily={SourceSansProRegular}
            fontSize={fontSize}
          >
            {text}
          </Text>
        </G>
      ))}
    </Svg>
  );
});
