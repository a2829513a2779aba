/*
 * Draws a campaign with a single amount inside the shared campaign frame, with tag and subtitle
 * worded by helpers from the target. Progress bars appear only after opting in: one for the
 * campaign itself and, above it, one for the prerequisite if there is one.
 */
import { memo } from 'react';

import { campaignSentence, campaignTag } from '@/features/targets/cards/campaigns';
import { getPrerequisiteTargets } from '@/features/targets/cards/progress';
import { type CampaignCardProps, CampaignFrame, coloursOf } from '@/features/targets/components/CampaignFrame';
import { CampaignProgressBar } from '@/features/targets/components/CampaignProgressBar';
import { useTargetWording } from '@/features/targets/hooks/useTargetWording';
import { color } from '@/theme';

import { joinedColours, styles } from './styles';

/** A campaign with one amount to reach, and perhaps a prerequisite. */
export const TargetCampaignCard = memo(function TargetCampaignCard(props: CampaignCardProps) {
  const { target } = props;
  const { optedIn, isPrerequisiteTarget } = target;
  const wording = useTargetWording();
  const colours = coloursOf(target, joinedColours);
  // Spread into both bars, so they cannot differ in colour or closing words. A campaign with a
  // prerequisite closes on the completed wording, any other on the congratulation.
  const bar = {
    textColor: colours.textColor,
    finalMessage: isPrerequisiteTarget
      ? wording.texts.JoinCampaign_completed_label
      : wording.texts.JoinCampaign_congrats_label,
  };
  return (
    <CampaignFrame
      {...props}
      tag={campaignTag(target, wording)}
      subtitle={campaignSentence(target, wording)}
      colours={colours}
      ground={isPrerequisiteTarget ? color._Tinted_Purple : color._Gold}
      titleStyle={styles.title}
    >
      {optedIn && isPrerequisiteTarget && (
        <CampaignProgressBar {...bar} progress={getPrerequisiteTargets(target.prerequisiteTargets)} />
      )}
      {optedIn && <CampaignProgressBar {...bar} progress={target} />}
    </CampaignFrame>
  );
});
