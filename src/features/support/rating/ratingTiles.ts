import type { RatingTile, SupportRating } from '@/features/support/types';

const emojis: Partial<Record<string, string>> = { 1: '😡', 2: '😒', 3: '🙂', 4: '😃' };

/** The text of the language, else of its family, else the English one. An empty text counts. */
export function getBestMatchRatingText(languageCode: string, texts: SupportRating['ratingText']): string | undefined {
  const code = languageCode.toLowerCase();
  return [code, code.replace(/_.*/, ''), code.replace(/-.*/, ''), 'en'].flatMap(key => texts?.[key] ?? [])[0];
}

export const processRatingsResponse = (ratings: readonly SupportRating[], languageCode: string): RatingTile[] =>
  ratings.map(({ ratingId, ratingValue, ratingText }) => ({
    id: ratingId,
    value: ratingValue,
    text: getBestMatchRatingText(languageCode, ratingText),
    emoji: emojis[ratingValue],
  }));
