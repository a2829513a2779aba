/*
 * Puts together the texts for the screen of one rack or cooler target. The group of the target
 * picks a family of names, which then fill the placeholders of the shared templates. Reached and
 * unreached are asked separately, because a target that lacks an amount is neither: it gets no
 * estimate and no subtitle, but no congratulation either.
 */
import type { DisplayTarget } from '@/features/activities/types';
import { figure, isReached, isUnreached, stillMissing } from '@/features/sellMore/figures';
import { pointsText } from '@/features/sellMore/pointsTexts';
import { type DisplayGroup, displayGroupOf } from '@/features/sellMore/targetKinds';
import type { Prize, Wording } from '@/features/sellMore/types';
import { getMessageFromTemplate } from '@/utils/texts';

import { isNotStarted, percentageOf } from './cardTexts';

/** The name of what is counted, in the form that each sentence needs. */
function getDisplayText(group: DisplayGroup, { racks }: Wording) {
  // The literal types let the compiler check each composed key against the racks texts, so
  // snackRacks leads to Snack_Rack_Header, Snack_Rack_Body and Snack_Rack_Footer.
  const kind = ({ snackRacks: 'Snack_Rack', beverageRacks: 'Beverage_Rack', coolers: 'Coolers' } as const)[group];
  return {
    header: racks[`${kind}_Header`],
    body: racks[`${kind}_Body`],
    footer: racks[`${kind}_Footer`],
    button: group === 'coolers' ? racks.CoolerDetailButtonText : racks.RacksAndCoolerDetailButtonText,
  };
}

/** What the screen of a rack or cooler challenge says. */
export function displayDetail(target: DisplayTarget, wording: Wording) {
  const { texts, racks, countsNoDisplays } = wording;
  // A type that belongs to no group is worded as a snack rack, so the screen has texts for it too.
  const { header, body, footer, button } = getDisplayText(
    displayGroupOf(target.mustHaveTargetType) ?? 'snackRacks',
    wording,
  );
  const open = countsNoDisplays ? texts.earn_label : texts.earnUpTo;
  const prize: Prize = {
    badge: isReached(target) ? texts.earned : open,
    points: pointsText(target.pointsToEarn, wording),
  };
  // Only the variant with a minimum shows the missing quantity: 2 of 3 racks leave a minRequired
  // of 1.
  const subtitle = countsNoDisplays
    ? racks.RacksAndCoolerDetailSubTitle
    : racks.RacksAndCoolerDetailSubTitleWithMinimum;

  return {
    primaryText: getMessageFromTemplate(racks.RacksAndCoolersPrimaryText, {
      actualAmount: figure(target.actualAmount),
      targetAmount: figure(target.targetAmount),
      displayType: header,
    }),
    percentage: `${percentageOf(target)} `,
    estimate:
      isUnreached(target) && !isNotStarted(target) ? `(${pointsText(target.estimatedPointsToAllocate, wording)})` : '',
    completedMessage: isReached(target) ? texts.congrats : texts.HundredPercent,
    prize,
    subtitle: isUnreached(target)
      ? getMessageFromTemplate(subtitle, { displayType: body, minRequired: stillMissing(target) })
      : '',
    description: getMessageFromTemplate(racks.RacksAndCoolerDescription, { displayType: footer }),
    quantityAvailable: countsNoDisplays ? undefined : racks.RacksAndCooler_Quantity,
    button,
  };
}
