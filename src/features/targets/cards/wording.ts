import { LanguageCodes } from '@/config/constants/screens';
import { getPointTextForPoland } from '@/translations/pointsTexts';
import type { Translations } from '@/translations/useTranslation';

/** What a card needs to put a target into words. */
export interface Wording {
  texts: Translations['TargetsViewTranslation'] & Translations['Translate'];
  language: string;
  money: (amount: number) => string;
  points: (points: number) => string;
}

/** The text with its word for points in the form that goes with the number. */
export const declined = (text: string, points: number, { texts, language }: Wording) =>
  language === LanguageCodes.pl_PL ? getPointTextForPoland(String(points), texts, text) : text;
