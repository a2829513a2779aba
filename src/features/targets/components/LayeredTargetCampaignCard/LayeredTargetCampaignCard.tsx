/*
 * Draws a campaign whose reward is split into levels, inside the shared campaign frame. The card
 * calls useLevels once, and the result feeds the subtitle, the lock message and, once the store
 * has opted in, the level rows and the step bar. Before that, the body is just a lock message
 * about the current level.
 */
import { memo } from 'react';
import { View } from 'react-native';

import { CampaignLockMessage } from '@/components/atoms/CampaignLockMessage';
import { LevelIndicatorRow } from '@/components/atoms/LevelIndicatorRow';
import { Text } from '@/components/atoms/Text';
import { StepProgressBar } from '@/components/molecules/StepProgressBar';
import { layeredSubtitle, layeredTag, lockMessage } from '@/features/targets/cards/campaigns';
import { type CampaignCardProps, CampaignFrame, coloursOf } from '@/features/targets/components/CampaignFrame';
import { useLevels } from '@/features/targets/hooks/useLevels';
import { useTargetWording } from '@/features/targets/hooks/useTargetWording';
import { useTranslate } from '@/hooks/formats/useTranslate';
import type { TargetModel } from '@/pricing/targets/types';
import { color } from '@/theme';
import { parseBoldMessageTemplateUtil } from '@/utils/boldMessages';

import { joinedColours, styles } from './styles';

/**
 * Handed to useLevels with the target; the monthly layered card passes 2 instead.
 */
const tiersPerLevel = 3;

/**
 * Takes the whole result of useLevels, so the card can spread it in without naming its parts.
 */
interface LevelsProps extends ReturnType<typeof useLevels> {
  target: TargetModel;
  textColor: string;
}

function Levels({ target, levels, current, boughtLine, textColor }: LevelsProps) {
  const { texts } = useTargetWording();
  const { SellMoreViewTranslation } = useTranslate();
  // Undefined when there is no current level or it has no steps, and the congratulation is then
  // left out. With a last tier at 300, a spend of 300 already brings it and 299 does not.
  const lastTier = current?.steps.at(-1);
  const ink = { color: textColor };
  // The key on the step bar makes React mount a fresh one when the current level changes, so
  // nothing the bar holds for one level carries over to the next.
  return (
    <View>
      {levels.map(({ level, type, textTags }, index) => (
        <LevelIndicatorRow key={level} testID={index} type={type} messageRenderTags={textTags} />
      ))}
      <View style={styles.row}>
        <Text testID="tx_target_campaign_bought" style={[styles.line, ink]}>
          {boughtLine}
        </Text>
        {lastTier && target.dollarSpend >= lastTier.dollarTarget && (
          <Text style={[styles.line, ink]}>{texts.JoinCampaign_congrats_label}</Text>
        )}
      </View>
      {current && (
        <StepProgressBar
          key={current.level}
          currentStep={current.level}
          steps={current.steps}
          stepsWithCenterAligned
          currentValue={target.dollarSpend}
          minValue={current.minDollarTarget}
          maxValue={current.maxDollarTarget}
          isFilledLevel
          isFormatCurrency
          levelSpace={[0.5, 0.68]}
          pointsLabel={SellMoreViewTranslation.pts}
          lineThrough
          tierAchieved={target.tierAchieved}
          displayPtsNextLine
          style={[styles.bar, current.steps.length > 1 && styles.shorterBar]}
          textStyle={[styles.step, ink]}
        />
      )}
    </View>
  );
}

/** A campaign that pays level by level. */
export const LayeredTargetCampaignCard = memo(function LayeredTargetCampaignCard(props: CampaignCardProps) {
  const { target, testID } = props;
  const wording = useTargetWording();
  // Computed before the branch on optedIn, since both faces of the card draw on it: the joined one
  // for its levels, the other for the subtitle's count and the lock message.
  const standing = useLevels(target, tiersPerLevel);
  const colours = coloursOf(target, joinedColours);
  return (
    <CampaignFrame
      {...props}
      tag={layeredTag(target, wording)}
      subtitle={target.optedIn ? undefined : layeredSubtitle(standing.levels.length, wording)}
      colours={colours}
      ground={color._Gold}
      titleStyle={styles.title}
    >
      {target.optedIn ? (
        <Levels {...standing} target={target} textColor={colours.textColor} />
      ) : (
        <CampaignLockMessage
          testID={testID}
          messageRenderTags={parseBoldMessageTemplateUtil(lockMessage(standing.current, wording))}
        />
      )}
    </CampaignFrame>
  );
});
