/*
 * Serves a page of a store's point history and moves points between two stores of one user. Both
 * handlers look stores up through ownStore, so a store that it doesn't find for the signed-in user
 * ends in 404 before anything else is read or changed. The history is filtered by day, turned
 * round and then cut to the page. A transfer checks its conditions together and, if they hold,
 * books the amount twice: out of one store and into the other.
 */
import { signedIn } from '@sandbox/access/credentials';
import { backend } from '@sandbox/serving/backend';
import { noBodyWhenEmpty } from '@sandbox/serving/noBody';
import { changePoints, pointsAccountOf } from '@sandbox/world/points/points';
import { ownStore } from '@sandbox/world/session/users';

import { ActivitySlugTypes } from '@/config/constants/activities';
import { permissions } from '@/config/constants/stores';
import { CountryIdentifierForTransferPoint, CountrySiteId } from '@/config/markets';
import type { PointsTransferRequest } from '@/features/rewards/pointsTransfer';

const noSuchStore = { message: 'This store is not one of the user.' };

/** A month or a day of the common era; Buddhist years begin with 25. */
const datePattern = /^(19|20)\d\d-\d\d(-\d\d)?$/;

/** As the shopkeeper's clock has it. */
const dayOf = (moment: string) => new Date(moment).toLocaleDateString('sv');

export const points = backend()
  .get('/activity/history/:storeId', noBodyWhenEmpty, signedIn, context => {
    const store = ownStore(context.get('user'), context.req.param('storeId'));
    if (!store) return context.json(noSuchStore, 404);
    const { offset = '0', limit = '20', date, endDate } = context.req.query();
    // Either date may be missing, but one that is sent must fit the pattern: '2025-03' and
    // '2025-03-09' pass, '2568-03-09' gets 400.
    if ([date, endDate].some(text => text !== undefined && !datePattern.test(text))) {
      return context.json({ message: 'Dates are those of the common era.' }, 400);
    }
    // Days are text in year-month-day order, so comparing them as text compares them in time. With
    // date alone its text is a prefix: '2025-03' keeps '2025-03-09' and drops '2025-04-01'. With
    // neither date, every day passes.
    const isAsked = (day: string) => (date && endDate ? date <= day && day <= endDate : day.startsWith(date ?? ''));
    const data = pointsAccountOf(context.get('site').world, store)
      .filter(({ created }) => isAsked(dayOf(created)))
      .reverse()
      .slice(Number(offset), Number(offset) + Number(limit));
    return context.json({ data, totalCount: data.length });
  })
  .post('/points/transfer', signedIn, async context => {
    const { market, world } = context.get('site');
    const request = await context.req.json<Partial<PointsTransferRequest>>();
    const from = ownStore(context.get('user'), request.fromAccountId);
    const to = ownStore(context.get('user'), request.toAccountId);
    if (!from || !to) return context.json(noSuchStore, 404);

    // Points must come as a string of digits. '250' becomes 250, while '-5', '2.5' or a bare
    // number becomes 0, which the lower limit below turns down.
    const amount = typeof request.points === 'string' && /^\d+$/.test(request.points) ? Number(request.points) : 0;
    // A broken condition is not an error status: the answer is still sent, with success false and
    // the balances as they stand. A store without points counts as having 0, so it can give
    // nothing.
    const success =
      amount >= 1 &&
      amount <= (from.points ?? 0) &&
      from !== to &&
      ![from.permissions, to.permissions].includes(permissions.DO) &&
      (market !== 'Russia' || from.taxId === to.taxId) &&
      request.identifier === `${CountryIdentifierForTransferPoint[CountrySiteId[market]]}::transferpoints`;
    if (success) {
      // The two bookings carry the same amount with opposite signs, and each names the other store
      // in its metadata. They must stay a pair, or points would appear or vanish.
      changePoints(world, from, {
        type: 'activity',
        tags: ActivitySlugTypes.TransferOut,
        points: -amount,
        metadata: { ToStoreUser: to.storeId },
      });
      changePoints(world, to, {
        type: 'activity',
        tags: ActivitySlugTypes.TransferIn,
        points: amount,
        metadata: { FromStoreUser: from.storeId },
      });
    }
    return context.json({ success, fromAccountPoints: from.points, toAccountPoints: to.points });
  });
