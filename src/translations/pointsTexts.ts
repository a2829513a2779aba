import { getCumulativePoints, type TargetTier, targetTypes } from '@/config/codes/targetTypes';
import { LanguageCodes } from '@/config/constants/screens';
import type { Texts } from '@/filters/filterTypes';
import { getMessageFromTemplate, listIn } from '@/utils/texts';

/** `Points_Keys` is no text to show: it lists the Polish forms of the word for points. */
type PointsForms = Texts<'Points_Keys'>;

type Count = number | string | null | undefined;

/** Which of the forms goes with the number. */
function formFor(count: Count): number {
  const points = Number(count);
  // The text "0" is a count, the number 0 is none.
  if (!count || points === 1) return 1;
  return points >= 2 && points <= 4 ? 2 : 3;
}

const isWord = (form: unknown): form is string => typeof form === 'string' && form !== '';

/** Puts the word for points, whichever form the text has it in, into the form that goes with the number. */
export function getPointTextForPoland(count: Count, texts: PointsForms, text = ''): string {
  const forms = listIn(texts.Points_Keys ?? '') ?? [];
  const form = forms[formFor(count)];
  if (!isWord(form)) return text;
  if (!text) return form;

  const [found] = forms
    .filter(isWord)
    .map(word => ({ word, start: text.indexOf(word) }))
    .filter(({ start }) => start >= 0)
    // "punkt" begins "punktów": of the forms found at one place, the longest is the word.
    .sort((a, b) => a.start - b.start || b.word.length - a.word.length);
  return found ? text.slice(0, found.start) + form + text.slice(found.start + found.word.length) : text;
}

export function getToastPointText(
  texts: PointsForms & Texts<'pointsPromotionToastMessage'>,
  points: number | string,
  languageCode: string,
): string {
  const message = getMessageFromTemplate(texts.pointsPromotionToastMessage ?? '', { points });
  return languageCode === LanguageCodes.pl_PL ? getPointTextForPoland(points, texts, message) : message;
}

interface PointsTarget {
  targetType?: string;
  type?: string;
  tierTable?: readonly TargetTier[];
  pointsToAward?: number | null;
  pointsToEarn?: number | null;
}

export function getTotalPointsToDisplay(target: PointsTarget): number {
  const type = target.targetType ?? target.type;
  return type === targetTypes.layeredTarget || type === targetTypes.monthlyTargetLayered
    ? getCumulativePoints(target.tierTable)
    : target.pointsToAward || target.pointsToEarn || 0;
}

/** The points badge of a sales target. */
export function getBadgetTextForTargets(
  target: PointsTarget,
  languageCode: string,
  texts: PointsForms & Texts<'HomeView_points'>,
  pointFormat: (points: number) => string,
): string {
  const points = pointFormat(getTotalPointsToDisplay(target));
  const message = `${points} ${texts.HomeView_points ?? ''}`;
  return languageCode === LanguageCodes.pl_PL ? getPointTextForPoland(points, texts, message) : message;
}

/** Points as Polish texts write them, rounded down: "1.234.567,00". */
export function pointsInDecimal(points: number, decimals = 0): string {
  const whole = String(Math.floor(points)).replace(/\B(?=(\d{3})+$)/g, '.');
  return decimals > 0 ? `${whole},${'0'.repeat(decimals)}` : whole;
}
