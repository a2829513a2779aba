import type { PushMessage } from '@sandbox/serving/pushMessage';
import { byLocale, inOwnLanguage, ownLocale } from '@sandbox/world/languages';
import { addNotification } from '@sandbox/world/notifications/notifications';
import { changePoints } from '@sandbox/world/points/points';
import type { World } from '@sandbox/world/world';

import { ActivitySlugTypes } from '@/config/constants/activities';
import type { Texts } from '@/pricing/products/types';
import { getNotificationData } from '@/state/notifications/notificationData';
import { NOTIFICATION_TYPE } from '@/state/notifications/notificationTypes';

import { setTargetStatus } from './targets';
import { recognise, taskVerdicts } from './tasks';
import { says } from './texts';

interface Submission {
  id: string;
  storeId: string;
  name: string;
  /** By their names. Some end in a push message. */
  verdicts: Record<string, () => PushMessage | undefined>;
}

function award(
  world: World,
  storeId: string,
  points: number,
  titles: Texts | undefined,
  kind: { type: string; tags: string },
) {
  const store = world.users.flatMap(({ customer }) => customer.contact).find(each => each.storeId === storeId);
  const descriptions = byLocale(world.market, says.judged);
  const shown = Object.entries(titles ?? {}).map(([locale, title]) => [
    locale,
    { title, description: descriptions[locale] },
  ]);
  if (store)
    changePoints(world, store, {
      ...kind,
      points,
      event_name: titles?.en ?? '',
      display_content: Object.fromEntries(shown),
    });
}

function submittedTasks(world: World): Submission[] {
  return [...world.photoTasks].flatMap(([storeId, tasks]) =>
    tasks
      .filter(({ task }) => task.status === 'Submitted')
      .map(({ task, photos }) => {
        const id = String(task.executionId);
        const judge = (verdict: (typeof taskVerdicts)[number]) => () => {
          recognise({ task, photos }, verdict);
          const kind = { type: 'activity', tags: ActivitySlugTypes.StoreExecutionVistrel };
          if (verdict === 'approve') award(world, storeId, task.rewardPoints ?? 0, task.taskTitle, kind);
          const push = {
            title: inOwnLanguage(world.market, says.judged),
            alert: task.taskTitle?.[ownLocale(world.market)] ?? '',
            extras: { type: NOTIFICATION_TYPE.VistrelTargetCompletion, messageId: `verdict-${id}`, executionId: id },
          };
          addNotification(world, storeId, getNotificationData(push));
          return push;
        };
        const verdicts = Object.fromEntries(taskVerdicts.map(verdict => [verdict, judge(verdict)]));
        return { id, storeId, name: `Photo task "${task.taskTitle?.en}"`, verdicts };
      }),
  );
}

function submittedTargets(world: World): Submission[] {
  return [...world.executionTargets].flatMap(([storeId, targets]) =>
    targets
      .filter(({ store }) => store.status === 'Submitted')
      .map(target => ({
        id: target.store.id,
        storeId,
        name: `Target "${target.targetName?.en}"`,
        verdicts: {
          complete(): undefined {
            const points = target.store.totalPointAvailable ?? 0;
            setTargetStatus(world.market, target, 'Completed');
            target.store.totalPointAwarded = points;
            award(world, storeId, points, target.targetName, { type: 'target', tags: 'target' });
          },
          reject(): undefined {
            setTargetStatus(world.market, target, 'Rejected');
          },
        },
      })),
  );
}

const submissionsOf = (world: World) => [...submittedTasks(world), ...submittedTargets(world)];

/** What waits for a verdict, and the verdicts it can get. */
export const reviewsOf = (world: World) =>
  submissionsOf(world).map(submission => ({ ...submission, verdicts: Object.keys(submission.verdicts) }));

/** What has been judged waits no more, so its points come once. */
export const judgePhotos = (world: World, id: string, verdict: string) =>
  submissionsOf(world)
    .find(submission => submission.id === id)
    ?.verdicts[verdict]?.();
