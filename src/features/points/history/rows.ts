/*
 * Turns an entry of the points account into the texts of one row. The entry's tag decides where
 * title and subtitle come from: translated names, the content for the language, the metadata or
 * the names of stores. Whatever can't be found stays undefined until `GetPoint` replaces it, so a
 * row has text in all three of its text fields.
 */
import { ActivitySlugTypes } from '@/config/constants/activities';
import type { PointsBreakdownEntry } from '@/features/rewards/types';
import type { Store } from '@/features/session/types';
import { GetDate, GetFormatedDate } from '@/utils/dates';
import { DateFormat } from '@/utils/dateTime';

export interface PointsBreakdownRow extends Pick<PointsBreakdownEntry, 'id' | 'type' | 'points'> {
  title: string;
  subtitle: string;
  date: string;
}

type TranslateTo = (key: string) => string;

/**
 * Returns title and subtitle in that order, and either may be undefined.
 */
function textsOf(
  { tags, metadata, event_name, display_content }: PointsBreakdownEntry,
  translateTo: TranslateTo,
  stores: readonly Store[],
  language: string,
) {
  // Undefined when the entry has no content for this language; the reads below allow for that.
  const content = display_content?.[language];
  // Puts the name behind a shared prefix, so 'played-game' is looked up as
  // 'reward-points::played-game'.
  const named = (name: string, subtitle?: string) => [translateTo(`reward-points::${name}`), subtitle];
  // `||` rather than `??`, so an empty title also gives way to the event's name.
  const activity = content?.title || event_name;
  // An id that isn't among the given stores yields no name, and the row then has no subtitle.
  const nameOf = (id?: string) => stores.find(({ storeId }) => storeId === id)?.name;
  switch (tags) {
    case ActivitySlugTypes.VideoActivity:
      return named('video-activity', activity);
    case ActivitySlugTypes.SurveyActivity:
      return named('survey-activity', activity);
    // Three kinds of game share one title; the subtitle tells them apart.
    case ActivitySlugTypes.LuckyGameActivity:
    case ActivitySlugTypes.FreeKickGameActivity:
    case ActivitySlugTypes.BackgammonGameActivity:
      return named('played-game', activity);
    case ActivitySlugTypes.AddRewardActivity:
      return named('add-activity', metadata?.operation_response?.Description);
    case ActivitySlugTypes.SubtractRewardActivity:
      return named('subtract-activity', metadata?.operation_response?.Description);
    case ActivitySlugTypes.TransferIn:
      // Points that came in name the sending store, and points that went out name the receiving
      // one.
      return named('transfer-points-in', nameOf(metadata?.FromStoreUser));
    case ActivitySlugTypes.TransferOut:
      return named('transfer-points-out', nameOf(metadata?.ToStoreUser));
    case ActivitySlugTypes.StoreExecutionVistrel:
      // Both texts come from the content, with no translated title to fall back on.
      return [content?.title, content?.description];
    default:
      // The slug is itself the key, without the prefix used above. With no slug there is no title.
      return [metadata?.ActivitySlug && translateTo(metadata.ActivitySlug), content?.title];
  }
}

/** An entry of the points account as it is shown. */
export function GetPoint(
  entry: PointsBreakdownEntry,
  platform: string,
  translateTo: TranslateTo,
  stores: readonly Store[] = [],
  language = '',
): PointsBreakdownRow {
  const { id, type, points, created } = entry;
  const [title, subtitle] = textsOf(entry, translateTo, stores, language);
  // The platform picks the date function; both get the same pattern, and neither is called for an
  // entry without `created`.
  const format = platform === 'ios' ? GetFormatedDate : GetDate;
  // The points pass through unrounded and possibly undefined; PointsCard deals with both when it
  // draws them.
  return {
    id,
    type,
    points,
    title: title ?? '',
    subtitle: subtitle ?? '',
    date: created ? format(created, DateFormat.DDMMYYYY) : '',
  };
}
