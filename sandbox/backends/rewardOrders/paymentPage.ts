import { readFile } from 'node:fs/promises';
import { join } from 'node:path';
import { backend } from '@sandbox/serving/backend';
import { codesOf } from '@sandbox/world/rewards/placing';

/** Where Turkey pays missing points in money, and what that page asks of its own back end. */
export const paymentPage = backend()
  .get('/', async context => context.html(await readFile(join(__dirname, 'page.html'), 'utf8')))
  .get('/items', context => {
    const { orderNumber = '' } = context.req.query();
    const { lines = [] } = context.get('site').world.rewards.reservations.get(orderNumber) ?? {};
    return context.json(
      lines.map((line, place) => ({
        rewardId: line.reward.rewardId,
        name: Object.values(line.reward.title ?? {})[0],
        digitalCodes: codesOf(line, orderNumber, place),
      })),
    );
  });
