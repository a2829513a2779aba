/*
 * Marks one notification of the site's world as read, found by the id in the request body, or
 * answers 404 when there is none.
 */
import type { SandboxEnv } from '@sandbox/backend';
import type { Context } from 'hono';

/** Two back ends know the notifications and mark them alike. */
export async function processRead(context: Context<SandboxEnv>) {
  const { notificationID } = await context.req.json<{ notificationID?: unknown }>();
  // Both ids are compared as text, so 7 and '7' find the same notification.
  const read = context.get('site').world.notifications.find(({ id }) => String(id) === String(notificationID));
  if (!read) return context.json({ message: 'There is no such notification.' }, 404);
  read.isUnread = false;
  return context.json({ success: true });
}
