/*
 * Starts one sandbox for all markets and checks over HTTP that its experiments agree with the
 * app's own flags.
 */
import { startSandbox } from '@sandbox/server';
import { settingsFor } from '@sandbox/settings';

import { useFeatureFlags } from '@/config/flags/featureFlags';
import { markets } from '@/config/markets';

let sandbox: Awaited<ReturnType<typeof startSandbox>>;

beforeAll(async () => {
  sandbox = await startSandbox({ app: { folder: '.' } });
});
afterAll(() => sandbox.stop());

// Where the two disagree, the app asks no one for notifications.
test.each(markets)('experiments of %s send it to the notification service that the market has', async market => {
  const { GROWTH_BOOK_HOST, GROWTH_BOOK_CLIENT_KEY, API_SITE_ID } = settingsFor(market, sandbox.address);
  // No slash is added after the host, so the setting has to end with one.
  const ask = (key: string) => fetch(`${GROWTH_BOOK_HOST}api/features/${key}`, { headers: { authorization: '' } });

  const { features } = await (await ask(GROWTH_BOOK_CLIENT_KEY)).json();
  expect(features['bff-wmr-notification'].defaultValue).toBe(useFeatureFlags(API_SITE_ID).wmrNotifications);
  // A key other than the market's own is refused, not answered with some default set.
  expect((await ask('another-key')).status).toBe(400);
});
