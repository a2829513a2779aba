/*
 * Turns a display target into the short texts on its card: the labels above the bar, the footer
 * line and the note on cooler efficiency. Each function first asks for the kind of target, since
 * money targets, cooler shelves and the remaining displays word their progress differently. The
 * market enters through the wording, above all through countsNoDisplays. The date matters for
 * shelves alone and can be passed in, so that labels and footer can be worked out for the same
 * moment.
 */
import type { DisplayTarget } from '@/features/activities/types';
import { figure, isReached, known, stillMissing } from '@/features/sellMore/figures';
import { footerText, withPoints } from '@/features/sellMore/pointsTexts';
import {
  getIsCoolerEfficiencyType,
  getIsCoolerShelvesType,
  isMoneyTarget,
  targetGoalStatus,
} from '@/features/sellMore/targetKinds';
import type { Label, Wording } from '@/features/sellMore/types';
import { convertToFixed } from '@/utils/decimals';
import { getMessageFromTemplate } from '@/utils/texts';

import { hasEnded, isBelowMinimum, shelvesTemplate } from './shelf';

interface Labels {
  left: Label;
  right: Label;
}

/**
 * A missing percentage shows as 0%. The test's 149.5 comes out as 150%, so the figure is not
 * capped at 100.
 */
export const percentageOf = (target: DisplayTarget) =>
  `${convertToFixed(figure(target.actualTargetAmountPercentage))}%`;

export const isNotStarted = (target: DisplayTarget) => target.targetGoalStatus === targetGoalStatus.notStarted;

/** The amounts of a money target arrive as texts too, and as texts that are no numbers. */
const isDone = (target: DisplayTarget) =>
  isMoneyTarget(target.mustHaveTargetType) ? stillMissing(target) === 0 : isReached(target);

/**
 * With 1 of 3 spent, the left side reads $1 and the right side the remaining $2. Once nothing is
 * missing, the congratulation replaces the remainder.
 */
function moneyLabels(target: DisplayTarget, { texts, currencyFormatForRewards: money }: Wording): Labels {
  return {
    // Other screens set this text right behind a figure, so it may bring its own blank.
    left: [{ text: money(figure(target.actualAmount)), look: 'bold' }, { text: ` ${texts.TargetCompleted.trim()}` }],
    right: isDone(target)
      ? [{ text: texts.congratsThumbnail, look: 'success' }]
      : [{ text: money(stillMissing(target)), look: 'bold' }, { text: ` ${texts.TargetProgress_remaining}` }],
  };
}

function shelfLabels(target: DisplayTarget, wording: Wording, now: Date): Labels {
  const { texts } = wording;
  // Only exactly 100 counts as a hit, and only after the end. A missing percentage is NaN here and
  // so never equals 100.
  const isHit = hasEnded(target, now) && known(target.actualTargetAmountPercentage) === 100;
  const goal = isHit ? texts.congratsThumbnail : shelvesTemplate(target, wording).toLowerCase();
  return {
    left: [
      { text: isNotStarted(target) ? `${percentageOf(target)} ` : texts.Cooler_Shelf_Average },
      { text: wording.decimalFormat(target.average), look: 'bold' },
    ],
    right: [{ text: withPoints(goal, target.targetAmount) }],
  };
}

/** Above a card's bar. */
export function displayLabels(target: DisplayTarget, wording: Wording, now = new Date()): Labels {
  if (isMoneyTarget(target.mustHaveTargetType)) return moneyLabels(target, wording);
  if (getIsCoolerShelvesType(target.mustHaveTargetType)) return shelfLabels(target, wording, now);
  const { texts, pointFormat } = wording;
  // Empty once the target is reached, though the blank before it stays: 4 of 3 racks give "150% ",
  // 1 of 3 gives "33% (30 points)".
  const estimate = isReached(target)
    ? ''
    : `(${pointFormat(figure(target.estimatedPointsToAllocate))} ${texts.points})`;
  return {
    left: [{ text: isNotStarted(target) ? percentageOf(target) : `${percentageOf(target)} ${estimate}` }],
    right: [{ text: isReached(target) ? texts.congratsThumbnail : texts.HundredPercent }],
  };
}

/**
 * The order of the questions decides. A shelf skips the first one, because reaching its amount
 * before the end does not earn the points yet.
 */
function footerTemplate(target: DisplayTarget, { texts, countsNoDisplays }: Wording, now: Date): string {
  const isShelf = getIsCoolerShelvesType(target.mustHaveTargetType);
  if (!isShelf && isDone(target)) return texts.earnedPoints;
  if (!countsNoDisplays) return texts.activityEarnUpto;
  if (!isShelf) return texts.activityEarn;
  // From here on the target is a shelf in a market that counts no displays. With a minimum of 2,
  // an ended average of 1 gives tryAgain, and 2 gives the message with the estimated points.
  if (!hasEnded(target, now)) return texts.activityEarnUptoPoints;
  return isBelowMinimum(target)
    ? texts.tryAgain
    : withPoints(texts.Cooler_Shelf_Earned_Point_message, target.estimatedPointsToAllocate);
}

export function displayFooter(target: DisplayTarget, wording: Wording, now = new Date()): string {
  // A total of 0 is kept, as only a missing one falls back to pointsToEarn. With a total of 80 and
  // 90 to earn, the footer says 80.
  const points = target.isLayered ? 0 : (target.totalPointAvailable ?? target.pointsToEarn);
  return footerText(footerTemplate(target, wording, now), points, wording);
}

/** Nothing for a target that does not ask for an efficient cooler. */
export function efficiencyOf(target: DisplayTarget, { texts }: Wording) {
  if (!getIsCoolerEfficiencyType(target.mustHaveTargetType) || !figure(target.targetEfficiency)) return undefined;
  // The figure is read as what is still lacking: 0 or nothing means efficient, while 15 puts 15
  // into the text.
  const missing = figure(target.actualEfficiency);
  return {
    isEfficient: missing === 0,
    text: missing
      ? getMessageFromTemplate(texts.Cooler_Not_Efficient_Yet, { targetEfficiency: missing })
      : texts.Cooler_Efficiency_Success,
  };
}
