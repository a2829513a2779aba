/*
 * Calls a running sandbox over HTTP, mostly through the app's own API services, so that both sides
 * are checked against each other. One sandbox serves the whole file, and its sites keep their
 * state from test to test: a notification read in one market stays read there. The remaining tests
 * send bare requests, to try out headers and to open the pages that the settings name.
 */
import { asUser } from '@sandbox/access/asUser';
import { startSandbox } from '@sandbox/server';
import { settingsFor } from '@sandbox/settings';

import { outcome } from '@/api/outcome';
import { ContentAPI } from '@/api/services/content';
import { NotificationAPI } from '@/api/services/NotificationAPI';
import { anyRecord } from '@/api/shapes';
import type { RequestConfig } from '@/api/types';
import type { Market } from '@/config/markets';
import type { SentContent } from '@/state/global/types';
import type { NotificationData } from '@/state/notifications/types';

let sandbox: Awaited<ReturnType<typeof startSandbox>>;

beforeAll(async () => {
  sandbox = await startSandbox({ app: { folder: '.' } });
});
afterAll(() => sandbox.stop());

/**
 * Each call signs the market's first user in anew, so it works only once `beforeAll` has started
 * the sandbox. The changes are spread last and win, so `TOKEN: null` makes a call without a user.
 */
const configuration = (market: Market, changes: Partial<RequestConfig> = {}): RequestConfig => ({
  ...asUser(sandbox.siteOf(market), sandbox.address),
  ...changes,
});

test.each([
  ['Poland', { isWMRNotificationEnabled: true, wmrNotifications: true }],
  ['Mexico', { isWMRNotificationEnabled: false, wmrNotifications: false }],
] as const)('a notification of %s is read once', async (market, switches) => {
  const unread = async () => {
    const list = NotificationAPI.getNotificationList<{ notification: NotificationData[] }>;
    const answer = await outcome(list(switches, configuration(market)), anyRecord);
    // A failed call is returned as it is, so that the comparison shows what went wrong.
    return answer.ok ? answer.data.notification.filter(({ isUnread }) => isUnread).map(({ id }) => id) : answer;
  };
  expect(await unread()).toEqual([3, 2, 10, 15, 20, 25, 30, 35, 40]);
  const read = NotificationAPI.setNotificationStatus({ notificationID: 3, ...switches }, configuration(market));
  expect(await outcome(read, anyRecord)).toEqual({ ok: true, data: { success: true } });
  expect(await unread()).toEqual([2, 10, 15, 20, 25, 30, 35, 40]);
});

test('content is for everyone or for a store, in the languages asked for', async () => {
  const load = async (call: ReturnType<typeof ContentAPI.getAllContent<{ data: SentContent[] }>>) => {
    const answer = await outcome(call, anyRecord);
    if (!answer.ok) return answer;
    const languages = new Map(answer.data.data.map(({ id, title = {} }) => [id, Object.keys(title)]));
    // Content that is not in the answer gives undefined, which `toEqual` treats like a missing
    // key. That is why the call without a token is compared with `everyone` alone.
    return { everyone: languages.get('help'), store: languages.get('new-products') };
  };
  expect(await load(ContentAPI.getAllContent(configuration('Poland', { TOKEN: null })))).toEqual({
    everyone: ['pl_PL', 'en'],
  });
  expect(await load(ContentAPI.getAllContentWithStorID(configuration('Poland', { locale: 'en' })))).toEqual({
    everyone: ['en'],
    store: ['en'],
  });
});

// A wrong market header gives 403 and a missing token header 401, while an empty token is enough
// for 200.
test.each([
  ['main/content', { 'x-api-key': 'other' }, 403],
  ['main/content', { siteId: '25' }, 403],
  ['main/content', { 'okta-accesstoken': null }, 401],
  ['bff/wmr-service', { authorization: null }, 401],
  ['main/content', {}, 200],
])('%s with %j answers %i', async (path, changes, status) => {
  const { API_KEY, API_SITE_ID } = settingsFor('Chile', sandbox.address);
  const headers = { 'x-api-key': API_KEY, siteId: API_SITE_ID, platform: 'mobile', 'okta-accesstoken': '', ...changes };
  // A null in the table stands for a header that is left out altogether, which is not the same as
  // an empty one.
  const sent = Object.entries(headers).filter((header): header is [string, string] => header[1] !== null);
  expect((await fetch(`${sandbox.address}/Chile/${path}`, { headers: sent })).status).toBe(status);
});

test('every address that the settings lead to has a page', async () => {
  const { featureFlags } = sandbox.siteOf('Turkey').world;
  // Flags hold more than addresses, hence the conversion to text before the search.
  const addresses = Object.values(featureFlags).filter(value => String(value).includes('/pages/'));
  const answers = await Promise.all(addresses.map(address => fetch(`${sandbox.address}${address}`)));
  // Compares the failed answers with an empty list, so that a failure shows which ones they are.
  expect(answers.filter(({ ok }) => !ok)).toEqual([]);
  const agreement = await fetch(`${sandbox.address}${featureFlags['LegalPolicy.SalesAgreementLink']}`);
  expect(await agreement.text()).toMatch(/<h1>Satış sözleşmesi<\/h1>\s*<h3>/);
});
