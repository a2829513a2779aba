/*
 * Tests signing in, accounts and registration by calling the app's own API services against a
 * running sandbox. One server is started for the whole run, and the Polish site is reset before
 * each test, so users, codes and messages start afresh there. Calls go through answerTo, which
 * turns successes and refusals into plain objects that can be compared. Codes are read from the
 * site's outbox, as a user would read them on a phone.
 */
import { asUser } from '@sandbox/access/asUser';
import { startSandbox } from '@sandbox/server';
import type { Site } from '@sandbox/serving/site';

import { outcome } from '@/api/outcome';
import { AccountAPI } from '@/api/services/AccountAPI';
import { AuthAPI } from '@/api/services/AuthAPI';
import { JiraAPI } from '@/api/services/stores';
import { anyRecord } from '@/api/shapes';
import type { ApiOutcome, RequestConfig } from '@/api/types';
import { PhoneNumberLengths } from '@/config/fields/fieldRules';
import { CountrySiteId, markets } from '@/config/markets';
import type { AccountRecord } from '@/features/session/types';

/**
 * One server serves all tests; site is its Polish site, and signedOut is rebuilt before each test.
 */
let sandbox: Awaited<ReturnType<typeof startSandbox>>;
let site: Site;
let signedOut: RequestConfig;

beforeAll(async () => {
  sandbox = await startSandbox({ app: { folder: '.' } });
  site = sandbox.siteOf('Poland');
});
afterAll(() => sandbox.stop());

beforeEach(() => {
  // The reset must come before asUser, so that the configuration is made from the fresh world.
  site.reset();
  // Starts from a user's configuration and takes away the token and the store, which leaves a
  // caller whom nobody knows yet.
  signedOut = { ...asUser(site, sandbox.address), TOKEN: null, STOREID: '' };
});

/**
 * The first six digits in a row of the newest message, or an empty text when there is none. Call
 * it right after the step that sends the code, because a later message would take its place.
 */
const lastCode = () => site.outbox.at(-1)?.text.match(/\d{6}/)?.[0] ?? '';

/** What comes back, whether the call was refused or not. */
async function answerTo(call: Promise<ApiOutcome<Record<string, unknown>>>) {
  // A refusal becomes its status and code, so a test can expect { status: 401, code: '118' }
  // without catching an error.
  const answer = await outcome(call, anyRecord);
  return answer.ok ? answer.data : { status: answer.status, code: answer.code };
}

test.each(markets)('%s has users for every way that a sign-in can go', market => {
  const { users, newcomers } = sandbox.siteOf(market).world;
  // Stores of users and of newcomers are put together, since store ids must differ across both.
  const stores = [...users.flatMap(({ customer }) => customer.contact), ...newcomers.flatMap(({ stores }) => stores)];
  // Markets without an entry for their phone length are held to 10 digits.
  const length = PhoneNumberLengths[CountrySiteId[market]] ?? 10;

  expect(users.map(({ customer }) => customer.phone.length)).toEqual(users.map(() => length));
  // A set drops duplicates, so equal sizes prove that no store id occurs twice.
  expect(new Set(stores.map(({ storeId }) => storeId)).size).toBe(stores.length);
  // Five different standings must occur among the users of each market.
  expect(new Set(users.map(({ standing }) => standing)).size).toBe(5);
  // The second user needs one store for each set of permissions, in this order.
  expect(users[1]?.customer.contact.map(({ permissions }) => permissions)).toEqual(['CEDO', 'CE', 'DO']);
  for (const { customer } of users) {
    expect([customer.firstName, customer.lastName, customer.contact[0]?.taxId]).not.toContain(undefined);
  }
});

test('a session that has ended is told so, except where nobody needs one', async () => {
  const configuration = asUser(site, sandbox.address);
  // Emptying the sessions leaves the configuration with a token that no session matches any more.
  site.world.identity.sessions = [];
  expect(await answerTo(AccountAPI.getAccount({}, { ...configuration }))).toEqual({ status: 401, code: '118' });
  const userId = site.world.users[0]?.customer.userId ?? '';
  // The same configuration still works here, because checking a user id needs no session.
  expect(await answerTo(AuthAPI.verifyUserId(userId, configuration))).toMatchObject({ status: 'ACTIVE' });
});

test('changed permissions are reported until the app has updated the account', async () => {
  // Picks the user whom the world has prepared with refusal 117, so the test doesn't depend on a
  // place in the list.
  const user = site.world.users.find(({ accountRefusal }) => accountRefusal === '117');
  const load = () => answerTo(AccountAPI.getAccount({}, asUser(site, sandbox.address, user)));
  expect(await load()).toEqual({ status: 401, code: '117' });
  // Sending false tells the sandbox that the new permissions have been seen. That clears the
  // refusal, and the load that follows gets the account.
  const update = AccountAPI.updateAccount<AccountRecord>(
    { IsStorePermissionUpdated: false },
    asUser(site, sandbox.address, user),
  );
  expect(await outcome(update, anyRecord)).toMatchObject({ ok: true, data: { customers: { id: user?.customer.id } } });
  expect(await load()).toMatchObject({ customers: { id: user?.customer.id }, currency: 'PLN' });
});

test('Russia tells whose papers are in order, by tax id', async () => {
  const russia = sandbox.siteOf('Russia');
  // Gives the statuses of the user at one place in the list, one for each tax id, or false if the
  // call was refused.
  const statuses = async (place: number) => {
    const call = JiraAPI.getJiraStatus<{ tin: { enrolledJiraStatus: string }[] }>(
      asUser(russia, sandbox.address, russia.world.users[place]),
    );
    const answer = await outcome(call, anyRecord);
    return answer.ok && answer.data.tin.map(({ enrolledJiraStatus }) => enrolledJiraStatus);
  };
  // The second user has two tax ids with different statuses, which shows that the answer goes by
  // tax id and not by user.
  expect(await Promise.all([0, 1, 7].map(statuses))).toEqual([['Done'], ['Done', 'In Progress'], ['Missing']]);
});

test('a forgotten password is replaced by who has the code, and codes are locked after too many tries', async () => {
  const username = '501234404@phone.test';
  const start = () => answerTo(AuthAPI.passwordRecovery({ userIdType: 'Phone', username }, signedOut));
  const check = (recoveryToken: unknown, code: string) =>
    answerTo(AuthAPI.verifyRecovery({ username, recoveryToken, code }, signedOut));
  const replace = (stateToken: unknown, newPassword: string) =>
    answerTo(AuthAPI.resetPassword({ stateToken, newPassword }, signedOut));

  // The empty default gives the token a value even if the answer lacks one; a real one overwrites
  // it.
  const { recoveryToken } = { recoveryToken: '', ...(await start()) };
  // The token from the start of the recovery does not yet allow a new password; that takes the
  // stateToken, which comes with the right code.
  expect(await replace(recoveryToken, 'Crisps2025')).toEqual({ status: 400, code: '131' });
  expect(await check(recoveryToken, 'wrong')).toEqual({ status: 401, code: '105' });
  const { stateToken } = { stateToken: '', ...(await check(recoveryToken, lastCode())) };
  // A password that is turned down leaves the stateToken usable, as the next line shows by
  // succeeding with it.
  expect(await replace(stateToken, 'Password1')).toEqual({ status: 400, code: '128' });
  expect(await replace(stateToken, 'Crisps2025')).toEqual({ status: 'SUCCESS' });
  expect(site.world.users.find(({ customer }) => customer.userId === username)).toMatchObject({
    standing: 'active',
    password: 'Crisps2025',
  });

  // Starting again gives a fresh count: three wrong tries are still answered with 105 although one
  // was made before, and the fourth locks with 110.
  const again = { recoveryToken: '', ...(await start()) };
  for (const code of ['105', '105', '105', '110']) {
    expect(await check(again.recoveryToken, 'wrong')).toMatchObject({ code });
  }
  // Once locked, even the right code is refused, and so is a new start.
  expect(await check(again.recoveryToken, lastCode())).toMatchObject({ code: '110' });
  expect(await start()).toEqual({ status: 400, code: '110' });
});

test('a shop registers with the code that its phone was sent', async () => {
  // Taken from the world rather than written out, so the test follows whatever newcomer comes
  // first.
  const store = site.world.newcomers[0]?.stores[0];
  const userId = `${store?.mobile}@phone.test`;
  const identification = { taxId: store?.taxId, erpId: store?.storeId };
  // The same registration with and without terms, to show that the missing terms alone are the
  // cause of a refusal.
  const withoutTerms = { profile: { userId, firstName: 'Ada' }, credentials: { password: { value: 'Crisps2025' } } };
  const registration = { ...withoutTerms, termsAccepted: [{ contentId: 'terms-and-conditions' }] };

  expect(await answerTo(AuthAPI.validateProfile(identification, signedOut))).toMatchObject({ status: 'New' });
  const profile = { ...identification, userId, userIdType: 'Phone' };
  expect(await answerTo(AuthAPI.validateUserProfile(profile, signedOut))).toMatchObject({ success: true });
  expect(site.outbox.at(-1)).toMatchObject({ kind: 'sms', to: store?.mobile });
  // Everything is filled in here, but the code has not been checked yet, so the registration fails
  // with 112.
  expect(await answerTo(AuthAPI.registerUserDetails(registration, signedOut))).toEqual({ status: 400, code: '112' });
  await answerTo(AuthAPI.verifyRegisterCode({ userId, code: lastCode() }, signedOut));
  // Now the code is proved and the terms are missing. The refusal must not use up the proof, since
  // the next call succeeds without a new code.
  expect(await answerTo(AuthAPI.registerUserDetails(withoutTerms, signedOut))).toEqual({ status: 400, code: '112' });
  expect(await answerTo(AuthAPI.registerUserDetails(registration, signedOut))).toMatchObject({ success: true });
  // The new user is the last in the list and holds the newcomer's store, now with 500 welcome
  // points.
  expect(site.world.users.at(-1)?.customer).toMatchObject({
    userId,
    firstName: 'Ada',
    contact: [{ ...store, points: 500, welcomePointsEarned: 500 }],
  });
  // The same shop can't be validated as new a second time.
  expect(await answerTo(AuthAPI.validateProfile(identification, signedOut))).toMatchObject({ code: '103' });
});
