/*
 * Builds the texts of a must-have challenge: the labels and footer of its card, and the top of its
 * screen. Everything is worked out from the target and the wording passed in, with no state kept.
 * Layered targets go their own way throughout: their prize is `maxPointsAwarded`, and what is
 * earned so far is that maximum less `pointsToEarn`.
 */
import type { MustHaveTarget } from '@/features/activities/types';
import { figure, isReached, known, stillMissing } from '@/features/sellMore/figures';
import { footerText, pointsText } from '@/features/sellMore/pointsTexts';
import type { Label, Prize, Wording } from '@/features/sellMore/types';
import type { Amount } from '@/utils/decimals';
import { getMessageFromTemplate } from '@/utils/texts';

const isStarted = ({ actualAmount }: MustHaveTarget) => figure(actualAmount) > 0;

/**
 * The bought amount is not capped at the target: 7 of 5 reads "7/5".
 */
const boughtOfTarget = ({ actualAmount, targetAmount }: MustHaveTarget, { pointFormat }: Wording) =>
  `${pointFormat(figure(actualAmount))}/${pointFormat(figure(targetAmount))}`;

const remaining = (target: MustHaveTarget, { pointFormat, texts }: Wording) =>
  `${pointFormat(stillMissing(target))} ${texts.remaining}`;

/** The products still missing to a minimum. */
const diffInThresholdValue = (threshold: Amount, bought: Amount) =>
  known(threshold) >= 0 && known(bought) >= 0 ? Math.floor(known(threshold) - known(bought)) : undefined;

/** Only while the store is below the challenge's minimum. */
export function unlockText(target: MustHaveTarget, { pointFormat, texts }: Wording): string | undefined {
  const { minThresholdFlag, minThreshold, actualAmount } = target;
  // Undefined when either amount is missing or negative, which leaves the text out rather than
  // showing a wrong number.
  const missing = diffInThresholdValue(minThreshold, actualAmount);
  if (!minThresholdFlag || missing === undefined || known(actualAmount) >= known(minThreshold)) return undefined;
  // Singular or plural goes by the rounded number: with 1.5 of 3 bought, 1 is shown and takes the
  // singular.
  return `${pointFormat(missing)} ${missing > 1 ? texts.productsToUnlock : texts.productToUnlock}`;
}

/** Above a card's bar. */
export function mustHaveLabels(target: MustHaveTarget, wording: Wording) {
  const { texts } = wording;
  // An absent amount is not zero: the label then tells what remains, and is not bold.
  const hasNone = target.actualAmount === 0;
  const open = hasNone ? texts.TargetProgress_startOrdering : remaining(target, wording);
  const right: Label = [
    { text: isReached(target) ? texts.congratsThumbnail : open, look: hasNone ? 'bold' : undefined },
  ];
  return { count: boughtOfTarget(target, wording), right };
}

export function mustHaveFooter(target: MustHaveTarget, wording: Wording): string {
  const { texts } = wording;
  const { maxPointsAwarded, pointsToEarn } = target;
  // For a plain target only the text changes with progress. The points stay the same:
  // `totalPointAvailable` where it is given, even as 0, otherwise `pointsToEarn`.
  if (!target.isLayered) {
    const open = target.minThresholdFlag ? texts.activityEarnUpto : texts.activityEarn;
    return footerText(
      isReached(target) ? texts.earnedPoints : open,
      target.totalPointAvailable ?? pointsToEarn,
      wording,
    );
  }
  // Must come before the check for a started one, because a target reached by buying is started
  // too. With 5 of 5 bought the text is that of the full prize, not of a layer.
  if (isReached(target)) return footerText(texts.earnedPoints, maxPointsAwarded, wording);
  // With a maximum of 1500 and 200 still to earn, the layers so far have brought 1300.
  return isStarted(target)
    ? footerText(texts.activityMustHaveLayerEarn, figure(maxPointsAwarded) - figure(pointsToEarn), wording)
    : footerText(texts.activityEarnUpto, maxPointsAwarded, wording);
}

function prizeOf(target: MustHaveTarget, wording: Wording): Prize {
  const { texts } = wording;
  const { isLayered, maxPointsAwarded, pointsToEarn } = target;
  // A layered target counts as earned from its first product on. It needs no case for the end:
  // when `pointsToEarn` has come down to 0, the difference is the full maximum.
  if (isLayered && isStarted(target)) {
    // Both are cut to whole numbers before subtracting: 1500.5 and 200.7 give 1300, where the
    // plain difference would be 1299.8.
    const earned = Math.trunc(figure(maxPointsAwarded)) - Math.trunc(figure(pointsToEarn));
    return { badge: texts.earned, points: pointsText(earned, wording) };
  }
  const open = isLayered || target.minThresholdFlag ? texts.earnUpTo : texts.earn_label;
  // Plain targets and layered ones not yet started come this far. The badge changes once nothing
  // is missing; the points do not.
  return {
    badge: stillMissing(target) === 0 ? texts.earned : open,
    points: pointsText(isLayered ? maxPointsAwarded : pointsToEarn, wording),
  };
}

/** The top of the challenge's screen. */
export function mustHaveDetail(target: MustHaveTarget, wording: Wording) {
  const { texts, pointFormat } = wording;
  // The header names the whole prize whatever the progress, while `prize` shows a started layered
  // target's share so far.
  return {
    secondaryHeader: getMessageFromTemplate(texts.earnUptoHeader, {
      points: pointFormat(figure(target.isLayered ? target.maxPointsAwarded : target.pointsToEarn)),
      products: pointFormat(figure(target.targetAmount)),
    }),
    count: `${boughtOfTarget(target, wording)} ${texts.products}`,
    productSuccessLabel: isReached(target) ? texts.congrats : remaining(target, wording),
    unlock: unlockText(target, wording),
    prize: prizeOf(target, wording),
  };
}
