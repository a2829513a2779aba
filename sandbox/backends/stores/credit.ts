/*
 * Reads credits from one map of the world, by the store in a header or by the payer in the query,
 * and answers 404 where there is none.
 */
import { signedIn } from '@sandbox/access/credentials';
import { backend } from '@sandbox/serving/backend';

import type { CreditData, CreditRecord } from '@/features/session/types';

/** The credit of the store that the call is made for. */
export const orderCredit = backend().get('/order/credit', signedIn, context => {
  const credit = context.get('site').world.credits.get(context.req.header('storeId') ?? '');
  if (!credit) return context.json({ message: 'This store has no credit.' }, 404);
  // What is available is worked out at each call and not stored: a limit of 1000 with 300 used
  // gives 700. It isn't held at zero, so 1200 used would give -200.
  return context.json({ credit: { ...credit, available: credit.limit - credit.used } satisfies CreditData });
});

/** The credit of whoever pays for a store. */
export const creditManagement = backend().get('/credit-management', signedIn, context => {
  const { payerId = '' } = context.req.query();
  const credit = context.get('site').world.credits.get(payerId);
  if (!credit) return context.json({ message: 'This payer has no credit.' }, 404);
  const record: CreditRecord = {
    payerId,
    creditLimit: credit.limit,
    creditUsage: credit.used,
    creditAvailable: credit.limit - credit.used,
    creditOverdue: credit.overdue,
    creditBlock: credit.block,
  };
  return context.json(record);
});
