/** @jest-environment node */
import { startSandbox } from '@sandbox/server';

import { secrets } from '@/platform/secrets';

import { oidc } from './oidc';

// The PKCE challenge of a sign-in is hashed by expo-crypto, whose native side Node lacks, so Web
// Crypto does it here.
jest.mock('expo-crypto', () => ({
  CryptoDigestAlgorithm: { SHA256: 'SHA-256' },
  CryptoEncoding: { BASE64: 'base64' },
  getRandomValues: (array: Uint8Array<ArrayBuffer>) => crypto.getRandomValues(array),
  digestStringAsync: async (algorithm: string, text: string) =>
    Buffer.from(await crypto.subtle.digest(algorithm, Buffer.from(text))).toString('base64'),
}));

let sandbox: Awaited<ReturnType<typeof startSandbox>>;

beforeAll(async () => {
  // The phone's own requests need its native side; the runtime keeps those of Node under this name.
  globalThis.fetch = Reflect.get(globalThis, 'originalfetch');
  sandbox = await startSandbox({ app: { folder: '.' } });
});
afterAll(() => sandbox.stop());

beforeEach(async () => {
  sandbox.siteOf('Poland').reset();
  // This empties the store alone: the module's own provider, endingSince and changes live on from
  // test to test.
  await secrets.clear();
  // Once a configuration has succeeded, the same discoveryUri lets the module take the endpoints
  // it holds, without another request.
  await configure();
});

const configure = (discoveryUri = `${sandbox.address}/Poland/identity`) =>
  oidc.configure({
    clientId: 'sandbox-app',
    redirectUri: 'dalveroconsumer:/callback',
    endSessionRedirectUri: 'dalveroconsumer:/logout',
    discoveryUri,
    scopes: ['openid', 'profile', 'offline_access'],
    requireHardwareBackedKeyStore: false,
  });

const signIn = (number: string, password = 'Snacks2024', isRenewal = false) =>
  oidc.signIn({ username: `sandbox_501234${number}@phone.test`, password, isRenewal });

/** The status with which the back end answers to this token. */
async function accountStatus(token = ''): Promise<number> {
  const headers = { 'x-api-key': 'sandbox-key', siteId: '25', platform: 'mobile', 'okta-accesstoken': token };
  return (await fetch(`${sandbox.address}/Poland/main-v2/account`, { headers })).status;
}

/**
 * A refusal and an unreachable provider both become undefined, for which accountStatus sends an
 * empty token.
 */
async function refresh(): Promise<string | undefined> {
  const answer = await oidc.refreshTokens();
  return answer.ok ? answer.tokens.access_token : undefined;
}

test('a password gives a token that the back ends take, and a session that can be refreshed and ended', async () => {
  const answer = await signIn('101');
  const token = answer.ok ? answer.tokens.access_token : '';
  expect(await accountStatus(token)).toBe(200);
  expect(await oidc.isAuthenticated()).toBe(true);

  const second = await refresh();
  // It goes out with the refresh token that the refresh before it has stored.
  const third = await refresh();
  expect(await accountStatus(second)).toBe(200);
  expect(await accountStatus(third)).toBe(200);

  expect(await oidc.clearTokens()).toBe(true);
  expect(await accountStatus(third)).toBe(401);
  expect(await oidc.isAuthenticated()).toBe(false);
  expect(await oidc.refreshTokens()).toEqual({ ok: false });
});

test('a session ends with its access token and lives again when that is refreshed', async () => {
  const { settings } = sandbox.siteOf('Poland').world.identity;
  // In seconds. With 0 the stored expiry is the moment of the sign-in itself, and isAuthenticated
  // wants one later than now.
  settings.tokenLifetime = 0;
  const answer = await signIn('101');
  expect(await accountStatus(answer.ok ? answer.tokens.access_token : '')).toBe(401);
  expect(await oidc.isAuthenticated()).toBe(false);

  settings.tokenLifetime = 60;
  expect(await accountStatus(await refresh())).toBe(200);
  expect(await oidc.isAuthenticated()).toBe(true);
});

// The last part of a life is five minutes or half of it, whichever is shorter: 60 minutes end from
// 55 on, 10 from 5, and 2 from 1. Each row looks just before and just after that point. An endless
// token has no such point, so its row has no second look.
test.each([
  { lifetime: 60, lasts: 54, ends: 56 },
  { lifetime: 10, lasts: 4, ends: 6 },
  { lifetime: 2, lasts: 0.9, ends: 1.1 },
  { lifetime: Number.POSITIVE_INFINITY, lasts: 1e6, ends: undefined },
])('a token for $lifetime minutes is to be replaced after $ends, and not after $lasts', async row => {
  sandbox.siteOf('Poland').world.identity.settings.tokenLifetime = row.lifetime * 60;
  await signIn('101');
  // Read a little after keep has read the clock. The closest rows stay 0.1 minutes, or six
  // seconds, away from the limit, which leaves room for that delay.
  const signedInAt = Date.now();
  const clock = jest.spyOn(Date, 'now');
  const isEndingAfter = (minutes: number) => {
    clock.mockReturnValue(signedInAt + minutes * 60_000);
    return oidc.isEnding();
  };
  expect(await isEndingAfter(row.lasts)).toBe(false);
  if (row.ends) expect(await isEndingAfter(row.ends)).toBe(true);
  clock.mockRestore();
});

test('the token of an earlier run is known by its end', async () => {
  for (const [minutes, isEnding] of [
    [6, false],
    [4, true],
  ] as const) {
    // Sets endingSince back to undefined, so that isEnding has to read the store. Otherwise the
    // second round would answer from the expiry of the first. It also removes the stored expiry,
    // so the write must come after it.
    await oidc.clearTokens();
    // Five minutes are taken off the stored end: 6 leaves one minute to go, 4 is past the limit by
    // one.
    await secrets.write('oidc.expiry', String(Date.now() + minutes * 60_000));
    expect(await oidc.isEnding()).toBe(isEnding);
  }
});

/**
 * The code exchange of a sign-in posts to this path too, so only the difference between two counts
 * tells of refreshes.
 */
const refreshes = () => sandbox.siteOf('Poland').requests('POST', 'identity/v1/token').length;

test('a refresh token is kept while the provider is down, and gone once that refuses it', async () => {
  const site = sandbox.siteOf('Poland');
  await signIn('101');
  site.faults = [{ path: 'identity/v1/token', kind: 'fail', status: 503, body: { error: 'temporarily_unavailable' } }];
  expect(await oidc.refreshTokens()).toEqual({ ok: false, isUnreachable: true });
  site.faults = [];
  expect(await refresh()).toBeDefined();
  // With its session gone the provider refuses the refresh token, and refreshTokens removes it.
  // The second call finds none and returns before any request, hence one more request for two
  // calls.
  site.world.identity.sessions = [];
  const before = refreshes();
  expect(await oidc.refreshTokens()).toEqual({ ok: false });
  expect(await oidc.refreshTokens()).toEqual({ ok: false });
  expect(refreshes()).toBe(before + 1);
});

const byPassword = () => signIn('101', undefined, true);

// The sessions are those left at the provider. A refresh goes on with the session of 101, so
// giving it back leaves only that of 303. A renewal opens one of its own: with the first of 101
// and that of 303 that makes three, and keepRenewed gives one back.
test.each([
  { what: 'refresh', renew: oidc.refreshTokens, who: 'signs out', pass: () => oidc.clearTokens(), sessions: 0 },
  { what: 'refresh', renew: oidc.refreshTokens, who: 'signs in', pass: () => signIn('303'), sessions: 1 },
  { what: 'renewal', renew: byPassword, who: 'signs out', pass: () => oidc.clearTokens(), sessions: 0 },
  // The first one goes on at the provider.
  { what: 'renewal', renew: byPassword, who: 'signs in', pass: () => signIn('303'), sessions: 2 },
])('a $what leaves nothing behind when somebody $who before its answer', async ({ renew, pass, sessions }) => {
  await signIn('101');
  const online = globalThis.fetch;
  const answerLate = async (...request: Parameters<typeof fetch>) => {
    const answer = await online(...request);
    await pass();
    return answer;
  };
  // Only the first request is held up. Those that pass makes itself must go straight through, or
  // each would start another sign-in or sign-out.
  jest.spyOn(globalThis, 'fetch').mockImplementationOnce(answerLate);
  expect(await renew()).toEqual({ ok: false, isUnreachable: true });
  expect(sandbox.siteOf('Poland').world.identity.sessions).toHaveLength(sessions);
  expect(await oidc.isAuthenticated()).toBe(sessions > 0);
});

// The module returns both status and errorSummary; toEqual overlooks the one that is undefined.
test.each([
  ['a locked user', '404', 'Snacks2024', { ok: false, status: 'LOCKED_OUT' }],
  ['a wrong password', '101', 'Snacks2025', { ok: false, errorSummary: 'Authentication failed' }],
])('%s is refused with the words of the provider', async (_who, number, password, refusal) => {
  expect(await signIn(number, password)).toEqual(refusal);
  expect(await oidc.isAuthenticated()).toBe(false);
});

test('the device forgets its tokens also when the provider does not take them back', async () => {
  await signIn('101');
  sandbox.siteOf('Poland').world.identity.settings.clearingFails = true;
  expect(await oidc.clearTokens()).toBe(false);
  expect(await oidc.isAuthenticated()).toBe(false);
  // A plain refusal, not an unreachable provider, shows that the refresh token has left the store.
  expect(await oidc.refreshTokens()).toEqual({ ok: false });
});

test('a silent provider is not waited for longer than the other loads of a start', async () => {
  jest.useFakeTimers();
  const online = globalThis.fetch;
  globalThis.fetch = () => new Promise(() => {});
  // The other address matters: with the known one, configure would succeed without a request and
  // have nothing to wait for.
  const ends = Promise.all([signIn('101'), configure(`${sandbox.address}/Poland/elsewhere`)]);
  // Both time limits must run out within these 20 seconds, since nothing moves the fake clock once
  // the real timers are back.
  await jest.advanceTimersByTimeAsync(20_000);
  jest.useRealTimers();
  globalThis.fetch = online;
  expect(await ends).toEqual([{ ok: false, isUnreachable: true }, false]);
});

test('a server in trouble signs nobody in, and a failed configuration leaves the one before', async () => {
  const site = sandbox.siteOf('Poland');
  // The password is still accepted; it is the exchange of the code for tokens that fails.
  site.faults = [{ path: 'identity/v1/token', kind: 'fail', status: 500 }];
  expect(await signIn('101')).toEqual({ ok: false, isUnreachable: true });
  site.faults = [];
  expect(await configure(`${sandbox.address}/Poland/elsewhere`)).toBe(false);
  expect(await signIn('101')).toMatchObject({ ok: true });
});

// A busy status counts before the body is read, so its errorSummary is never passed on as a
// refusal. With 200, a page has no verdict to read, and an empty object has neither sessionToken
// nor status.
test.each([
  [503, { errorSummary: 'Down for maintenance' }],
  [429, { errorSummary: 'Too many requests' }],
  [200, '<html>Back soon</html>'],
  [200, {}],
])('a provider that answers %p %j has refused nobody', async (status, body) => {
  const site = sandbox.siteOf('Poland');
  site.faults = [{ path: 'identity/api/v1/authn', kind: 'fail', status, body }];
  expect(await signIn('101')).toEqual({ ok: false, isUnreachable: true });
  site.faults = [];
});
