/*
 * Chooses the two lines above a target's card and the card's title. The kind of target is settled
 * first: money targets and cooler shelves have rules of their own and use the name that the target
 * brings, while racks and coolers share one set of rules and take their texts from a table of keys
 * per group. Empty lines stand for a state that has nothing to say, such as figures that are
 * missing.
 */
import type { DisplayTarget } from '@/features/activities/types';
import { figure, isReached, isUnreached, known } from '@/features/sellMore/figures';
import { withPoints } from '@/features/sellMore/pointsTexts';
import {
  type DisplayGroup,
  displayGroupOf,
  getIsCoolerShelvesType,
  isMoneyTarget,
} from '@/features/sellMore/targetKinds';
import type { Wording } from '@/features/sellMore/types';
import { getMessageFromTemplate, textIn } from '@/utils/texts';

import { hasEnded, isBelowMinimum } from './shelf';

export interface TargetThumbnailTexts {
  /** The two lines above the card. */
  header: string;
  subHeader: string;
  /** The card's name. */
  title: string;
}

type Lines = Omit<TargetThumbnailTexts, 'title'>;
/**
 * The values are keys of the racks texts, so a misspelt entry in the table below fails to compile.
 */
type Names = Record<'none' | 'contact' | 'available' | 'open' | 'reached', keyof Wording['racks']>;

const noLines: Lines = { header: '', subHeader: '' };

/**
 * Being a full record, the table must gain an entry whenever a group is added, or it no longer
 * compiles.
 */
const namesByGroup: Record<DisplayGroup, Names> = {
  snackRacks: {
    none: 'NoSnackRacksAvailable',
    contact: 'ContactSalesRepForSnackRacks',
    available: 'ActualSnackRacksAvailable',
    open: 'NoSnackRacksDisplay',
    reached: 'CongratsForSnacksRacks',
  },
  beverageRacks: {
    none: 'NoBeverageRacksAvailable',
    contact: 'ContactSalesRepForBeverageRacks',
    available: 'ActualBeverageRacksAvailable',
    open: 'NoBeverageRacksDisplay',
    reached: 'CongratsForBeverageRacks',
  },
  coolers: {
    none: 'NoCoolerAvailable',
    contact: 'ContactSalesRepForCoolers',
    available: 'ActualCoolersAvailable',
    open: 'NoCoolersDisplay',
    reached: 'CongratsForCoolers',
  },
};

const completed = ({ racks }: Wording): Lines => ({
  header: racks.TargetCompleted,
  subHeader: racks.CongratsForPerfectStore,
});

function displayLines(target: DisplayTarget, names: Names, wording: Wording): Lines {
  const { racks, pointFormat, countsNoDisplays } = wording;
  // Comes before the question whether the target is reached, so 0 of 0 racks still say that there
  // are none. Where displays are not counted, 1 of 3 is treated like none.
  if (target.actualAmount === 0 || (countsNoDisplays && isUnreached(target))) {
    return { header: racks[names.none], subHeader: racks[names.contact] };
  }
  if (isReached(target)) return completed(wording);
  // Neither reached nor unreached means that an amount is missing or is no number, and then
  // nothing is claimed.
  if (!isUnreached(target)) return noLines;
  const subHeader = getMessageFromTemplate(racks[names.available], { actualAmount: pointFormat(target.actualAmount) });
  return { header: racks.TargetInProgress, subHeader };
}

function displayName(target: DisplayTarget, names: Names, { racks, countsNoDisplays }: Wording): string {
  // The market without quantities gets a sentence per group. The other one gets the numbers, such
  // as 1 and 3, with 0 for a missing amount.
  if (countsNoDisplays) return racks[isReached(target) ? names.reached : names.open];
  const amounts = { actualAmount: figure(target.actualAmount), targetAmount: figure(target.targetAmount) };
  return getMessageFromTemplate(racks.ActualOutOfTargetDisplays, amounts);
}

function moneyLines(target: DisplayTarget, wording: Wording): Lines {
  // The amounts may arrive as texts. As numbers 10 is above 9, whereas two texts would be compared
  // character by character.
  const spent = figure(target.actualAmount);
  // Asked before the comparison, as 0 spent would otherwise complete a target whose amount is 0 or
  // missing.
  if (spent === 0) return { header: '', subHeader: wording.racks.ContactSalesRepToOrder };
  return spent >= figure(target.targetAmount)
    ? completed(wording)
    : { header: '', subHeader: wording.racks.TargetInProgress };
}

function shelfLines(target: DisplayTarget, { texts, racks }: Wording, now: Date): Lines {
  const percentage = known(target.actualTargetAmountPercentage);
  // Once ended, a minimum of 2 and a target of 3 give for an average of 1 tryAgain, for 2 (67
  // percent) Challenge_Ended, for 3 the hit with 100, and for 4 (133 percent) no lines.
  if (hasEnded(target, now)) {
    if (isBelowMinimum(target)) return { header: texts.tryAgain, subHeader: texts.Cooler_Shelf_Make_Sure_You_Reach };
    if (percentage < 100) return { header: texts.Challenge_Ended, subHeader: texts.Cooler_Shelf_Keep_Up_Perfect_Store };
    // Catches percentages above 100 as well as a missing one, which is NaN and has passed the
    // comparison before.
    if (percentage !== 100) return noLines;
    return { header: withPoints(texts.Cooler_Shelf_Target_Hit, percentage), subHeader: racks.CongratsForPerfectStore };
  }
  const noDrinks = texts.Cooler_No_Beverage_Products_Available;
  if (percentage === 0) return { header: noDrinks, subHeader: noDrinks };
  // A missing percentage is not above 0 either, so a running shelf without figures stays silent.
  return percentage > 0 ? { header: '', subHeader: racks.TargetInProgress } : noLines;
}

export function getTargetThumbnailTexts(
  target: DisplayTarget,
  wording: Wording,
  now = new Date(),
): TargetThumbnailTexts {
  const type = target.mustHaveTargetType;
  const ownName = textIn(target.targetName, wording.language);
  if (isMoneyTarget(type)) return { ...moneyLines(target, wording), title: ownName };
  if (getIsCoolerShelvesType(type)) return { ...shelfLines(target, wording, now), title: ownName };
  const group = displayGroupOf(type);
  // A type of no known kind gets an empty title too, even if the target has a name.
  if (!group) return { ...noLines, title: '' };
  const names = namesByGroup[group];
  return { ...displayLines(target, names, wording), title: displayName(target, names, wording) };
}
