/** @jest-environment node */
import { startSandbox } from '@sandbox/server';
import type { Site } from '@sandbox/serving/site';
import { settingsFor } from '@sandbox/settings';
import { act, renderHook, waitFor } from '@testing-library/react-native';

import { CountrySiteId, type Market, markets } from '@/config/markets';
import { setOrderNote } from '@/features/basket/actions';
import { checkPhoneCode } from '@/features/codes/phoneCodes';
import { setCurrentStore } from '@/features/session/stores/stores';
import { navigateToScreen } from '@/hooks/navigation/navigationRef';
import { oidc } from '@/platform/oidc';
import { createReduxApi } from '@/state/calls/reduxApi';
import { getAllContentAction, getFeatureFlagAction } from '@/state/global/loaders';
import { accessToken } from '@/state/storage/accessToken';
import { appProviders } from '@/testing/appProviders';
import { createTestStore } from '@/testing/createTestStore';
import { setMarket } from '@/testing/setMarket';
import { validationTexts } from '@/translations/texts/validation';

import { identityRules, phoneFirstRules } from './forms/fieldChecks';
import { useMexicoRegistration } from './hooks/useMexicoRegistration';
import { useRegistration } from './hooks/useRegistration';

// The spread keeps the rest of the module real. Only the function that opens a screen is a mock,
// and its calls are what opened() reads.
jest.mock('@/hooks/navigation/navigationRef', () => ({
  ...jest.requireActual('@/hooks/navigation/navigationRef'),
  navigateToScreen: jest.fn(),
}));
jest.mock('@/features/session/signIn/screens', () => ({
  ...jest.requireActual('@/features/session/signIn/screens'),
  // Jest lifts these mocks above the imports, so the factory asks for the mocked module by name
  // instead of using the imported function. A reset thereby lands in the same list of calls as a
  // plain navigation, and opened() needs to look in one place only.
  resetToScreen: async (name: string) => jest.requireMock('@/hooks/navigation/navigationRef').navigateToScreen(name),
}));
jest.mock('@/platform/device', () => ({ device: { id: async () => 'serial' } }));
jest.mock('@/platform/network', () => ({ network: { address: async () => '10.0.0.1' } }));
// Here the native module is played by Node's own Web Crypto. The digest comes out as base64
// whatever encoding the caller asks for.
jest.mock('expo-crypto', () => ({
  CryptoDigestAlgorithm: { SHA256: 'SHA-256' },
  CryptoEncoding: { BASE64: 'base64' },
  getRandomValues: (array: Uint8Array<ArrayBuffer>) => crypto.getRandomValues(array),
  digestStringAsync: async (algorithm: string, text: string) =>
    Buffer.from(await crypto.subtle.digest(algorithm, Buffer.from(text))).toString('base64'),
}));

/**
 * One server is shared by the whole suite, which is why open() resets the site of its market
 * first.
 */
let sandbox: Awaited<ReturnType<typeof startSandbox>>;

beforeAll(async () => {
  // The phone's own requests need its native side; the runtime keeps those of Node under this name.
  globalThis.fetch = Reflect.get(globalThis, 'originalfetch');
  sandbox = await startSandbox({ app: { folder: '.' } });
});
afterAll(() => sandbox.stop());

/**
 * The newest message counts: "Your code is 482913" gives "482913". An empty outbox, or a text
 * without six digits in a row, gives an empty string instead of an exception here.
 */
const lastCode = (site: Site) => site.outbox.at(-1)?.text.match(/\d{6}/)?.[0] ?? '';
/**
 * Undefined means that no screen was opened since open() cleared the mock; the Russian test relies
 * on that.
 */
const opened = () => jest.mocked(navigateToScreen).mock.calls.at(-1)?.[0];

/** The app of a market at its registration, and the shop of one of its newcomers. */
async function open<Flow>(market: Market, useFlow: () => Flow, newcomer = 0) {
  const site = sandbox.siteOf(market);
  site.reset();
  // The market and its settings come before the store, the requests and the hook, so that all of
  // them start with the address of the sandbox.
  setMarket(market, settingsFor(market, sandbox.address));
  jest.mocked(navigateToScreen).mockClear();
  // The token is kept outside of the Redux store, so a new store alone would not rid the next test
  // of an earlier sign-in.
  await accessToken.remove();
  // The shop of a former user is planted on purpose: the wait further down ends only when the
  // mounted hook has set it to null.
  const store = createTestStore({ user: { storeDetail: [{ storeId: 'of the last user' }] } });
  const { dispatchApi } = createReduxApi(store);
  await dispatchApi(getFeatureFlagAction);
  await dispatchApi(getAllContentAction, { skipToken: true, locale: 'en', version: 'v1' });
  const { result, unmount } = renderHook(useFlow, { wrapper: appProviders(store, ['show-store-owner-flag']) });
  await waitFor(() => expect(store.getState().user.storeDetail).toBeNull());
  // The fallbacks turn a missing newcomer or shop into empty strings, so a wrong index shows up in
  // a later expectation and not as an exception here.
  const { stores = [], invoiceNumber = '' } = site.world.newcomers[newcomer] ?? {};
  const { storeId = '', taxId = '', mobile = '' } = stores[0] ?? {};
  return { site, store, dispatchApi, flow: result, unmount, shop: { storeId, taxId, mobile, invoiceNumber } };
}

/**
 * Drives the default flow through identity, phone, code and details without rendering a form, and
 * stops where the password is due. The waits between the events matter, since an event sent before
 * the previous answer has arrived would meet the wrong step.
 */
async function reachPassword(market: Market, newcomer = 0) {
  const app = await open(market, useRegistration, newcomer);
  const { flow, site, shop } = app;
  const { storeId, taxId, mobile, invoiceNumber } = shop;

  // Markets that start with the phone send id and number in one event. The others send the shop's
  // numbers first, and the phone only once step 2 is reached.
  if (flow.current.isPhoneFirst) {
    const rules = phoneFirstRules(CountrySiteId[market], validationTexts);
    // The events bypass the forms, so the forms' own rules are asked here whether a user could
    // have typed these values.
    expect([rules.id.check(taxId), rules.phoneNumber.check(mobile)]).toEqual([true, true]);
    // Cutting the id to the length the rules allow must change nothing: with a length of 8, an id
    // of nine digits would lose its last one and fail.
    expect(taxId.slice(0, rules.id.length)).toBe(taxId);
    act(() => flow.current.send({ type: 'pairEntered', values: { id: taxId, phoneNumber: mobile } }));
  } else {
    const rules = identityRules(CountrySiteId[market], validationTexts);
    // Thailand pairs the customer id with an invoice number; the other markets on this path pair
    // the tax id with the customer id.
    const [personalId, second] = market === 'Thailand' ? [storeId, invoiceNumber] : [taxId, storeId];
    if (market !== 'Chile')
      expect([rules.personalId.check(personalId), rules.second.check(second)]).toEqual([true, true]);
    const values = { personalId, sapNumber: storeId, invoiceNumber };
    act(() => flow.current.send({ type: 'identityEntered', values }));
    await waitFor(() => expect(flow.current.registrationStep).toBe(2));
    act(() => flow.current.send({ type: 'phoneEntered', phone: mobile }));
  }
  await waitFor(() => expect(flow.current.codeSentTo).toBe('phone'));
  // No dialog is rendered, so the test plays its part: it has the code checked through the store's
  // API, and only then reports success with onVerified.
  await act(() => app.dispatchApi(checkPhoneCode, { mobile, code: lastCode(site) }));
  act(() => flow.current.phoneDialog.onVerified());
  await waitFor(() => expect(flow.current.storeList[0]?.storeId).toBe(storeId));
  act(() => flow.current.send({ type: 'detailsEntered', details: { name: 'Ada', surname: 'Paz' } }));

  // Resolves to what the password form would be told: true for a new account, a code such as '128'
  // when the password itself is refused, and false for another refusal, which the flow shows as a
  // popup.
  const create = async (password = 'Crisps2025!') => {
    let answer: unknown;
    await act(async () => {
      answer = await flow.current.passwordForm.onCreatePassword({ password });
    });
    return answer;
  };
  return { ...app, create };
}

/**
 * Markets that are not listed here land on 'OnBoarding'.
 */
const landings: Partial<Record<Market, string>> = { Chile: 'WelcomePoints', Argentina: 'bottomTab' };

// Mexico runs on another hook, and Russia does not sign the newcomer in at once, so both have
// tests of their own.
test.each(markets.filter(market => market !== 'Mexico' && market !== 'Russia'))(
  '%s: a newcomer arrives signed in',
  async market => {
    const { create, store, shop } = await reachPassword(market);
    expect(await create()).toBe(true);
    // The form's answer does not prove that the landing page is open, hence the wait.
    await waitFor(() => expect(opened()).toBe(landings[market] ?? 'OnBoarding'));

    const { user, global, store: stores } = store.getState();
    expect(user.userDetail?.customers).toMatchObject({ firstName: 'Ada', lastName: 'Paz', phone: shop.mobile });
    expect([user.loginstatus, global.loading, stores.currentStore.storeId]).toEqual([true, false, shop.storeId]);
    expect(user.userRewardPoints).toBe(500);
    if (market === 'Turkey') {
      // The comparison covers the order of the accepted terms as well as their number.
      const ids = user.userDetail?.customers.termsAccepted?.map(({ contentId }) => contentId);
      expect(ids).toEqual(['terms-and-conditions', 'privacy-policy', 'gdpr', 'owner-outlet-confirmation']);
    }
  },
);

test('Russia: the account waits for the check of its papers', async () => {
  const { create, flow, store, site, shop } = await reachPassword('Russia');
  await create();
  await waitFor(() => expect(flow.current.popup).toEqual({ kind: 'enrolment' }));
  expect(site.world.users.at(-1)?.enrolment).toEqual({ [shop.taxId]: 'In Progress' });
  // The account exists, but there is neither a session nor a change of screen until the papers are
  // checked.
  expect([store.getState().user.loginstatus, opened()]).toEqual([false, undefined]);
});

test('the form hears of a refused password alone, and who has several shops chooses one', async () => {
  const { create, flow, site, unmount } = await reachPassword('Spain', 2);
  expect(await create('Password123')).toBe('128');
  // A copy is needed, because clear() empties the very map that the site holds. Without its codes
  // the site refuses the account with '112', and putting the copy back lets the next attempt
  // succeed.
  const code = new Map(site.world.codes);
  site.world.codes.clear();
  // False tells the form that the password is not to blame; the code goes to the popup instead.
  expect(await create()).toBe(false);
  await waitFor(() => expect(flow.current.popup).toEqual({ kind: 'failure', code: '112' }));

  site.world.codes = code;
  expect(await create()).toBe(true);
  // The screen goes away right after the account is made, and the choice of a shop must open all
  // the same.
  unmount();
  await waitFor(() =>
    expect(navigateToScreen).toHaveBeenCalledWith('StoreSelection', { redirectedFrom: 'Registration' }),
  );
});

test("who has several shops and is not asked for one gets the default one: its blocks, and not the last user's basket", async () => {
  const { create, site, store, shop } = await reachPassword('Chile', 2);
  // Leftovers of a former user, a current shop and a note on the order, which the sign-in has to
  // replace.
  act(() => {
    store.dispatch(setCurrentStore({ storeId: 'of the last user' }, null));
    store.dispatch(setOrderNote('Ring twice'));
  });
  const [first] = site.world.newcomers[2]?.stores ?? [];
  // The flow has already fetched its list of shops by now, so a 'yes' at the end can only come
  // from shops that were loaded again after the sign-in.
  if (first) first.creditBlock = 'yes';
  await create();
  await waitFor(() => expect(opened()).toBe('WelcomePoints'));
  const { stores, currentStore, currentStoreId } = store.getState().store;
  expect([stores.length, currentStore.storeId, currentStore.creditBlock]).toEqual([5, shop.storeId, 'yes']);
  expect([currentStoreId, store.getState().productCart.orderNote]).toEqual([shop.storeId, undefined]);
});

test.each(['identity/api/v1/authn', 'main-v2/account'])(
  'when %s fails, the new user is led to the log-in',
  async path => {
    const { create, site, store } = await reachPassword('Colombia');
    // The fault is set after reachPassword, so the earlier steps run undisturbed and only what
    // create() starts can meet it. Whichever call fails, no token and no loading state may remain.
    site.faults = [{ path, kind: 'fail', status: 500 }];
    await create();
    await waitFor(() => expect(opened()).toBe('Login'));
    const { user, global } = store.getState();
    expect([user.loginstatus, global.loading, accessToken.get()]).toEqual([false, false, null]);
  },
);

describe('Mexico', () => {
  const person = {
    firstName: 'Ada',
    secondName: 'Paz',
    secondLastName: 'Luna',
    isTermsConditionsChecked: true,
    isPrivacyPolicyChecked: true,
    isEmailNotificationsChecked: false,
    isNewsletterChecked: false,
  };

  // Brings the Mexican wizard to a confirmed shop and returns prove(), which a test calls once for
  // each code it expects.
  async function confirmStore(signInOption: 'Phone' | 'Email' | 'Google') {
    const app = await open('Mexico', useMexicoRegistration);
    const { flow, shop, site } = app;
    // Google adds neither phone nor mail address here, since the account supplies the identity.
    const name = { Phone: { phone: shop.mobile }, Email: { email: 'ada@mail.test' }, Google: {} }[signInOption];
    const values = { customerId: shop.storeId, ...name };
    act(() => flow.current.send({ type: 'optionChosen', signInOption }));
    act(() => flow.current.send({ type: 'customerEntered', values }));
    // The address appears only after the customer id was looked up, and the confirmation is the
    // answer to it.
    await waitFor(() => expect(flow.current.popup?.kind).toBe('storeAddress'));
    act(() => flow.current.send({ type: 'storeConfirmed', values }));

    // Stands in for the code dialog. It asks for a code only where the dialog is told to, because
    // an extra request would add a message and the test by option compares the whole outbox.
    async function prove() {
      await waitFor(() => expect(flow.current.codeDialog.startVerificationFlow).toBe(true));
      await act(async () => {
        const { actions, isCallGenerateCode, onCloseModal, onVerified } = flow.current.codeDialog;
        if (isCallGenerateCode) await actions.send();
        expect(await actions.verify(lastCode(site))).toBe(true);
        // Closing comes before the report of success, so the flow must cope with that order.
        onCloseModal();
        onVerified();
      });
    }
    return { ...app, prove };
  }

  // By phone one code is enough, as the number given later is the one already proved. By mail the
  // address is proved first and the phone after the personal details.
  test.each([
    ['Phone', ['5512345909']],
    ['Email', ['ada@mail.test', '5512345909']],
  ] as const)('by %s', async (option, codesTo) => {
    const { flow, prove, site, store, shop } = await confirmStore(option);
    await prove();
    act(() => flow.current.send({ type: 'userInfoEntered', values: { ...person, phone: shop.mobile } }));
    if (option === 'Email') await prove();
    await act(() => flow.current.passwordForm.onCreatePassword({ password: 'Crisps2025' }));
    await waitFor(() => expect(opened()).toBe('WelcomePoints'));
    await waitFor(() => expect(store.getState().customerService.IDPV).toEqual(expect.any(String)));
    expect(site.outbox.map(({ to }) => to)).toEqual(codesTo);
    expect(store.getState().user).toMatchObject({ loginstatus: true, userRewardPoints: 500 });
  });

  test('a Google account that is refused leaves no token, and no session when the screen is left', async () => {
    const tokens = { access_token: "a stranger's" };
    // The browser's sign-in succeeds here, so the refusal comes from the registration's own
    // requests, which carry a token the site does not know.
    jest.spyOn(oidc, 'signInWithBrowser').mockResolvedValue({ ok: true, tokens, username: 'newcomer@google.test' });
    const clearTokens = jest.spyOn(oidc, 'clearTokens');
    const { flow, prove, store, unmount } = await confirmStore('Google');
    // An answer from Google alone must not store a token; that would amount to a session before
    // there is an account.
    expect(accessToken.get()).toBeNull();
    act(() => flow.current.send({ type: 'userInfoEntered', values: { ...person, phone: '5500000000' } }));
    await prove();
    await waitFor(() => expect(flow.current.popup).toEqual({ kind: 'genericFailure' }));
    expect([accessToken.get(), store.getState().global.loading]).toEqual([null, false]);
    unmount();
    expect(clearTokens).toHaveBeenCalledTimes(1);
  });
});
