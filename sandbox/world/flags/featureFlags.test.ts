/*
 * Fetches each market's flags from one shared sandbox and reads them with the app's own
 * `remoteFlagValues`, so that the keys, the country in their ids and the completed addresses are
 * tested together.
 */
import { startSandbox } from '@sandbox/server';
import { settingsFor } from '@sandbox/settings';

import type { FeatureFlagList } from '@/config/flags/remoteFlags';
import { remoteFlagValues } from '@/config/flags/remoteFlagValues';
import { CountrySiteId, getCountryIdentifier, markets } from '@/config/markets';

let sandbox: Awaited<ReturnType<typeof startSandbox>>;

beforeAll(async () => {
  sandbox = await startSandbox({ app: { folder: '.' } });
});
afterAll(() => sandbox.stop());

test.each(markets)('%s reads its own flags, and its addresses lead back to the sandbox', async market => {
  const { API_KEY, API_SITE_ID } = settingsFor(market, sandbox.address);
  const headers = { 'x-api-key': API_KEY, siteId: API_SITE_ID, platform: 'mobile', 'okta-accesstoken': '' };
  const answer = await fetch(`${sandbox.address}/${market}/main/featuresList`, { headers });
  const { featureFlags }: { featureFlags: FeatureFlagList } = await answer.json();

  const flags = remoteFlagValues(featureFlags, getCountryIdentifier(CountrySiteId[market]), false);
  const own = `${sandbox.address}/${market}/`;
  // Only these four are compared; other flags may differ freely. As `own` includes the market's
  // name, an address that leads to another market fails just as one without the origin does.
  expect(flags).toMatchObject({
    Config_CurrencyCode: expect.stringMatching(/^[A-Z]{3}$/),
    Config_OktaDiscoveryUri: `${own}identity`,
    Config_KVD_URL: `${own}suggested-orders/`,
    Registration_Privacy_Policy: expect.stringContaining(own),
  });
});
