import { credentials } from '@sandbox/access/credentials';
import { backend } from '@sandbox/serving/backend';
import { settingsFor } from '@sandbox/settings';

/** The service that says which experiments are on. It takes any token: the app asks once, before its session is checked. */
export const experiments = backend()
  .use(credentials('authorization'))
  .get('/api/features/:clientKey', context => {
    const { market, world } = context.get('site');
    const isKnown = context.req.param('clientKey') === settingsFor(market, '').GROWTH_BOOK_CLIENT_KEY;
    return isKnown ? context.json({ features: world.experiments }) : context.json({ message: 'Unknown key.' }, 400);
  });
