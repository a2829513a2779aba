/*
 * Draws one entry of the points history in two columns: title over subtitle on the left, signed
 * amount over date on the right. The amount becomes a whole number before it picks the plus sign
 * and the colour, so number, sign and colour agree.
 */
import { memo } from 'react';
import { View } from 'react-native';

import { Text } from '@/components/atoms/Text';
import type { PointsBreakdownRow } from '@/features/points/history/rows';

import { styles } from './styles';

interface PointsCardProps {
  data: PointsBreakdownRow;
  pointsLabel: string;
  pointFormat: (points: number) => string;
}

/** One row of the points history. */
export const PointsCard = memo(function PointsCard({ data, pointsLabel, pointFormat }: PointsCardProps) {
  // Cut first: the formatter floors, which would make a negative amount larger.
  const points = Math.trunc(data.points ?? 0) || 0;
  return (
    <View testID="vw_points_row" style={styles.row}>
      <View style={styles.left}>
        <Text numberOfLines={1} style={styles.main}>
          {data.title}
        </Text>
        <Text numberOfLines={1} style={styles.detail}>
          {data.subtitle}
        </Text>
      </View>
      <View style={styles.right}>
        <Text
          numberOfLines={1}
          style={[styles.main, points > 0 && styles.received]}
        >{`${points > 0 ? '+ ' : ''}${pointFormat(points)} ${pointsLabel}`}</Text>
        <Text numberOfLines={1} style={styles.detail}>
          {data.date}
        </Text>
      </View>
    </View>
  );
});
