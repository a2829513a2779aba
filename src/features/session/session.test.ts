/** @jest-environment node */
import { endAccessTokens, accessToken as issuedToken, startSession } from '@sandbox/access/accessTokens';
import { startSandbox } from '@sandbox/server';
import type { Fault, Site } from '@sandbox/serving/site';
import { settingsFor } from '@sandbox/settings';
import type { User } from '@sandbox/world/session/users';
import { neighbourhoods, numbered } from '@sandbox/world/stores/neighbourhoods';
import { waitFor } from '@testing-library/react-native';

import { getApiResponseRef, setApiResponseRef } from '@/api/clients/sessionCheck';
import { noBody, outcome } from '@/api/outcome';
import { AccountAPI } from '@/api/services/AccountAPI';
import { AuthAPI } from '@/api/services/AuthAPI';
import { CustomerServiceApi } from '@/api/services/CustomerServiceApi';
import { getDownloadInvoiceLink } from '@/api/services/orderHistory';
import { OrderDeliveryDataApi, OrderDeliveryEstimateApi } from '@/api/services/orderPreparation';
import { RewardAPI } from '@/api/services/RewardAPI';
import { VistrelAPI } from '@/api/services/VistrelAPI';
import type { RequestConfig } from '@/api/types';
import { getCountryIdentifier, type Market } from '@/config/markets';
import { documentsToAccept } from '@/content/legalDocuments';
import { setOrderNote } from '@/features/basket/actions';
import { updateRewardOrderAction } from '@/features/orders/requests';
import { oidc } from '@/platform/oidc';
import { push } from '@/platform/push';
import { secrets } from '@/platform/secrets';
import { addReasonToStay, hasReasonToStay } from '@/platform/window';
import { createReduxApi } from '@/state/calls/reduxApi';
import { renewedInPlace } from '@/state/calls/renewedInPlace';
import { requestConfig } from '@/state/calls/requestConfig';
import { unasked } from '@/state/calls/unasked';
import { cameFromNotification } from '@/state/notifications/cameFromNotification';
import { accessToken } from '@/state/storage/accessToken';
import { ownStateOf } from '@/state/storage/ownState';
import { keepNow, keepSlices, readLastRun } from '@/state/storage/persistence';
import { StorageService } from '@/state/storage/StorageService';
import { createAppStore } from '@/state/store';
import { createTestStore } from '@/testing/createTestStore';
import { setMarket } from '@/testing/setMarket';

import { sendUserFeedbackAction } from './account/surveys';
import { expiredMark } from './renewal/expiredMark';
import { watchSession } from './renewal/refusedSession';
import { renewAhead } from './renewal/renewAhead';
import { authenticateAutoLogin, renewUnseen } from './renewal/renewal';
import { session } from './session';
import { checkRedirection } from './signIn/arrival';
import { logIn } from './signIn/browserSession';
import { askProvider, beginSession, handleOktaSignIn, openAccount, signingInByHand } from './signIn/passwordSignIn';
import { handleLogOut } from './signIn/signOut';
import { finishSignIn, initializeOkta } from './signIn/startUp';
import { fetchCreditInformationData, setCurrentStore } from './stores/stores';

jest.mock('expo-crypto', () => ({
  CryptoDigestAlgorithm: { SHA256: 'SHA-256' },
  CryptoEncoding: { BASE64: 'base64' },
  getRandomValues: (array: Uint8Array<ArrayBuffer>) => crypto.getRandomValues(array),
  // The algorithm's name goes to `subtle.digest` as it is, so the value in the enumeration above
  // has to stay a name that Web Crypto knows.
  digestStringAsync: async (algorithm: string, text: string) =>
    Buffer.from(await crypto.subtle.digest(algorithm, Buffer.from(text))).toString('base64'),
}));

/** The screens that were opened, the last one last. */
const mockOpened: string[] = [];

// Jest lets a lifted factory use an outside variable only if its name begins with `mock`, so
// `mockOpened` can not be renamed freely. The functions read it when they are called, by which
// time the constant exists.
jest.mock('@/hooks/navigation/navigationRef', () => ({
  getCurrentRoute: () => mockOpened.at(-1),
  navigateToScreen: (name: string) => mockOpened.push(name),
  navigationRef: {
    getCurrentRoute: () => undefined,
    isReady: () => true,
    getRootState: () => ({ routes: mockOpened.map(name => ({ name })) }),
    // Tells the listener once, in a later turn, so the caller already holds the function that
    // unsubscribes; calling that first cancels the timer. Screens opened afterwards are not
    // reported.
    addListener: (_event: 'state', listener: () => void) => {
      const timer = setTimeout(listener);
      return () => clearTimeout(timer);
    },
    // Takes an action for a reset and records the first of its routes, so a screen that replaces
    // the others and one that is navigated to look the same in `mockOpened`. An action whose
    // payload has no `routes` would throw here.
    dispatch: ({ payload }: { payload: { routes: { name: string }[] } }) =>
      mockOpened.push(payload.routes[0]?.name ?? ''),
  },
}));

let sandbox: Awaited<ReturnType<typeof startSandbox>>;
/**
 * Set anew by each `start`. Helpers such as `mobile`, `userOf` and `callsTo` read it, so they work
 * only after a start, and on the market of the latest one.
 */
let site: Site;

beforeAll(async () => {
  // The phone's own requests need its native side; the runtime keeps those of Node under this name.
  globalThis.fetch = Reflect.get(globalThis, 'originalfetch');
  sandbox = await startSandbox({ app: { folder: '.' } });
});
afterAll(async () => {
  // Calls that nobody waits for would otherwise still be running when their server stops. It reads
  // `site`, so at least one test must have called `start`.
  await quiet();
  await sandbox.stop();
});

/** Some calls are waited for by no one, such as the report of a sign-in. */
async function quiet() {
  // Looks at the log twice, 20 ms apart, and begins again if a request was added or one has no
  // status yet. With 5 entries before and 6 after, it takes another round; an answer delayed by
  // 0.1 s keeps it going for about five.
  const seen = site.log.length;
  await new Promise(resolve => setTimeout(resolve, 20));
  if (site.log.length > seen || site.log.some(({ status }) => status === undefined)) await quiet();
}

const password = 'Snacks2024';
/**
 * The same number gives a phone number in the format of the current market. Test tables are built
 * before any `start`, so they hold the bare number, and the conversion waits until the test runs.
 */
const mobile = (number: number) => numbered(neighbourhoods[site.market].phone, number);

/** What became of the answers 401. */
const checks: unknown[] = [];

/** A phone on which the app has been started, as a build of the market. */
async function start(market: Market = 'Poland') {
  site = sandbox.siteOf(market);
  // All tests share one server, so what an earlier test did to users, faults and the log has to go
  // before this one begins.
  site.reset();
  setMarket(market, settingsFor(market, sandbox.address));
  mockOpened.length = 0;
  // This mark, the access token, the secrets and the local storage live outside the store. A new
  // store alone would still find what the last user left there.
  expiredMark.set(false);
  await Promise.all([accessToken.remove(), secrets.clear(), StorageService.clearLocalStorage()]);

  const country = getCountryIdentifier(settingsFor(market, '').API_SITE_ID);
  // The entry written last wins: the address of the sandbox replaces a flag of the same name in
  // the world, so the sign-in talks to the identity service of this market's site.
  const flags = { ...site.world.featureFlags, 'Config.OktaDiscoveryUri': `${sandbox.address}/${market}/identity` };
  const store = createTestStore({
    global: {
      featureFlags: Object.entries(flags).map(([name, enable]) => ({ uid: `FF.${country}.${name}`, enable })),
    },
  });
  // Has to come before the next lines, which take the check that is registered by then and put a
  // wrapper in its place. Taken earlier, the wrapper would pass refusals to something else.
  watchSession(store);
  const { authenticationCheck } = setApiResponseRef;
  // The wrapper changes nothing for the caller but keeps the promise, so a test can wait until a
  // refusal has been dealt with, which may be later than the refused call returns. `checks` is not
  // emptied between tests; waiting again for those already settled costs nothing.
  getApiResponseRef.authenticationCheck((...refusal) => {
    const check = authenticationCheck(...refusal);
    checks.push(check);
    return check;
  });
  return store;
}

type App = Awaited<ReturnType<typeof start>>;

/**
 * The whole way of a user who types the password: ask the provider, begin the session, load the
 * account, open the screen that fits. A refusal by the provider ends it with false before anything
 * is begun. The result of `openAccount` is not looked at, so tests that need it call the steps
 * themselves.
 */
const signIn = (app: App, number: number, remember = true) =>
  signingInByHand(async () => {
    const credentials = { mobile: mobile(number), password };
    const answer = await app.dispatch(askProvider(credentials));
    if (!answer.ok) return false;
    await app.dispatch(beginSession(credentials, remember, answer.tokens));
    await app.dispatch(openAccount());
    await app.dispatch(checkRedirection({ from: 'Login' }));
    return true;
  });

/** Of several the user has chosen another than the default one. */
async function startAtSecondStore() {
  const app = await start();
  await signIn(app, 202);
  // User 202 has three stores, and the first is in use after the sign-in. Switching to the second
  // makes it visible later whether a renewal or a start keeps the choice or falls back to the
  // first.
  const [first, second] = app.getState().store.stores;
  if (!first || !second) throw new Error('This user has several stores.');
  app.dispatch(setCurrentStore(second, first.storeId));
  // Marks the choice of a store as made. While it is true, a start leads to StoreSelection instead
  // of bottomTab.
  StorageService.setLocalItem('storeSelector', false);
  return { app, first, second };
}

/**
 * Counts requests, not successes: one that was answered with 401 or 503 is included. `start`
 * resets the site, so the count covers the current test only.
 */
const callsTo = (method: string, path: string) => site.requests(method, path).length;
/**
 * The sign-in by hand is the first of these. An expected 2 therefore means that the remembered
 * password was shown to the provider once more, and 1 that it was not.
 */
const passwordSignIns = () => callsTo('POST', 'identity/api/v1/authn');
/** By a password or a refresh token. */
const newTokens = () => callsTo('POST', 'identity/v1/token');

/**
 * Returns the sandbox's own object, not a copy. Tests change its password, standing or stores to
 * alter what the back ends answer from then on.
 */
function userOf(number: number): User {
  const user = site.world.users.find(({ customer }) => customer.phone === mobile(number));
  if (!user) throw new Error(`There is no user ${number}.`);
  return user;
}

/**
 * Only `isSignedIn` belongs to the store that is passed. The token and the last screen are shared
 * by all stores of the test, so two stores can differ here in the sign-in alone.
 */
const state = (app: App) => ({
  isSignedIn: app.getState().user.loginstatus,
  hasToken: accessToken.get() !== null,
  screen: mockOpened.at(-1),
});

describe('a sign-in by hand', () => {
  // The number of stores decides the screen: one store leads straight to bottomTab, several lead
  // to StoreSelection. Until the user has chosen, the first of the contacts is the current store,
  // and `storeSelector` says that the choice is open.
  test.each([
    [101, 'bottomTab', 1],
    [202, 'StoreSelection', 3],
    [808, 'bottomTab', 1],
  ])('of the user %p leads to %s', async (number, screen, stores) => {
    const app = await start();
    await signIn(app, number);
    expect(state(app)).toEqual({ isSignedIn: true, hasToken: true, screen });
    const { store } = app.getState();
    expect(store.stores).toHaveLength(stores);
    expect(store.currentStore.storeId).toBe(userOf(number).customer.contact[0]?.storeId);
    expect(StorageService.getLocalItem('storeSelector')).toBe(stores > 1);
    expect(StorageService.getLocalItem('rememberMe.mobile')).toBe(mobile(number));
  });

  test('tells an account with new permissions once that the app knows them', async () => {
    const app = await start();
    await signIn(app, 808);
    expect(callsTo('PUT', 'main-v2/account')).toBe(1);
    // Nothing in the sign-in returns this call's promise, so the test has to poll for it instead
    // of expecting it at once.
    await waitFor(() => expect(callsTo('POST', 'main/points/*')).toBe(1));
    expect(state(app)).toEqual({ isSignedIn: true, hasToken: true, screen: 'bottomTab' });
    // That answer is the account's first, and tells how the store can pay.
    const { payments, featureFlags } = site.world;
    // An empty list in the world would let the comparison below pass without the answer having
    // brought anything.
    expect(payments.types).not.toEqual([]);
    expect(app.getState().user).toMatchObject({
      paymentTypes: payments.types,
      currentCurrency: featureFlags['Config.CurrencyCode'],
    });
  });

  // Both bodies arrive with status 200, so it is their content that makes `openAccount` answer
  // 'missing'. In the first, `contact` is a word where the second has a list.
  test.each([
    { customers: { id: '7', contact: 'none' } },
    {
      customers: { id: '7', contact: [{ storeId: '1', default: true, permissions: 'CE' }] },
      metadata: { paymentType: ['CASH'] },
    },
  ])('can not go on with the account %j', async body => {
    const app = await start();
    site.faults = [{ path: 'main-v2/account', kind: 'fail', status: 200, body }];
    await app.dispatch(handleOktaSignIn({ mobile: mobile(101), password }));
    expect(await app.dispatch(openAccount())).toBe('missing');
    expect(app.getState().user.userDetail).toBeNull();
  });

  test('keeps out who is locked', async () => {
    const app = await start();
    // False comes from the provider's refusal, before `beginSession`. That is why no token is
    // stored and no screen has been opened, not even one for the failure.
    expect(await signIn(app, 404)).toBe(false);
    expect(state(app)).toEqual({ isSignedIn: false, hasToken: false, screen: undefined });
  });
});

describe('over a session that stands', () => {
  // Makes a session directly in the sandbox and issues its token, so no password is sent and
  // `passwordSignIns` does not grow.
  const token = (number: number) =>
    issuedToken(site.world.identity, startSession(site.world.identity, userOf(number)), sandbox.address);
  // Both ways stop before `openAccount`, unlike `signIn`. This leaves the gap in which the new
  // user's token is there but the account on the phone could still be that of the last user.
  const ways = {
    password: async (app: App, number: number) => {
      const tokens = { access_token: token(number) };
      await app.dispatch(beginSession({ mobile: mobile(number), password }, false, tokens));
    },
    browser: (app: App, number: number) => app.dispatch(logIn(userOf(number).customer.userId, token(number))),
  };

  test.each([
    ['password', 202],
    ['browser', 303],
  ] as const)('somebody else signs in by %s, and the app ends before the account has come', async (way, number) => {
    const app = await start();
    // Has to run before the first sign-in, so that the data of user 101 really gets kept and there
    // is something to be wiped.
    keepSlices(app);
    await signIn(app, 101);
    const receiver = { beneficiaryPhone: '1', beneficiaryName: 'Ana', beneficiaryIDType: 'ID', beneficiaryTaxID: '2' };
    await StorageService.setLocalItem('beneficiaryDetail', receiver);
    // Writes at once what is still waiting to be kept. Without it the later check could pass only
    // because the first user's data had not been written yet.
    await keepNow();
    mockOpened.push('Login');
    await ways[way](app, number);

    // Reads what the next run would find. Account, points, stores and the receiver of the first
    // user must all be gone, although the second user's account has not been loaded.
    const { state: kept } = await readLastRun(createTestStore().getState());
    expect([kept.user.userDetail, kept.user.userRewardPoints, kept.store.allStores]).toEqual([null, null, []]);
    expect(kept.store.currentStore).toEqual({});
    expect(StorageService.getLocalItem('beneficiaryDetail')).toBeNull();

    // The last thing that a run keeps may be that somebody has signed in.
    const next = createTestStore({ ...kept, user: { ...kept.user, loginstatus: true } });
    // The token of the second user is still stored, so a start with the kept state loads that
    // user's account. If anything of the first had survived, the phone number would show it.
    await next.dispatch(initializeOkta('Splash'));
    expect(next.getState().user.userDetail?.customers.phone).toBe(mobile(number));
  });

  test.each([
    [101, 'keeps the basket'],
    [303, 'finds no basket'],
  ])('%p %s', async number => {
    const app = await start();
    await signIn(app, 101);
    app.dispatch(setOrderNote('Ring twice'));
    // Signs in over the standing session, with no sign-out between. The note survives for user
    // 101, who is the same, and is gone for 303.
    await signIn(app, number);
    expect(app.getState().productCart.orderNote).toBe(number === 101 ? 'Ring twice' : undefined);
  });
});

/** What every call does when the back ends know no session any more. */
const loadPoints = (app: App) => RewardAPI.getPoints({ storeId: '1' }, requestConfig(app.getState()));
const loadAccount = (app: App) => AccountAPI.getAccount({}, requestConfig(app.getState()));
/**
 * Ends everything at the provider, the refresh token included, so only a password can bring a new
 * token. `endAccessTokens` is milder: after it a refresh token still works.
 */
const endSessions = () => {
  site.world.identity.sessions = [];
};

describe('an answer 401', () => {
  // Has no screen, because cases that go on can end on different ones; each adds its own. 'Home'
  // means that nothing was opened, as the test puts it there itself.
  const goesOn = { isSignedIn: true, hasToken: true, isRemembered: true, isTold: false };
  // The refused token stays stored although the user counts as signed out, while the remembered
  // number is gone, so `hasToken` says nothing about being signed in.
  const hasToSignIn = { isSignedIn: false, hasToken: true, isRemembered: false, isTold: false, screen: 'Login' };

  // What a case leaves out is filled in by the test: user 101 in the default market, remembered,
  // loading the points, with no password shown to the provider beyond the sign-in by hand.
  interface Case {
    market?: Market;
    number?: number;
    remember?: boolean;
    /** Happens after the sign-in. */
    before: () => void;
    call?: (app: App) => unknown;
    after: Partial<typeof hasToSignIn>;
    signIns?: number;
  }

  test.each<[string, Case]>([
    ['renews the session', { before: endSessions, after: { ...goesOn, screen: 'bottomTab' }, signIns: 2 }],
    [
      'lets who has several stores choose again',
      { number: 202, before: endSessions, after: { ...goesOn, screen: 'StoreSelection' }, signIns: 2 },
    ],
    ['asks for the password that nobody remembers', { remember: false, before: endSessions, after: hasToSignIn }],
    [
      'asks for the password that can not be read now, and keeps it',
      {
        // Only the next read fails, whichever secret it is for, so it is set up directly before
        // the refused call. The password is not forgotten for that: the number stays remembered,
        // and no request with a password is sent.
        before: () => {
          endSessions();
          jest.spyOn(secrets, 'read').mockResolvedValueOnce({ kind: 'unreadable' });
        },
        after: { ...hasToSignIn, isRemembered: true },
      },
    ],
    [
      'about the account says that the session has expired',
      { before: endSessions, call: loadAccount, after: { ...hasToSignIn, isTold: true } },
    ],
    [
      'about the account does not say so in Mexico',
      { market: 'Mexico', before: endSessions, call: loadAccount, after: hasToSignIn },
    ],
    [
      'ends the session of an inactive user without another attempt',
      {
        // The password is remembered and still right, yet the count stays at 1: for an inactive
        // user the provider is not asked again.
        before: () => {
          endSessions();
          userOf(101).standing = 'inactive';
        },
        after: hasToSignIn,
      },
    ],
    [
      'ends the session of a user whose password has changed',
      {
        // Here the count is 2. The old password is tried once, the provider refuses it, and then
        // it is forgotten.
        before: () => {
          endSessions();
          userOf(101).password = 'Drinks2025';
        },
        after: hasToSignIn,
        signIns: 2,
      },
    ],
    [
      'leaves who has just closed the account to the farewell',
      {
        // The sessions stay, but no token is stored. The refusal then finds nothing to renew and
        // leaves the screen and the sign-in as they are.
        before: () => {
          userOf(101).standing = 'inactive';
          accessToken.remove();
        },
        after: { ...goesOn, hasToken: false, screen: 'Home' },
      },
    ],
    [
      'leaves the session when the provider is down',
      {
        // A provider that fails says nothing about the password. The attempt counts as the second
        // request, but the user stays signed in and remembered.
        before: () => {
          endSessions();
          site.faults = [{ path: 'identity/api/v1/authn', kind: 'fail', status: 503 }];
        },
        after: { ...goesOn, screen: 'Home' },
        signIns: 2,
      },
    ],
    [
      'for new permissions lets the user sign in with them',
      {
        before: () => {
          userOf(101).accountRefusal = '117';
        },
        call: loadAccount,
        after: hasToSignIn,
      },
    ],
    [
      'for new permissions changes nothing when the account can not be told',
      {
        // The fault is limited to PUT, so other calls to the same path still get the user's
        // refusal. Compared with the case before, only the failed update keeps the user from being
        // sent to the sign-in.
        before: () => {
          userOf(101).accountRefusal = '117';
          site.faults = [{ method: 'PUT', path: 'main-v2/account', kind: 'fail', status: 500 }];
        },
        call: loadAccount,
        after: { ...goesOn, screen: 'Home' },
      },
    ],
    [
      'for new terms shows them',
      {
        before: () => {
          userOf(101).accountRefusal = '133';
          site.world.content.everyone.unshift({ id: 'terms-and-conditions', version_number: 9 });
        },
        call: loadAccount,
        after: { ...goesOn, screen: 'loginTermsAndCondition' },
      },
    ],
  ])('%s', async (_what, { market, number = 101, remember = true, before, call = loadPoints, after, signIns = 1 }) => {
    const app = await start(market);
    await signIn(app, number, remember);
    // Calls left over from the sign-in must be answered before `before` runs. Otherwise they would
    // be refused as well, and start a check that the case does not mean.
    await quiet();
    mockOpened.push('Home');
    before();
    await call(app);
    // The refused call can return before its refusal is dealt with. Without this wait the state
    // would be read in the middle of a renewal.
    await Promise.all(checks);
    const isRemembered = Boolean(StorageService.getLocalItem('rememberMe.mobile'));
    expect({ ...state(app), isRemembered, isTold: expiredMark.get() }).toEqual(after);
    expect(passwordSignIns()).toBe(signIns);
  });
});

describe('a renewal', () => {
  /** A signed-in user at home whose access token has just ended. */
  async function startExpired() {
    const app = await start();
    await signIn(app, 101);
    await quiet();
    mockOpened.push('Home');
    endSessions();
    return app;
  }

  test('answers a storm of refusals once, the late ones too', async () => {
    const app = await startExpired();
    // The check of the user takes 0.1 s, so the quick refusals arrive while the first is being
    // dealt with. The one after 0.5 s is meant to arrive when the renewal is over, with the old
    // token still in its config. One check and one password have to do for all four.
    site.faults = [
      { path: 'main/auth/verifyUserId', kind: 'late', seconds: 0.1 },
      { path: 'main/points/late', kind: 'late', seconds: 0.5 },
    ];
    const config = requestConfig(app.getState());
    await Promise.all(['1', '2', '3', 'late'].map(storeId => RewardAPI.getPoints({ storeId }, config)));
    await Promise.all(checks);
    expect(callsTo('GET', 'main/auth/verifyUserId')).toBe(1);
    expect(passwordSignIns()).toBe(2);
    expect(state(app)).toEqual({ isSignedIn: true, hasToken: true, screen: 'bottomTab' });
  });

  const loadEstimate = (app: App) =>
    OrderDeliveryEstimateApi.getDeliveryEstimate(requestConfig(app.getState()), { storeId: '1' }, true);

  const refuse = async (app: App) => {
    await loadPoints(app);
    await Promise.all(checks);
  };

  test('that could not reach the provider is tried again at the next refusal', async () => {
    const app = await startExpired();
    // An attempt that did not reach the provider must not use up the minute's wait tested below:
    // the second refusal follows at once and still renews.
    site.faults = [{ path: 'identity/api/v1/authn', kind: 'fail', status: 503 }];
    await refuse(app);
    site.faults = [];
    await refuse(app);
    expect(state(app)).toEqual({ isSignedIn: true, hasToken: true, screen: 'bottomTab' });
  });

  test('is started once a minute by an address that keeps refusing', async () => {
    const app = await startExpired();
    // This address answers 401 even to a fresh token. The first refusal renews, making 2 sign-ins;
    // the second comes within the minute and starts nothing; a minute later the third makes it 3.
    // Without the limit the app would renew at every call.
    site.faults = [{ path: 'main/points/1', kind: 'fail', status: 401 }];
    await refuse(app);
    await refuse(app);
    expect(passwordSignIns()).toBe(2);
    const clock = jest.spyOn(Date, 'now').mockReturnValue(Date.now() + 60_000);
    await refuse(app);
    clock.mockRestore();
    expect(passwordSignIns()).toBe(3);
  });

  const setPassword = (app: App) => AuthAPI.changePassword({}, requestConfig(app.getState()));
  const reportVideo = (app: App) => AuthAPI.watchedActivity({}, requestConfig(app.getState()));
  const loadPhotoTask = (app: App) =>
    VistrelAPI.getExecutionTask({ executionId: 1, storeId: '1' }, requestConfig(app.getState()));
  const loadPlaces = (app: App) => RewardAPI.getLocations({ city: '1' }, requestConfig(app.getState()));
  const checkMinimum = (app: App) => OrderDeliveryDataApi.getDeliveryData(requestConfig(app.getState()), '1');
  const openInvoice = (app: App) =>
    getDownloadInvoiceLink.getInvoicePdfDownloadLink({ orderNumber: '1' }, requestConfig(app.getState()));
  // The same request as `loadPoints`, but begun inside `unasked`, which is what marks it as not
  // asked for by the user. Resolving with its promise makes the caller wait for the answer too.
  const whatATimerLoads = (app: App) =>
    new Promise(resolve => {
      unasked(() => resolve(loadPoints(app)));
    });
  const calls = {
    estimate: loadEstimate,
    timer: whatATimerLoads,
    password: setPassword,
    places: loadPlaces,
    minimum: checkMinimum,
    invoice: openInvoice,
    points: loadPoints,
    video: reportVideo,
    photoTask: loadPhotoTask,
  };

  // One refused call that is not of the quiet kind is enough to open bottomTab again; if all are
  // quiet, the user stays on Home. So 'timer' alone ends on Home, and 'timer' with 'points' on
  // bottomTab, though both send the same request.
  test.each<{ refused: (keyof typeof calls)[]; screen: string }>([
    { refused: ['estimate'], screen: 'Home' },
    { refused: ['password'], screen: 'Home' },
    { refused: ['video'], screen: 'Home' },
    { refused: ['photoTask'], screen: 'bottomTab' },
    { refused: ['places'], screen: 'Home' },
    { refused: ['minimum'], screen: 'Home' },
    { refused: ['invoice'], screen: 'Home' },
    { refused: ['timer'], screen: 'Home' },
    { refused: ['timer', 'points'], screen: 'bottomTab' },
    { refused: ['estimate', 'points'], screen: 'bottomTab' },
    { refused: ['points', 'estimate'], screen: 'bottomTab' },
  ])('after the refusal of $refused ends on $screen, whichever came first', async ({ refused, screen }) => {
    const app = await startExpired();
    // Keeps the first check open for 0.3 s, so that the second refusal falls into the same
    // renewal. The calls are awaited one by one to fix which is refused first.
    site.faults = [{ path: 'main/auth/verifyUserId', kind: 'late', seconds: 0.3 }];
    for (const call of refused) await calls[call](app);
    await session.refusalsAnswered();
    expect(passwordSignIns()).toBe(2);
    expect(state(app)).toEqual({ isSignedIn: true, hasToken: true, screen });
  });

  test('that a timer led to is not seen, and lets those ask again who lack something', async () => {
    const app = await startExpired();
    const { user } = app.getState();
    const isLoaderShown = jest.fn();
    // Runs at every change of the store, so a loader that is shown and hidden again before the end
    // would be noticed as well.
    app.subscribe(() => app.getState().global.loading && isLoaderShown());
    const askAgain = jest.fn();
    const stop = renewedInPlace.listen(askAgain);
    await whatATimerLoads(app);
    await session.refusalsAnswered();
    stop();
    expect(passwordSignIns()).toBe(2);
    expect([askAgain.mock.calls.length, isLoaderShown.mock.calls.length]).toEqual([1, 0]);
    // Forms that show the account begin anew with it.
    expect(app.getState().user).toBe(user);
  });

  test('lets those ask again, too, who hear only after it that the last token was refused', async () => {
    const app = await startExpired();
    site.faults = [{ path: 'main/points/late', kind: 'late', seconds: 0.5 }];
    // Sent before the renewal, so it carries the old token, and is answered only after 0.5 s. The
    // listener is added after the first renewal and hears only what this late refusal causes: one
    // call to ask again, without another sign-in.
    const late = RewardAPI.getPoints({ storeId: 'late' }, requestConfig(app.getState()));
    await whatATimerLoads(app);
    await session.refusalsAnswered();
    const askAgain = jest.fn();
    const stop = renewedInPlace.listen(askAgain);
    await late;
    expect(askAgain).not.toHaveBeenCalled();
    await session.refusalsAnswered();
    stop();
    expect([askAgain.mock.calls.length, passwordSignIns()]).toEqual([1, 2]);
  });

  describe('ahead of its end', () => {
    // The steps add up, because `Date.now()` already returns the mocked time from the second call
    // on. 54, 2, 1 and 53 give minutes 54, 56, 57 and 110. The clock stands still between the
    // steps, while timers go on as usual.
    const passMinutes = (minutes: number) => jest.spyOn(Date, 'now').mockReturnValue(Date.now() + minutes * 60_000);
    // `spyOn` returns the spy that is already there, or makes one, so this puts the real clock
    // back whether or not the test moved it.
    afterEach(() => jest.spyOn(Date, 'now').mockRestore());
    const open = async ({ isRemembered = true } = {}) => {
      const app = await start();
      await signIn(app, 101, isRemembered);
      await quiet();
      return app;
    };

    const everybody = [{ isRemembered: true }, { isRemembered: false }];

    test.each(everybody)('is seen by nobody, and holds for the next hour: %j', async who => {
      const app = await open(who);
      const before = app.getState();
      const changes = jest.fn();
      app.subscribe(changes);
      // At minute 54 it is too early. Minute 56 brings the new token, 57 must not bring another,
      // and 110 is only 54 minutes after the renewal. With the sign-in that makes 2 tokens, by
      // password for who is remembered and by refresh token for who is not.
      for (const minutes of [54, 2, 1, 53]) {
        passMinutes(minutes);
        await app.dispatch(renewAhead());
      }
      expect([newTokens(), passwordSignIns()]).toEqual([2, who.isRemembered ? 2 : 1]);
      // Redux tells its subscribers of an action even if the state stays the same, so this also
      // rules out actions that the comparison of the states would miss.
      expect(changes).not.toHaveBeenCalled();
      expect(app.getState()).toBe(before);
      const storeId = before.store.currentStore.storeId ?? '';
      expect(await RewardAPI.getPoints({ storeId }, requestConfig(before))).toMatchObject({ status: 200 });
    });

    test.each(everybody)('after its end lets the calls of who comes back wait for the new token: %j', async who => {
      const app = await open(who);
      passMinutes(65);
      // Also those that were begun with the old one.
      const begun = requestConfig(app.getState());
      // The copy keeps the old token even if the first call's config is given the new one in
      // place. So the second call, made after the renewal, really starts with a token that has run
      // out.
      const [storeId, after] = [begun.sentFor.storeId, { ...begun }];
      const renewal = app.dispatch(renewAhead());
      expect(await RewardAPI.getPoints({ storeId }, begun)).toMatchObject({ status: 200 });
      await renewal;
      expect(await RewardAPI.getPoints({ storeId }, after)).toMatchObject({ status: 200 });
      expect(newTokens()).toBe(2);
    });

    /** The phone has just woken up. */
    const loseNextCall = () =>
      jest.spyOn(globalThis, 'fetch').mockRejectedValueOnce(new Error('Network request failed'));

    test.each([
      { isRemembered: false, isLong: false },
      { isRemembered: true, isLong: true },
    ])(
      'whose first call gets lost is tried again, and who comes back notices nothing: %j',
      async ({ isLong, ...who }) => {
        const app = await open(who);
        passMinutes(65);
        const config = requestConfig(app.getState());
        // Comes after the config is built, so that the next request, the renewal's, is the one
        // lost. It fails on the phone and does not reach the sandbox, which is why it is missing
        // from `newTokens`.
        loseNextCall();
        // In this case the renewal after a long absence meets the lost call, and `renewAhead` then
        // follows it. In the other case `renewAhead` meets it itself.
        if (isLong) await app.dispatch(authenticateAutoLogin({ canRedirect: true, isUpdateTokenOnly: true }));
        const renewal = app.dispatch(renewAhead());
        expect(await RewardAPI.getPoints({ storeId: config.sentFor.storeId }, config)).toMatchObject({ status: 200 });
        await renewal;
        expect([newTokens(), site.log.filter(({ status }) => status === 401)]).toEqual([2, []]);
        expect(state(app)).toMatchObject({ isSignedIn: true, hasToken: true });
      },
    );

    test('is not tried again for who has signed in meanwhile, nor do the calls of the last user get that token', async () => {
      const app = await open({ isRemembered: false });
      passMinutes(65);
      const config = requestConfig(app.getState());
      const last = config.TOKEN;
      // The spy may still hold calls of earlier tests, which would satisfy the wait below at once.
      // `mockClear` forgets those calls but keeps the rejection that was just lined up.
      const call = loseNextCall().mockClear();
      const renewal = app.dispatch(renewAhead());
      await waitFor(() => expect(call).toHaveBeenCalled());
      const load = RewardAPI.getPoints({ storeId: config.sentFor.storeId }, config);
      await signIn(app, 303, false);
      await Promise.all([load, renewal]);
      // Both tokens come from sign-ins by hand, so the lost renewal was given up. The config of
      // user 101 must keep its old token: with that of 303 the call would run in another user's
      // name.
      expect(newTokens()).toBe(2);
      expect(config.TOKEN).toBe(last);
      expect(accessToken.get()).not.toBe(last);
    });

    test('waits for a sign-in by hand and for a sign-out', async () => {
      const app = await open();
      passMinutes(56);
      // At minute 56 a renewal is due. It has to return without one: waiting here for the end of
      // the sign-in that itself waits for the renewal would never finish. The same holds for the
      // sign-out below.
      await signingInByHand(() => app.dispatch(renewAhead()));
      await session.during('signOut', () => app.dispatch(renewAhead()));
      expect(newTokens()).toBe(1);
    });

    test('is tried again without a provider, but never with a password that was refused', async () => {
      const app = await open();
      passMinutes(56);
      site.faults = [{ path: 'identity/api/v1/authn', kind: 'fail', status: 503 }];
      // The requests add up to 5: one by hand, three tries while the provider is down, one with
      // the outdated password, and none from the last `renewAhead`. The refusal signs nobody out
      // here.
      await app.dispatch(renewAhead());
      site.faults = [];
      userOf(101).password = 'Crisps2025';
      await app.dispatch(renewAhead());
      await app.dispatch(renewAhead());
      // By hand, three times in vain, and once refused.
      expect(passwordSignIns()).toBe(5);
      expect(state(app)).toMatchObject({ isSignedIn: true, hasToken: true });
    });
  });

  test("after what a timer loads has the hour's credit all the same, and ends for a changed password", async () => {
    const app = await startExpired();
    const payerId = app.getState().store.currentStore.storeId ?? '';
    let load: Promise<void> | undefined;
    // Relies on `load` being set by the time `unasked` returns; otherwise the wait below would
    // have nothing to wait for.
    unasked(() => {
      load = app.dispatch(fetchCreditInformationData({ payerId }, requestConfig(app.getState())));
    });
    await load;
    expect(app.getState().order.orderCredit).toMatchObject({ limit: expect.any(Number) });

    // Being out of sight protects only a renewal that succeeds. When the password is refused, even
    // a timer's call ends on the sign-in.
    endSessions();
    userOf(101).password = 'Crisps2025';
    await whatATimerLoads(app);
    await session.refusalsAnswered();
    expect(state(app)).toMatchObject({ isSignedIn: false, screen: 'Login' });
  });

  test('lets what the user sent be done, where they are', async () => {
    const app = await startExpired();
    const feedback = { storeId: null, storeName: '', note: 'Thanks' };
    site.faults = [{ method: 'POST', path: 'main/sendFeedbackForm', kind: 'late', seconds: 0.2 }];
    const end = createReduxApi(app).dispatchApi(sendUserFeedbackAction, feedback);
    // The second request is still under way, because the fault delays it by 0.2 s, so this catches
    // the loader between the refusal and the final answer.
    await waitFor(() => expect(site.requests('POST', 'main/sendFeedbackForm')).toHaveLength(2));
    // Without the loader a second tap would send it twice.
    expect(app.getState().global.loading).toBe(true);
    expect(await end).toBe(true);
    expect(app.getState().global.loading).toBe(false);
    expect(site.requests('POST', 'main/sendFeedbackForm').map(({ status }) => status)).toEqual([401, 200]);
    expect(state(app)).toEqual({ isSignedIn: true, hasToken: true, screen: 'Home' });
  });

  test.each([
    ['goes out again with a new token', true, 'Snacks2024', 200],
    ['without a password to renew the token fails', false, 'Snacks2024', 401],
    ['with an old password fails, and shows it to the provider once', true, 'Crisps2025', 401],
  ])('a call to customer support %s, and nobody is signed out', async (_, isRemembered, newPassword, status) => {
    const app = await start('Mexico');
    await signIn(app, 101, isRemembered);
    await quiet();
    mockOpened.push('Home');
    endSessions();
    // For the first two rows this is the password the user already has, so only the third makes
    // the remembered one outdated.
    userOf(101).password = newPassword;
    const { storeId: customerId } = app.getState().store.currentStore;
    const ticket = {
      customerId,
      reason: 32,
      description: 'Late',
      additionalInfo: { idempresa: '3' },
      createdBy: '101',
    };
    const sendTicket = (config: RequestConfig) => CustomerServiceApi.createTicket(config, ticket);
    // Two calls one after the other, but at most one more password: in the first row the second
    // call can use the new token, and in the last the refused password is not shown again.
    for (const call of [sendTicket, CustomerServiceApi.getAllRatings]) {
      const answer = await outcome(call(requestConfig(app.getState())), noBody);
      expect(answer.ok ? 200 : answer.status).toBe(status);
    }
    expect(passwordSignIns()).toBe(isRemembered ? 2 : 1);
    expect(state(app)).toEqual({ isSignedIn: true, hasToken: true, screen: 'Home' });
  });

  test("answers a refusal that comes before the last run's token is read", async () => {
    const app = await startExpired();
    const stored = accessToken.get() ?? '';
    // Puts the phone in the moment of a start at which the token is stored but not yet read. The
    // refused call leaves without one, and `load` brings the token back once; only then is there
    // something to renew.
    await accessToken.remove();
    jest.spyOn(accessToken, 'load').mockImplementationOnce(async () => {
      await accessToken.set(stored);
      return 'found';
    });
    await refuse(app);
    expect(passwordSignIns()).toBe(2);
    expect(state(app)).toEqual({ isSignedIn: true, hasToken: true, screen: 'bottomTab' });
  });

  test('that overtakes the answer to a refusal is the only one', async () => {
    const app = await startExpired();
    // Holds the answer to the refusal back for 0.3 s, while the next line but one completes a
    // renewal of its own. The check must then notice the new token and neither sign in again nor
    // leave Home.
    site.faults = [{ path: 'main/auth/verifyUserId', kind: 'late', seconds: 0.3 }];
    await loadPoints(app);
    await app.dispatch(authenticateAutoLogin({}));
    await Promise.all(checks);
    expect(passwordSignIns()).toBe(2);
    expect(state(app)).toEqual({ isSignedIn: true, hasToken: true, screen: 'Home' });
  });

  test('that runs already answers every refusal of the old token', async () => {
    const app = await startExpired();
    // Not awaited, so both calls set out while it runs and are refused with the old token. Even
    // the refused account, which otherwise leads to the sign-in, is covered by this renewal.
    const renewal = app.dispatch(authenticateAutoLogin({ isUpdateTokenOnly: true }));
    await Promise.all([loadAccount(app), loadPoints(app), renewal]);
    await Promise.all(checks);
    expect(passwordSignIns()).toBe(2);
    expect(state(app)).toEqual({ isSignedIn: true, hasToken: true, screen: 'bottomTab' });
  });

  test.each([
    ['keeps the store in use', true, 'Home'],
    ['has another store chosen when the one in use is gone', false, 'StoreSelection'],
  ])('%s', async (_what, isKept, screen) => {
    const { app, first, second } = await startAtSecondStore();
    const { customer } = userOf(202);
    // Takes the store in use away at the back end only; the app still has it as its current one.
    // After the renewal the first store takes its place, and `storeSelector` is true again, so
    // that the user has to choose.
    if (!isKept) customer.contact = customer.contact.filter(store => store.storeId !== second.storeId);
    mockOpened.push('Home');

    await app.dispatch(authenticateAutoLogin({}));
    expect(app.getState().store.currentStore.storeId).toBe((isKept ? second : first).storeId);
    expect(mockOpened.at(-1)).toBe(screen);
    expect(StorageService.getLocalItem('storeSelector')).toBe(!isKept);
  });

  test('after a long absence leaves who has lost the connection at work', async () => {
    const app = await startExpired();
    site.faults = [{ path: 'identity/api/v1/authn', kind: 'fail', status: 503 }];
    // `canRedirect` does not mean that a failure leads away: the provider could not be reached, so
    // screen, token and account all stay.
    await app.dispatch(authenticateAutoLogin({ canRedirect: true, isUpdateTokenOnly: true }));
    expect(state(app)).toEqual({ isSignedIn: true, hasToken: true, screen: 'Home' });
    expect(app.getState().user.userDetail).not.toBeNull();
  });

  test('ends the session of who is refused by now', async () => {
    const app = await start();
    await signIn(app, 101);
    userOf(101).password = 'Crisps2025';
    await app.dispatch(authenticateAutoLogin({ canRedirect: true }));
    expect(state(app)).toMatchObject({ isSignedIn: false, screen: 'Login' });
    expect(app.getState().global.loading).toBe(false);
    // The next start would show the old password again, which counts towards a lock.
    await app.dispatch(initializeOkta('Splash'));
    // One request by hand and one refused; the start adds none. The number is still remembered, so
    // it can not be taken as a sign that a password may be tried.
    expect(passwordSignIns()).toBe(2);
    expect(StorageService.getLocalItem('rememberMe.mobile')).toBe(mobile(101));
  });

  test('is followed by a sign-out where no password is kept, once the user has heard how an order ended', async () => {
    const app = await start();
    await signIn(app, 101, false);
    await quiet();
    mockOpened.push('Home');
    endAccessTokens(site.world.identity);
    const { storeId = '' } = app.getState().store.currentStore;
    // Returns the function that ends the reason. Until it is called, the sign-out that is due is
    // put off, and the refresh token keeps the calls working meanwhile.
    const endNews = addReasonToStay(false);
    const renewal = app.dispatch(authenticateAutoLogin({ canRedirect: true, isUpdateTokenOnly: true }));
    // Without the answer the app looks for the order.
    await loadPoints(app);
    await renewal;
    await session.refusalsAnswered();
    expect(await RewardAPI.getPoints({ storeId }, requestConfig(app.getState()))).toMatchObject({ status: 200 });
    expect(state(app)).toEqual({ isSignedIn: true, hasToken: true, screen: 'Home' });

    // New terms that turn out to be known lead Home, but nobody who is signed out by then.
    await app.dispatch(checkRedirection({}));
    // Both spies have to be in place before the reason ends, since the sign-out may follow at
    // once. They only watch: the real functions still run.
    const forgetUser = jest.spyOn(push, 'setUser');
    const clearMessages = jest.spyOn(push, 'clearMessages');
    endNews();
    await waitFor(() => expect(state(app)).toMatchObject({ isSignedIn: false, screen: 'Login' }));
    await waitFor(() => expect(forgetUser).toHaveBeenCalledWith(null));
    expect(clearMessages).toHaveBeenCalled();
  });

  const endPayment = (app: App) => createReduxApi(app).dispatchApi(updateRewardOrderAction, { request: {} });

  test.each([
    // The app looks for an order whose answer got lost, before the phone says that the user is back.
    { what: 'an answer is awaited', isAwaiting: true, call: whatATimerLoads, screen: 'Home' },
    { what: 'nothing is', isAwaiting: false, call: whatATimerLoads, screen: 'Login' },
    // The payment page tells of its end while the user is still in the bank's app.
    { what: 'a reward is paid', isAwaiting: true, call: endPayment, screen: 'Home' },
  ])(
    'by the refresh token keeps who is not remembered at work while $what: $screen',
    async ({ isAwaiting, call, screen }) => {
      const app = await start();
      await signIn(app, 101, false);
      await quiet();
      mockOpened.push('Home');
      endAccessTokens(site.world.identity);
      const endWait = isAwaiting ? addReasonToStay(true) : () => {};
      await call(app);
      await session.refusalsAnswered();
      expect(state(app)).toEqual({ isSignedIn: isAwaiting, hasToken: true, screen });
      // Reasons to stay live outside the store. One left behind would keep the next test's user
      // signed in, so the test waits until none is left.
      endWait();
      await waitFor(() => expect(hasReasonToStay()).toBe(false));
    },
  );

  test('does not undo a sign-out', async () => {
    const app = await start();
    await signIn(app, 101);
    site.faults = [{ path: 'identity/v1/token', kind: 'late', seconds: 0.2 }];
    const renewal = app.dispatch(authenticateAutoLogin({ canRedirect: true }));
    // The password has been sent, and the token's answer is delayed by 0.2 s. The sign-out falls
    // in between, so the token of a session already left is on its way and must not be stored.
    await waitFor(() => expect(passwordSignIns()).toBe(2));
    await app.dispatch(handleLogOut());
    await renewal;
    expect(state(app)).toEqual({ isSignedIn: false, hasToken: false, screen: 'LandingPage' });
  });

  test.each([
    { what: 'after an absence', renew: authenticateAutoLogin({ isUpdateTokenOnly: true }) },
    { what: 'out of sight', renew: renewUnseen(() => undefined) },
  ])('$what leaves the session alone that somebody else has begun meanwhile', async ({ renew }) => {
    const app = await start();
    await signIn(app, 101);
    site.faults = [{ path: 'identity/v1/token', kind: 'late', seconds: 0.3 }];
    const renewal = app.dispatch<Promise<unknown>>(renew);
    await waitFor(() => expect(newTokens()).toBe(2));
    // Without this the second sign-in would be delayed by 0.3 s too, and the old renewal might
    // finish before it. The answer already held back stays late.
    site.faults = [];
    await signIn(app, 303, false);
    await renewal;
    // Shows that the stored refresh token is that of user 303 and still valid. A late renewal for
    // 101 that overwrote or ended it would go unnoticed in the store.
    expect(await oidc.refreshTokens()).toMatchObject({ ok: true });
  });

  test('never uses the password of another user of the phone', async () => {
    const app = await start();
    await signIn(app, 101);
    await app.dispatch(handleLogOut());
    const token = issuedToken(site.world.identity, startSession(site.world.identity, userOf(202)), sandbox.address);
    // User 202 comes in through the browser, so no password of theirs is known, though one of user
    // 101 was remembered before. The count of 1 at the end shows that it was not tried.
    await app.dispatch(logIn(userOf(202).customer.userId, token));
    expect(state(app)).toMatchObject({ isSignedIn: true, hasToken: true });

    await app.dispatch(authenticateAutoLogin({ canRedirect: true }));
    // Who is asked for the password has no session that the way back could lead into.
    expect(state(app)).toMatchObject({ isSignedIn: false, screen: 'Login' });
    expect(passwordSignIns()).toBe(1);
  });
});

test.each<[string, Fault[]]>([
  ['refuses', [{ path: 'identity/v1/revoke', kind: 'fail', status: 500 }]],
  ['is silent', [{ path: 'identity/v1/revoke', kind: 'late', seconds: 1 }]],
])('a sign-out ends signed out when the provider %s', async (_what, faults) => {
  const app = await start();
  await signIn(app, 101);
  site.faults = faults;
  const clearMessages = jest.spyOn(push, 'clearMessages');
  // Not awaited, so that the order can be seen: when LandingPage opens, the token must already be
  // gone from the secrets, while the rest may follow shortly after.
  const end = app.dispatch(handleLogOut());
  await waitFor(() => expect(mockOpened.at(-1)).toBe('LandingPage'));
  // The user may end the app at the sight of it.
  expect(await secrets.read('accessToken')).toEqual({ kind: 'absent' });
  const signedOut = { isSignedIn: false, hasToken: false, screen: 'LandingPage' };
  await waitFor(() => expect(state(app)).toEqual(signedOut));
  // Without the provider's answer.
  expect(site.requests('POST', 'identity/v1/revoke').filter(({ status }) => status === 200)).toEqual([]);
  expect(clearMessages).toHaveBeenCalled();
  // In the silent case the provider's answer takes a second; the test does not end before the
  // sign-out itself has.
  await end;
});

describe('the app starts', () => {
  // Changes only the phone's own note of when the session ends. The next start takes the session
  // for run out and signs in silently if it has a password, or else asks for it.
  const endAtProvider = () => secrets.write('oidc.expiry', '0');

  test.each([
    { number: 101, isLive: true, isDown: false, screen: 'bottomTab' },
    { number: 202, isLive: true, isDown: false, screen: 'StoreSelection' },
    { number: 101, isLive: true, isDown: true, screen: 'Login' },
    { number: 101, isLive: false, isDown: true, screen: 'Login' },
  ])('with a session but no account: %j', async ({ number, isLive, isDown, screen }) => {
    const app = await start();
    // Stops before `openAccount`, so the phone has a session but no account. The start has to load
    // it, and without it nobody counts as signed in, whether or not the session is live.
    await app.dispatch(handleOktaSignIn({ mobile: mobile(number), password }, true));
    if (!isLive) await endAtProvider();
    if (isDown) site.faults = [{ path: 'main-v2/account', kind: 'fail', status: 500 }];
    await app.dispatch(initializeOkta('Splash'));
    expect(state(app)).toMatchObject({ screen, isSignedIn: !isDown });
    expect(app.getState().store.allStores.length > 0).toBe(!isDown);
  });

  test('with the choice of a store for who closed the app behind the loader of the log-in', async () => {
    const app = await start();
    await app.dispatch(handleOktaSignIn({ mobile: mobile(202), password }));
    // The account is loaded, but `checkRedirection` has not run, so no screen was chosen. The
    // start has to notice that the store is still open to choice.
    await app.dispatch(openAccount());
    await app.dispatch(initializeOkta('Splash'));
    expect(state(app).screen).toBe('StoreSelection');
  });

  test('at the store in use after failed starts, which left the account out, and waits for one that is down', async () => {
    const { app } = await startAtSecondStore();
    const { featureFlags } = app.getState().global;
    const own = ownStateOf(app.getState(), createAppStore().getState());
    // Only the user's own part of the state goes into the new store, so the account is missing.
    // The flags are added by hand, because the address of the sandbox's identity service is among
    // them.
    const next = createAppStore({ ...own, global: { ...own.global, featureFlags } });

    site.faults = [{ path: 'main-v2/account', kind: 'fail', status: 500 }];
    await next.dispatch(initializeOkta('Splash'));
    // A back end that is down ends the start on the sign-in, yet the user stays signed in. That
    // lets the next start load the account and return to the second store without a password.
    expect(state(next)).toEqual({ isSignedIn: true, hasToken: true, screen: 'Login' });
    site.faults = [];
    await next.dispatch(initializeOkta('Splash'));
    expect(state(next)).toEqual({ isSignedIn: true, hasToken: true, screen: 'bottomTab' });
    expect(next.getState().store).toEqual(app.getState().store);
  });

  test('with the terms that keep an account closed', async () => {
    const app = await start('Romania');
    userOf(101).accountRefusal = '133';
    await app.dispatch(handleOktaSignIn({ mobile: mobile(101), password }, true));
    await app.dispatch(initializeOkta('Splash'));
    // The refusal of the account is dealt with by the session's check, which opens the terms, so
    // the screen is settled only after it.
    await Promise.all(checks);
    expect(state(app)).toEqual({ isSignedIn: true, hasToken: true, screen: 'loginTermsAndCondition' });

    const termsAccepted = documentsToAccept(app.getState()).map(({ id, version_number }) => ({
      contentId: id,
      version_number,
    }));
    expect(termsAccepted.map(({ contentId }) => contentId)).toEqual(['terms-and-conditions', 'gdpr']);
    await AccountAPI.updateAccount({ termsAccepted }, requestConfig(app.getState()));
    // Goes on where the start was held up: once the back end has the accepted versions, the
    // account opens and the way leads to bottomTab.
    await app.dispatch(finishSignIn());
    expect(state(app)).toEqual({ isSignedIn: true, hasToken: true, screen: 'bottomTab' });
  });

  test('with the sign-in when the token can not be read, and signs nobody out', async () => {
    const app = await start();
    await signIn(app, 101);
    // Unreadable is not the same as absent: the token may be readable at the next start, so
    // sign-in and account stay as they are, and only the screen asks.
    jest.spyOn(accessToken, 'load').mockResolvedValueOnce('unreadable');
    await app.dispatch(initializeOkta('Splash'));
    expect(state(app)).toMatchObject({ isSignedIn: true, screen: 'Login' });
    expect(app.getState().user.userDetail).not.toBeNull();
  });

  test.each<[string, { number?: number; remember?: boolean; before?: () => unknown; screen: string; signIns: number }]>(
    [
      ['on the landing page for a new user', { screen: 'LandingPage', signIns: 0 }],
      [
        'with the sign-in after a tapped message',
        { before: () => cameFromNotification.set(true), screen: 'Login', signIns: 0 },
      ],
      ['where a signed-in user works', { number: 101, screen: 'bottomTab', signIns: 1 }],
      ['with the choice of a store that was left', { number: 202, screen: 'StoreSelection', signIns: 1 }],
      [
        'in the store that was chosen',
        {
          number: 202,
          before: () => StorageService.setLocalItem('storeSelector', false),
          screen: 'bottomTab',
          signIns: 1,
        },
      ],
      [
        'with a silent sign-in after a long time',
        { number: 101, before: endAtProvider, screen: 'bottomTab', signIns: 2 },
      ],
      [
        'with the sign-in for who is not remembered',
        { number: 101, remember: false, before: endAtProvider, screen: 'Login', signIns: 1 },
      ],
    ],
  )('%s', async (_where, { number, remember, before, screen, signIns }) => {
    const app = await start();
    if (number) await signIn(app, number, remember);
    // Runs after the sign-in, which would otherwise overwrite what it sets, such as
    // `storeSelector` or the end of the session.
    await before?.();
    mockOpened.push('Splash');
    // The spy may already hold calls from earlier tests or from the sign-in; only those of the
    // start below are to count.
    const clearMessages = jest.spyOn(push, 'clearMessages').mockClear();
    await app.dispatch(initializeOkta('Splash'));
    expect(mockOpened.at(-1)).toBe(screen);
    // A link that waits for the screen goes by this.
    const isAtWork = number !== undefined && screen !== 'Login';
    expect(app.getState().user.loginstatus).toBe(isAtWork);
    // Messages are cleared only for somebody who was signed in and ends at the sign-in. User 101
    // on bottomTab keeps them, user 101 on Login does not, and for a new user there is no one
    // whose messages would have to go.
    expect(clearMessages.mock.calls.length > 0).toBe(number !== undefined && !isAtWork);
    expect(passwordSignIns()).toBe(signIns);
    // The start has to use up the mark of a tapped message. If it were still set, a later start
    // would treat its user as coming from a message, too.
    expect(cameFromNotification.take()).toBe(false);
  });
});
