/*
 * Lets a signed-in user take over a store of a newcomer, after checking that the request names the
 * user's own account.
 */
import { signedIn } from '@sandbox/access/credentials';
import { backend } from '@sandbox/serving/backend';
import { refuse } from '@sandbox/serving/refuse';
import { takeOver } from '@sandbox/world/session/newAccounts';

import { responseStatus } from '@/config/codes/responseStatus';
import { UserIdType } from '@/config/constants/app';
import type { Store } from '@/features/session/types';

/** Gives the user a further store: one that the maker delivers to and that has no account yet. */
export const addStore = backend().post('/auth/addStore', signedIn, async context => {
  const { world } = context.get('site');
  const user = context.get('user');
  const { userIdType, userId, erpId, taxId } = await context.req.json<Record<string, unknown>>();
  if (userIdType !== UserIdType.Phone || userId !== user.customer.userId)
    return context.json({ success: false, message: 'Stores are added to the own account only.' }, 403);

  // Both ids must belong to the same store.
  const fits = (store: Store) => store.storeId === erpId && store.taxId === taxId;
  if (user.customer.contact.some(fits)) return refuse(context, responseStatus.STORE_ALREADY_EXISTS);
  // Only newcomers' stores are searched. A store that already belongs to another user therefore
  // gets the same answer as a wrong store id or tax id.
  const store = world.newcomers.flatMap(({ stores }) => stores).find(fits);
  if (!store) return refuse(context, responseStatus.STORE_DETAILS_INCORRECT);
  takeOver(world, user, store);
  return context.json({ success: true });
});
