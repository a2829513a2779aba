/*
 * Stacks a yellow badge on the upper edge of a violet pill. Both texts come ready from the caller,
 * so nothing is worked out here.
 */
import { StyleSheet, View } from 'react-native';

import { Text } from '@/components/atoms/Text';
import type { Prize } from '@/features/sellMore/types';
import { color, DomineSemiBold, SourceSansProBold, share } from '@/theme';

interface PointsPillProps extends Prize {
  /**
   * Both ids have defaults. Where two pills share a screen, give them different ones, or a query
   * by id finds more than one element.
   */
  badgeTestID?: string;
  pointsTestID?: string;
}

/** The points of a challenge, under a badge that says whether they are earned. */
export function PointsPill({
  badge,
  points,
  badgeTestID = 'point_badge',
  pointsTestID = 'available_points',
}: PointsPillProps) {
  return (
    <View style={styles.column}>
      <View style={styles.badge}>
        <Text testID={badgeTestID} style={styles.badgeText} value={badge} />
      </View>
      <View style={styles.pill}>
        <Text testID={pointsTestID} style={styles.points} value={points} />
      </View>
    </View>
  );
}

/**
 * The negative margin draws the pill up under the badge by share(2.5), and zIndex keeps the badge
 * in front although the pill is drawn after it. The pill has more padding above than below to make
 * up for part of the overlap.
 */
const styles = StyleSheet.create({
  column: { alignItems: 'center' },
  badge: {
    zIndex: 1,
    marginBottom: share(-2.5),
    paddingHorizontal: share(4),
    paddingVertical: share(1),
    borderRadius: share(2),
    backgroundColor: color._Primary_Yellow,
  },
  badgeText: { fontFamily: SourceSansProBold, textTransform: 'uppercase', color: color._Neutral_Black },
  pill: {
    minWidth: share(45),
    paddingHorizontal: share(8),
    paddingTop: share(4),
    paddingBottom: share(3),
    borderRadius: share(10),
    backgroundColor: color._French_Violet,
  },
  points: { fontFamily: DomineSemiBold, fontSize: share(6), textAlign: 'center', color: color._WHITE },
});
