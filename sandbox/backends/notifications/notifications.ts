import { forStore } from '@sandbox/access/credentials';
import { answerWithPictures } from '@sandbox/pictures/pictures';
import { backend } from '@sandbox/serving/backend';

const unknown = { message: 'There is no such notification.' };

/**
 * Two back ends know the notifications, under their own paths. A push message can be opened by someone who is signed
 * out: its id alone names it then, and the list is empty.
 */
export const notifications = (paths: { list: string; read: string }) =>
  backend()
    .get(paths.list, async (context, next) => (context.get('token') ? next() : context.json({ notification: [] })))
    .get(paths.list, forStore, context => {
      const notification = context.get('site').world.notifications.get(context.get('store').storeId) ?? [];
      return answerWithPictures(context, { notification });
    })
    .post(paths.read, async context => {
      const { notificationID } = await context.req.json<{ notificationID?: unknown }>();
      const lists = context.get('site').world.notifications;
      const list = context.get('token') ? lists.get(context.req.header('storeId') ?? '') : [...lists.values()].flat();
      const read = list?.find(({ id }) => String(id) === String(notificationID));
      if (!read) return context.json(unknown, 404);
      read.isUnread = false;
      return context.json({ success: true });
    });
