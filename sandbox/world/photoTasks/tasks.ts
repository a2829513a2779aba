import { externalIdOf, productId } from '@sandbox/world/catalogue/range';
import { picture } from '@sandbox/world/content/picture';
import { byLocale } from '@sandbox/world/languages';
import { notifiedPhotoTask } from '@sandbox/world/notifications/notifications';
import { ownerAndPlace } from '@sandbox/world/stores/stores';
import type { World } from '@sandbox/world/world';
import dayjs from 'dayjs';

import type { Market } from '@/config/markets';
import { isCoolerTask } from '@/features/photoTasks/rules/status';
import type { VistrelTask, VistrelTaskPhoto } from '@/features/photoTasks/types';

import { says } from './texts';

export interface PhotoTask {
  task: VistrelTask;
  photos: VistrelTaskPhoto[];
}

export const taskVerdicts = ['approve', 'low figure', 'blurry', 'overexposed'] as const;

export const endOfDay = (inDays: number) => dayjs().add(inDays, 'day').endOf('day').toISOString();

/** Fills in what the recognition found. */
export function recognise({ task, photos }: PhotoTask, verdict: (typeof taskVerdicts)[number]): void {
  const isApproved = verdict === 'approve';
  task.status = isApproved ? 'Approved' : 'Rejected';
  task.taskCompleted = true;
  if (isCoolerTask(task)) task.coolerPurity = isApproved ? 92 : 45;
  else task.productVariety = isApproved ? 12 : 5;
  if (verdict === 'low figure') {
    const keys = isCoolerTask(task)
      ? ['soda-strawberry-1500', 'icedtea-green-1500']
      : ['crisps-salt-40', 'tortilla-lime-280'];
    task.missingProducts = keys.map(key => ({ productId: Number(externalIdOf(productId(key))) }));
  } else if (!isApproved) {
    task.imageErrorResponses = photos.slice(0, 1).map(({ imageId }) => ({ imageId, imageQualityIssue: verdict }));
  }
}

function seed(market: Market, storeId: string): PhotoTask[] {
  let count = 0;
  const make = (kind: 'cooler' | 'snacks' | 'counter', status: string, days: number, photoCount = 0): PhotoTask => {
    const isCooler = kind === 'cooler';
    const drawing = picture({ cooler: 'cooler-tall', snacks: 'rack-floor', counter: 'rack-counter' }[kind]);
    const executionId = Number(`${storeId}${++count}`);
    return {
      task: {
        executionId,
        taskTitle: byLocale(market, says[kind]),
        taskDescription: byLocale(market, isCooler ? says.coolerAbout : says.snacksAbout),
        taskImage: drawing,
        taskType: isCooler ? 'Cooler Purity' : 'Snack Variety',
        threshold: isCooler ? '80' : 8,
        rewardPoints: isCooler ? 150 : 100,
        status,
        taskLastDatePhotoSubmission: endOfDay(days),
        daysLeftSubmitPhotos: days === 0 ? 'lastDay' : Math.max(days, 0),
        taskCompleted: days < 0,
      },
      photos: Array.from({ length: photoCount }, (_, place) => ({
        imageId: `${executionId}-${place}`,
        imageUrl: picture('activity-shelf-photo'),
        imageCreatedAt: dayjs().subtract(4, 'day').add(place, 'minute').toISOString(),
      })),
    };
  };

  const { owner, place } = ownerAndPlace(storeId);
  if (owner === 202 && place < 2) return [make(place === 0 ? 'cooler' : 'snacks', 'Pending', 9)];
  if (owner !== 101) return [];
  const open = [
    make('cooler', 'Pending', 12),
    make('snacks', 'InProgress', 5, 1),
    make('counter', 'Initiated', 0),
    make('cooler', 'Submitted', 3, 3),
  ];
  const [approved, rejected] = [make('cooler', 'Submitted', -1, 3), make('snacks', 'Submitted', -2, 2)];
  recognise(approved, 'approve');
  recognise(rejected, 'low figure');
  approved.task.executionId = notifiedPhotoTask;
  return [...open, approved, rejected, make('counter', 'Initiated', -3)];
}

/** Seeded when a store is first asked about. */
export function photoTasksOf(world: World, storeId: string): PhotoTask[] {
  const tasks = world.photoTasks.get(storeId) ?? seed(world.market, storeId);
  world.photoTasks.set(storeId, tasks);
  return tasks;
}
