/*
 * Answers what a cooler shelf target needs to know about its end and its minimum, and words its
 * description and the top of its screen. The number of shelves chooses between singular and plural
 * templates throughout, and the end date decides whether points are promised or earned.
 */
import type { DisplayTarget } from '@/features/activities/types';
import { figure, known } from '@/features/sellMore/figures';
import { withPoints } from '@/features/sellMore/pointsTexts';
import type { Prize, Wording } from '@/features/sellMore/types';
import { DateFormat, DateTime } from '@/utils/dateTime';
import { getTargetExpiresBtwDate } from '@/utils/daysUntil';
import { getMessageFromTemplate } from '@/utils/texts';

/** Its last day counts as over. */
export const hasEnded = (target: DisplayTarget, now: Date) =>
  getTargetExpiresBtwDate(target.targetActiveEndDate, now) <= 0;

/**
 * Strictly below: an average of 2 meets a minimum of 2. If either figure is missing, the
 * comparison with NaN is false and the shelf does not count as below.
 */
export const isBelowMinimum = ({ minThreshold, average }: DisplayTarget) => known(minThreshold) > known(average);

/**
 * A missing amount counts as 0 and therefore takes the singular template.
 */
const asksForSeveral = (target: DisplayTarget) => figure(target.targetAmount) > 1;

/** The template of "2 shelves". */
export const shelvesTemplate = (target: DisplayTarget, { texts }: Wording) =>
  asksForSeveral(target) ? texts.Cooler_Shelves : texts.Cooler_Shelf;

export const minimumText = (target: DisplayTarget, { texts }: Wording) =>
  withPoints(texts.Cooler_Shelf_Min, target.minThreshold);

/** In spite of its name, "current_month" stands for the number of shelves. */
function task(template: string, target: DisplayTarget, pattern: string, now: Date): string {
  const values = { current_month: figure(target.targetAmount), total_month: figure(target.targetDurationInMonth) };
  // The date is joined on without a separator, so the blank before it has to come from the
  // template. A missing or empty end date shows today's date instead.
  return getMessageFromTemplate(template, values) + DateTime(target.targetActiveEndDate || now).format(pattern);
}

export function shelfDescription(target: DisplayTarget, { texts }: Wording, now = new Date()): string {
  const template = asksForSeveral(target) ? texts.Cooler_Shelves_Heading_Title : texts.Cooler_Shelf_Heading_Title;
  return task(template, target, DateFormat.DDMMYYYY, now);
}

/** The top of the challenge's screen. */
export function shelfDetail(target: DisplayTarget, wording: Wording, now = new Date()) {
  const { texts } = wording;
  const template = asksForSeveral(target)
    ? texts.Cooler_Shelves_Descripation_Heading_Title
    : texts.Cooler_Shelf_Descripation_Heading_Title;
  // The end alone switches the prize, without a look at the minimum: the estimated points replace
  // the points to earn, such as 30 instead of 90.
  const prize: Prize = hasEnded(target, now)
    ? { badge: texts.earned, points: withPoints(texts.Cooler_Shelf_Point, target.estimatedPointsToAllocate) }
    : { badge: texts.earnUpTo, points: withPoints(texts.Cooler_Shelf_Point, target.pointsToEarn) };
  return {
    title: task(template, target, 'DD-MM-YYYY', now),
    shelves: withPoints(shelvesTemplate(target, wording), target.targetAmount),
    prize,
  };
}
