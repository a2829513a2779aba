import { LanguageCodes } from '@/config/constants/screens';
import { getPointTextForPoland } from '@/translations/pointsTexts';
import type { Amount } from '@/utils/decimals';
import { getMessageFromTemplate } from '@/utils/texts';

import { figure } from './figures';
import type { Wording } from './types';

export const withPoints = (template: string, points: Amount) =>
  getMessageFromTemplate(template, { points: figure(points) });

/** The same, with the Polish word for points in the form that goes with the number. */
export function footerText(template: string, points: Amount, { language, texts }: Wording): string {
  const text = withPoints(template, points);
  return language === LanguageCodes.pl_PL ? getPointTextForPoland(figure(points), texts, text) : text;
}

/** "1,500 points". */
export const pointsText = (points: Amount, { pointFormat, texts }: Wording) =>
  `${pointFormat(figure(points))} ${texts.HomeView_points}`;
