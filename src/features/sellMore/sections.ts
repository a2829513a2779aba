import { SellMoreType } from '@/config/constants/activities';
import type { ActivityState, ChallengePart } from '@/features/activities/types';

/** An entry of the content, or of the built-in order. */
export interface OrderEntry {
  id?: string;
  displayOrder?: number | string | null;
  /** Either keeps an entry of an unknown kind in the list. */
  hasData?: boolean;
  apiCall?: boolean;
}

export interface SellMoreSectionEntry extends OrderEntry {
  /** Stays the same while other sections come and go, or the section would mount again. */
  key: string;
}

/** What decides whether a section is listed. */
interface SectionSources {
  activity: ActivityState;
  hasRecommendations: boolean;
  hasPhotoTasks?: boolean;
  isStoreExecutionOn?: boolean;
}

const rankOf = ({ displayOrder }: OrderEntry) => Number(displayOrder) || Number.MAX_VALUE;

/** Entries without a number come last. */
export const inDisplayOrder = (entries: readonly OrderEntry[]): SellMoreSectionEntry[] =>
  entries
    .map((entry, position) => ({ ...entry, key: `${entry.id}_${position}` }))
    .sort((a, b) => rankOf(a) - rankOf(b));

const parts: ReadonlyMap<string, ChallengePart> = new Map([
  [SellMoreType.Availability, 'racksAndCoolersData'],
  [SellMoreType.RacksAndCoolersTarget, 'racksAndCoolersData'],
  [SellMoreType.MustHaves, 'mustHaveProducts'],
  [SellMoreType.FirstPositionChallenge, 'firstPositionData'],
]);

/** The challenges that the sections need and that nobody has asked for, or not with success. */
export function missingParts(entries: readonly OrderEntry[], { loads }: ActivityState): ChallengePart[] {
  const needed = new Set(entries.flatMap(({ id }) => parts.get(id?.toLowerCase() ?? '') ?? []));
  return [...needed].filter(part => !loads[part] || loads[part] === 'failed');
}

/** The tab is not empty while a part is still to load. */
const isUnloaded = (part: object | undefined) => !part || Object.keys(part).length === 0;

const needsSection = (part: { data?: unknown[] } | undefined) => isUnloaded(part) || !!part?.data?.length;

export function isListed(
  entry: OrderEntry,
  { activity, hasRecommendations, hasPhotoTasks, isStoreExecutionOn }: SectionSources,
): boolean {
  switch (entry.id?.toLowerCase()) {
    case SellMoreType.Vistrel:
      return !!hasPhotoTasks;
    case SellMoreType.StoreExecution.toLowerCase():
      return !!isStoreExecutionOn && needsSection(activity.storeExecutionTarget);
    case SellMoreType.Availability:
    case SellMoreType.RacksAndCoolersTarget:
      return needsSection(activity.racksAndCoolersData);
    case SellMoreType.MustHaves:
      return needsSection(activity.mustHaveProducts);
    case SellMoreType.FirstPositionChallenge:
      return isUnloaded(activity.firstPositionData) || !!activity.firstPositionData?.visits?.length;
    case SellMoreType.Recommendations:
      return hasRecommendations;
    default:
      return !!(entry.hasData || entry.apiCall);
  }
}
