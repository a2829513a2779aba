/*
 * Turns a sales target as it is sent into the model that the app works with. `createTarget` copies
 * most values as they are, puts 0 for missing amounts and works out the flags, while helpers read
 * the tiers, pair the pictures and pick the colours. Nothing is kept between calls, and
 * `isTargetDate` is settled once, when the model is made.
 */
import { type TargetTier, targetTypes } from '@/config/codes/targetTypes';
import type { SalesTarget, TargetDesign, TargetImage } from '@/features/targets/types';
import { hasDateBetween } from '@/utils/dates';

import type { TargetImageList, TargetModel } from './types';

/** The number 0 is no value, the text "0" is one. */
const tierValue = (sent: number | string | undefined) => (sent ? Number(sent) : Number.NaN);

/** One tier that can't be read would shift all the levels after it, so it empties the table. */
function readTiers(sent: SalesTarget['tierTable']): TargetTier[] {
  if (!Array.isArray(sent)) return [];
  const tiers = sent.map(tier => ({
    dollarTarget: tierValue(tier?.dollarTarget),
    pointsToAward: tierValue(tier?.pointsToAward),
  }));
  // The sum is NaN as soon as either part is. Tiers of 100 for 5 points and 200 for the number 0
  // give an empty table; with the text "0" both would stay.
  return tiers.some(tier => Number.isNaN(tier.dollarTarget + tier.pointsToAward)) ? [] : tiers;
}

/** The pictures before and after joining; the first one sent stands in for the other. */
function pairOf(images: readonly TargetImage[], id: TargetImage['id']) {
  let before: string | undefined;
  let after: string | undefined;
  for (const { image, optIn } of images.filter(picture => picture.id === id)) {
    // A plain picture p and an opted-in q give [p, q] in either order: the first fills both sides,
    // the second replaces its own. Without pictures both stay undefined.
    if (optIn || !after) after = image;
    if (!optIn || !before) before = image;
  }
  return [before, after];
}

function getTargetUIImageList(images?: readonly TargetImage[] | null): TargetImageList {
  // The names must keep the order of `pairOf`, before and then after joining.
  const [foregroundImage, foregroundOptedInImage] = pairOf(images ?? [], 'foreground-image');
  const [backgroundImage, backgroundOptedInImage] = pairOf(images ?? [], 'background-image');
  return { foregroundImage, foregroundOptedInImage, backgroundImage, backgroundOptedInImage };
}

function coloursOf(design: TargetDesign | undefined): TargetDesign {
  const colours: TargetDesign = {};
  for (const name of ['backgroundColor', 'buttonBackgroundColor', 'textColor', 'buttonTextColor'] as const) {
    const colour = design?.[name];
    // A colour can be sent as the text "null". Such a colour gets no key at all, just like a
    // missing one.
    if (colour && colour !== 'null') colours[name] = colour;
  }
  return colours;
}

export function createTarget(sent: SalesTarget): TargetModel {
  // A target that needs no joining counts as joined, whatever `optedIn` says.
  const optedIn = !sent.requireOptIn || sent.optedIn === true;
  // A missing record and an empty one both mean no prerequisite, and then both prerequisite flags
  // below are false whatever the type.
  const hasPrerequisite = Object.keys(sent.prerequisiteTargets ?? {}).length > 0;
  return {
    id: sent.salesTargetId,
    title: sent.title,
    pointsToAward: sent.pointsToAward ?? 0,
    pointsAwarded: sent.pointsAwarded ?? 0,
    dollarTarget: sent.dollarTarget ?? 0,
    dollarSpend: sent.dollarSpend ?? 0,
    activeStartDate: sent.activeStartDate,
    activeEndDate: sent.activeEndDate,
    targetType: sent.type,
    isTargetDate: hasDateBetween(sent.displayStartDate, sent.displayEndDate),
    requireOptIn: sent.requireOptIn,
    optedIn,
    tierTable: readTiers(sent.tierTable),
    category: sent.category,
    content: sent.content,
    tierAchieved: sent.tierAchieved,
    products: sent.product,
    prerequisiteTargets: sent.prerequisiteTargets,
    prerequisiteParent: sent.prerequisiteParent,
    isPrerequisiteTarget: hasPrerequisite && sent.type === targetTypes.prerequisiteTarget,
    isMonthlyPrerequisiteTarget: hasPrerequisite && sent.type === targetTypes.MonthlyPrerequisiteTarget,
    imageList: getTargetUIImageList(sent.images),
    colorStyle: { ...coloursOf(sent.design), optedIn },
    terms: sent.terms,
    pointDisplay: sent.pointDisplay,
    orderTypes: sent.orderTypes,
    isPlatformOnly: sent.isPlatformOnly,
  };
}
