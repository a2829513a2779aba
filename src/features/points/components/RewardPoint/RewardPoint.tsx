/*
 * Shows a balance, its label and a medal side by side. The number arrives as text and is printed
 * untouched, and callers may restyle both the number and the label.
 */
import { type StyleProp, type TextStyle, View } from 'react-native';

import { identified } from '@/components/atoms/identified';
import { Text } from '@/components/atoms/Text';
import { Medal } from '@/features/points/components/drawings';
import { share } from '@/theme';

import { styles } from './styles';

interface RewardPointProps {
  /** Formatted already. */
  totalRewardPoints?: string;
  /** The label; null takes that of `translate`. */
  textForPoland?: string | null;
  /**
   * Read when `textForPoland` is null. Leaving that prop out gives it its default instead, which
   * `??` keeps, so this text is not used then.
   */
  translate?: { RewardView_targetTab_monthlyTarget_pointsText?: string };
  /**
   * Comes after the pill's own number style, so what it sets wins.
   */
  pointVal?: StyleProp<TextStyle>;
  pointLabel?: StyleProp<TextStyle>;
}

/** The balance as a pill with a medal. */
export function RewardPoint({
  totalRewardPoints,
  textForPoland = '',
  translate,
  pointVal,
  pointLabel,
}: RewardPointProps) {
  return (
    <View {...identified('reward_points')} style={styles.pill}>
      <Text testID="total_reward_points_number" style={[styles.number, pointVal]}>
        {totalRewardPoints}
      </Text>
      <Text testID="reward_points_label" style={[styles.label, pointLabel]}>
        {textForPoland ?? translate?.RewardView_targetTab_monthlyTarget_pointsText}
      </Text>
      <View {...identified('reward_gold_medal_icon')}>
        <Medal size={share(8)} />
      </View>
    </View>
  );
}
