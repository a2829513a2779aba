/*
 * Serves the sales targets of one store: a GET lists them and a POST opts the store in to one. A
 * check ahead of both answers 404 unless the store belongs to the signed-in user, so the handlers
 * read the world without asking again.
 */
import { signedIn } from '@sandbox/access/credentials';
import { answerWithPictures } from '@sandbox/pictures/pictures';
import { backend } from '@sandbox/serving/backend';
import { noBodyWhenEmpty } from '@sandbox/serving/noBody';
import { ordersOf } from '@sandbox/world/orders/orders';
import { ownStore } from '@sandbox/world/session/users';
import { salesTargetOf, targetsOf } from '@sandbox/world/targets/targets';

export const targets = backend()
  .use('/targets/:storeId/*', signedIn, async (context, next) => {
    const isOwn = !!ownStore(context.get('user'), context.req.param('storeId'));
    return isOwn ? next() : context.json({ message: 'This store is not one of the user.' }, 404);
  })
  .get('/targets/:storeId', noBodyWhenEmpty, context => {
    const { world } = context.get('site');
    const storeId = context.req.param('storeId');
    const data = targetsOf(world, storeId).map(target => salesTargetOf(world, storeId, target));
    return answerWithPictures(context, { data });
  })
  .post('/targets/:storeId/:targetId', context => {
    const { world } = context.get('site');
    const { storeId, targetId } = context.req.param();
    // The id in the path is text, so plan.id becomes text too before the strict comparison.
    const target = targetsOf(world, storeId).find(({ plan }) => String(plan.id) === targetId);
    if (!target) return context.json({ message: 'The store has no such target.' }, 404);
    // Opting in keeps how many orders the store has at that moment: with 3 orders countsFrom is 3.
    // A second POST leaves the first count in place because of ??=.
    target.countsFrom ??= ordersOf(world, storeId).length;
    return context.json({ salesTargetId: target.plan.id, optedIn: true });
  });
