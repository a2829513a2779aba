/*
 * Shows what has been bought and a step bar for the current level of a monthly target. useLevels
 * turns the target into both the line of text and the level; without a current level, only the
 * line remains. The words for points and for the congratulation come from useTranslate and are
 * handed to the bar.
 */
import { memo } from 'react';
import { View } from 'react-native';

import { Text } from '@/components/atoms/Text';
import { StepProgressBar } from '@/components/molecules/StepProgressBar';
import { useLevels } from '@/features/targets/hooks/useLevels';
import { useTranslate } from '@/hooks/formats/useTranslate';
import type { TargetModel } from '@/pricing/targets/types';

import { styles } from './styles';

/**
 * Two here, where the layered campaign card passes three.
 */
const tiersPerLevel = 2;

/** How far the store is with the current level of a monthly target. */
export const MonthlyLayeredTargetCard = memo(function MonthlyLayeredTargetCard({
  target,
  testID,
}: {
  target: TargetModel;
  testID: string;
}) {
  const { TargetsViewTranslation, SellMoreViewTranslation } = useTranslate();
  const { current, boughtLine } = useLevels(target, tiersPerLevel);
  // The bar is keyed by level, so a move to another level mounts a new bar instead of updating the
  // old one.
  return (
    <View testID={`vw_target_campaign_topcontainer_${testID}`} style={styles.card}>
      <Text style={styles.bought}>{boughtLine}</Text>
      {current && (
        <StepProgressBar
          key={current.level}
          currentStep={current.level}
          steps={current.steps}
          currentValue={target.dollarSpend}
          minValue={current.minDollarTarget}
          maxValue={current.maxDollarTarget}
          isFilledLevel
          isFormatCurrency
          lineThrough={false}
          pointsLabel={SellMoreViewTranslation.pts}
          stepHeaderText={TargetsViewTranslation.JoinCampaign_congrats_label}
          tierAchieved={target.tierAchieved}
          targetType={target.targetType}
          style={styles.bar}
          textStyle={styles.step}
        />
      )}
    </View>
  );
});
