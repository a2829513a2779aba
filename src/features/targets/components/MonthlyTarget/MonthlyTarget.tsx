/*
 * Puts a monthly target in one card: its terms on top, then either its progress or a join button,
 * depending on optedIn. Progress takes one of three forms: a layered card, a single bar, or two
 * bars when a prerequisite is involved. Joining itself is left to the caller, who gets the id of
 * the target.
 */
import { memo } from 'react';
import { View } from 'react-native';

import { Button } from '@/components/atoms/Button';
import { Text } from '@/components/atoms/Text';
import { isMonthlyLayered } from '@/features/targets/cards/monthly';
import { getPrerequisiteTargets } from '@/features/targets/cards/progress';
import { MonthlyLayeredTargetCard } from '@/features/targets/components/MonthlyLayeredTargetCard';
import { SingleTargetCard } from '@/features/targets/components/SingleTargetCard';
import { TargetsProgress } from '@/features/targets/components/TargetsProgress';
import { useTargetWording } from '@/features/targets/hooks/useTargetWording';
import type { Id } from '@/pricing/products/types';
import type { TargetModel } from '@/pricing/targets/types';
import { textIn } from '@/utils/texts';

import { styles } from './styles';

/**
 * The layered check comes first, so a target that is both layered and prerequisite gets the
 * layered card and no prerequisite bar.
 */
function MonthlyProgress({ target }: { target: TargetModel }) {
  const { texts, language } = useTargetWording();
  if (isMonthlyLayered(target)) return <MonthlyLayeredTargetCard target={target} testID="vw_monthly_layered_target" />;
  if (!target.isMonthlyPrerequisiteTarget)
    return <TargetsProgress target={target} finalMessage={texts.JoinCampaign_congrats_label} />;

  // Both bars below end on the completed wording, not the congratulation. The first passes
  // isEnableButton as false, while the second leaves it to the default of TargetsProgress.
  const finalMessage = texts.JoinCampaign_completed_label;
  return (
    <>
      <Text style={styles.heading}>{textIn(target.prerequisiteTargets?.excerpt, language)}</Text>
      <TargetsProgress
        target={getPrerequisiteTargets(target.prerequisiteTargets)}
        finalMessage={finalMessage}
        isEnableButton={false}
      />
      <Text style={styles.heading}>{texts.total_target}</Text>
      <TargetsProgress target={target} finalMessage={finalMessage} />
    </>
  );
}

/** A monthly target with its progress, or with the button that joins it. */
export const MonthlyTarget = memo(function MonthlyTarget({
  target,
  onJoin,
}: {
  target: TargetModel;
  onJoin: (id: Id) => void;
}) {
  const { texts } = useTargetWording();
  // The joined look comes last in the array, so its background replaces the white of the block.
  return (
    <View testID={`vw_monthly_target_${target.id}`} style={[styles.block, target.optedIn && styles.joined]}>
      <SingleTargetCard targetData={target} />
      {target.optedIn ? (
        <MonthlyProgress target={target} />
      ) : (
        <Button
          testID="btn_monthly_target_join"
          title={texts.join_start_earning}
          onPress={() => onJoin(target.id)}
          style={styles.join}
          textStyle={styles.joinTitle}
        />
      )}
    </View>
  );
});
