import { picture } from '@sandbox/world/content/picture';
import { byLocale, inOwnLanguage, type Text, written } from '@sandbox/world/languages';
import { ownerAndPlace } from '@sandbox/world/stores/stores';
import type { World } from '@sandbox/world/world';
import dayjs from 'dayjs';

import { StoreExecutionGuideTypes } from '@/config/constants/activities';
import { ContentTag } from '@/config/content/contentTags';
import type { Market } from '@/config/markets';
import type { StoreExecutionTarget, StoreExecutionTask } from '@/features/activities/types';
import type { SentContent } from '@/state/global/types';

import { endOfDay } from './tasks';
import { says } from './texts';

export const uploadMoment = (moment = dayjs()) => ({ date: moment.format('DD/MM/YYYY'), time: moment.format('HH:mm') });

/** Gives the execution and each of its tasks the status. */
export function setTargetStatus(market: Market, { store }: StoreExecutionTarget, status: string): void {
  store.status = status;
  for (const task of store.tasks ?? []) {
    task.status = status;
    if (status === 'Rejected') task.reason = inOwnLanguage(market, says.blurry);
  }
}

function seed(market: Market, storeId: string): StoreExecutionTarget[] {
  let count = 0;
  const make = (kind: 'store' | 'cooler' | 'snacks' | 'counter', days: number, status?: string) => {
    const id = `${storeId}-${++count}`;
    const about = written(market, say => `<p>${say(kind === 'cooler' ? says.coolerAbout : says.storeAbout)}</p>`);
    const names = kind === 'store' ? [says.cooler, says.snacks, says.counter] : [says[kind]];
    const photo = {
      id: `photo-${id}`,
      url: picture('activity-shelf-photo'),
      ...uploadMoment(dayjs().subtract(2, 'day')),
    };
    const tasks = names.map((name, place) => {
      const task: StoreExecutionTask = { imageArray: status ? [photo] : [] };
      task[`taskName${place + 1}`] = byLocale(market, name);
      return task;
    });
    const target: StoreExecutionTarget = {
      id: `target-${id}`,
      targetName: byLocale(market, says[kind]),
      targetImage: picture(
        { store: 'cooler-double', cooler: 'cooler-tall', snacks: 'rack-floor', counter: 'rack-counter' }[kind],
      ),
      targetDescriptionWithTags: about,
      targetDetailWithTags: about,
      activeEndDate: endOfDay(days),
      targetEndDate: endOfDay(days),
      submissionDate: endOfDay(days),
      store: {
        id: `execution-${id}`,
        status: 'Pending',
        isRedirectToGuideline: count === 1,
        notifyUserStatus: false,
        totalPointAvailable: 80 * tasks.length,
        totalPointAwarded: 0,
        tasks,
      },
    };
    if (status) setTargetStatus(market, target, status);
    return target;
  };

  const { owner, place } = ownerAndPlace(storeId);
  if (owner === 202 && place < 2) return [make(place === 0 ? 'store' : 'counter', 9)];
  if (owner !== 101) return [];
  return [
    make('store', 14),
    make('cooler', 6),
    make('snacks', 4, 'Submitted'),
    make('counter', 2, 'Submitted'),
    make('cooler', 3, 'Rejected'),
    make('snacks', -2),
  ];
}

/** Seeded when a store is first asked about. None is completed: its popup would cover Home. */
export function executionTargetsOf(world: World, storeId: string): StoreExecutionTarget[] {
  const targets = world.executionTargets.get(storeId) ?? seed(world.market, storeId);
  world.executionTargets.set(storeId, targets);
  return targets;
}

export function executionGuideOf(market: Market): SentContent {
  const list = (id: string, title: Text, tips: Text[]) => ({
    id,
    title: byLocale(market, title),
    items: tips.map((tip, place) => ({
      number: written(market, () => String(place + 1)),
      content: byLocale(market, tip),
    })),
  });
  return {
    id: 'store-execution-guide',
    tags: [ContentTag.STORE_EXECUTION_GUIDE],
    lists: [
      list(StoreExecutionGuideTypes.successGuidelines, says.good, [says.front, says.whole]),
      list(StoreExecutionGuideTypes.failureGuidelines, says.bad, [says.blurry, says.glare]),
    ],
  };
}
