import type { TargetRack } from '@/features/activities/types';
import type { MoneyFormatter } from '@/pricing/money';
import type { ContentItem } from '@/state/global/types';
import type { Translations } from '@/translations/useTranslation';

/** All that the words of a challenge depend on, beside its record and the time. */
export interface Wording extends Pick<MoneyFormatter, 'pointFormat' | 'currencyFormatForRewards' | 'decimalFormat'> {
  texts: Translations['SellMoreViewTranslation'] &
    Pick<Translations['Translate'], 'Points_Keys' | 'TargetProgress_startOrdering'>;
  racks: Translations['RacksAndCooler'];
  language: string;
  /** The market asks whether a display is there, not how many are. */
  countsNoDisplays: boolean;
}

/** A line of text, in runs of one look each. */
export type Label = readonly { text: string; look?: 'bold' | 'success' }[];

/** What a challenge gives: the badge says whether it is earned already. */
export interface Prize {
  badge: string;
  points: string;
}

/** Racks or coolers, of which `images` holds one each and a thumbnail. */
export type DisplayCategory = ContentItem;

/** Of a category, which has an `id`, or of a challenge, which has a `targetType`. */
export interface RackPictures {
  /** The one to show first. */
  index?: number;
  images?: TargetRack[];
  id?: string;
  title?: string;
  targetType?: string;
}

/** A tip: a picture, a video or a file. */
export type LearnItem = ContentItem;
