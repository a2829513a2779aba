import { byLocale, type Text } from '@sandbox/world/languages';
import { changePoints } from '@sandbox/world/points/points';
import type { World } from '@sandbox/world/world';

import type { Store } from '@/features/session/types';

/** What a store has done under "Activity". */
interface Progress {
  plays: { gameId: string; day: string; score?: number }[];
  /** Points that a wheel has given and that were not claimed yet, by game. */
  wins: Map<string, number>;
  /** The slugs of videos and surveys. */
  completed: Set<string>;
}

export interface Activities {
  byStore: Map<string, Progress>;
  /** Where the next spin ends, from 1; chance decides without it. */
  nextSlice?: number;
}

export const createActivities = (): Activities => ({ byStore: new Map() });

export function progressOf({ activities }: World, storeId: string): Progress {
  const progress: Progress = activities.byStore.get(storeId) ?? {
    plays: [],
    wins: new Map(),
    completed: new Set(['video-shelf-tips', 'survey-app']),
  };
  activities.byStore.set(storeId, progress);
  return progress;
}

/** Raises the balance, and names the activity in the points history. */
export function award(
  world: World,
  store: Store,
  { tag, title, points }: { tag: string; title: Text; points: number },
) {
  const titles = Object.entries(byLocale(world.market, title));
  const display_content = Object.fromEntries(
    titles.map(([locale, text]) => [locale, { title: text, description: text }]),
  );
  if (points > 0)
    changePoints(world, store, { type: 'activity', tags: tag, points, event_name: title.en, display_content });
}
