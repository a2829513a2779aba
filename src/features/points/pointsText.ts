/*
 * Joins a formatted balance and its translated word into one text, whichever arguments are
 * undefined.
 */
import { LanguageCodes } from '@/config/constants/screens';
import type { Texts } from '@/filters/filterTypes';
import { getPointTextForPoland } from '@/translations/pointsTexts';

export type PointsTexts = Partial<Texts<'HomeView_points_msg' | 'HomeView_points' | 'Points_Keys'>>;

/** A balance with the word for points, which in Polish goes with the number. */
export function pointsText(
  points: number | undefined,
  pointFormat: ((points: number) => string) | undefined,
  texts: PointsTexts = {},
  language?: string,
): string {
  const word =
    language === LanguageCodes.pl_PL
      ? getPointTextForPoland(points, { Points_Keys: texts.Points_Keys ?? '' })
      : texts.HomeView_points;
  // An unknown balance or a missing formatter leaves out the number but not the space. Zero is
  // known and gets formatted.
  return `${points === undefined ? '' : (pointFormat?.(points) ?? '')} ${word ?? ''}`;
}
