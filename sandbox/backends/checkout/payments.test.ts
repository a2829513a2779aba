/*
 * Follows one payment from the card form's token to the held amount, with the app's own StripeAPI
 * as the client of a running sandbox.
 */
import { asUser } from '@sandbox/access/asUser';
import { startSandbox } from '@sandbox/server';

import { outcome } from '@/api/outcome';
import { StripeAPI } from '@/api/services/StripeAPI';
import { anyRecord } from '@/api/shapes';

test('the gateway holds an amount for a token once, and only where all else is right', async () => {
  const sandbox = await startSandbox({ app: { folder: '.' } });
  try {
    const site = sandbox.siteOf('Mexico');
    const config = asUser(site, sandbox.address);
    // Puts the session straight into the world, in place of a call to /payments/customer.
    site.world.payments.sessions.set('secret', 'ana');
    const entry = { secret: 'secret', number: '4242424242424242', name: 'Ana', country: 'MX' };
    const issued = await fetch(`${sandbox.address}/Mexico/pages/card-form/tokens`, {
      method: 'POST',
      body: JSON.stringify(entry),
    });
    const { confirmationToken } = await issued.json();
    const right = {
      customerId: 'ana',
      customerCode: config.STOREID,
      totalAmount: 10,
      currency: 'mxn',
      confirmationTokenId: confirmationToken.id,
    };

    const held: boolean[] = [];
    // The order matters. The four wrong requests are refused before the token is spent, so the
    // first unchanged one still succeeds; the second finds the token gone. MXN fails because the
    // gateway expects lower case.
    for (const change of [
      { customerCode: '1' },
      { currency: 'MXN' },
      { totalAmount: 0 },
      { customerId: 'eva' },
      {},
      {},
    ]) {
      held.push((await outcome(StripeAPI.checkout(config, { data: { ...right, ...change } }), anyRecord)).ok);
    }
    expect(held).toEqual([false, false, false, false, true, false]);
    // Refused requests must leave no authorisation behind.
    expect(site.world.payments.authorisations).toHaveLength(1);
  } finally {
    await sandbox.stop();
  }
});
