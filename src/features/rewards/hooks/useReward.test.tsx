/** @jest-environment node */
import { asUser } from '@sandbox/access/asUser';
import { startSandbox } from '@sandbox/server';
import { settingsFor } from '@sandbox/settings';
import { translationsIn } from '@sandbox/world/translations/translations';
import { act, renderHook, waitFor } from '@testing-library/react-native';

import { RequestFailure, send } from '@/api/clients/send';
import { getCountryIdentifier, type Market, markets } from '@/config/markets';
import { getLoyaltyRewardsAction } from '@/features/rewards/loyaltyOffers';
import { setCurrentStore } from '@/features/session/stores/stores';
import { createReduxApi } from '@/state/calls/reduxApi';
import { accessToken } from '@/state/storage/accessToken';
import { appProviders } from '@/testing/appProviders';
import { createTestStore } from '@/testing/createTestStore';
import { setMarket } from '@/testing/setMarket';

import { useReward } from './useReward';
import { useRewardCart } from './useRewardCart';
import { useTopUpPaymentConfig } from './useTopUpPaymentConfig';

// Replaced by a mock so that a test can let chosen calls fail; RequestFailure and the rest stay
// real.
jest.mock('@/api/clients/send', () => ({ ...jest.requireActual('@/api/clients/send'), send: jest.fn() }));
/**
 * What start puts behind the mock, so that calls reach the sandbox unless a test says otherwise.
 */
const realSend: typeof send = jest.requireActual('@/api/clients/send').send;

/**
 * Jest lifts its mock calls above the other code and lets their factories use outer variables only
 * if the name begins with "mock".
 */
const mockRedirect = jest.fn();
jest.mock('@/hooks/navigation/useNavigate', () => ({ useNavigate: () => ({ RedirectToView: mockRedirect }) }));

const mockShowError = jest.fn();
jest.mock('@/state/popups/overlay', () => ({
  ...jest.requireActual('@/state/popups/overlay'),
  // The action is the mock itself, which the store runs as a thunk. This counts the errors that
  // were dispatched, not just created.
  showOverlayAction: () => mockShowError,
}));

let sandbox: Awaited<ReturnType<typeof startSandbox>>;

beforeAll(async () => {
  // The phone's own requests need its native side; the runtime keeps those of Node under this name.
  globalThis.fetch = Reflect.get(globalThis, 'originalfetch');
  // One sandbox serves all tests in turn; start resets the market's site before each use.
  sandbox = await startSandbox({ app: { folder: '.' } });
});
afterAll(() => sandbox.stop());

const request = { rewardType: 'All', order: 'asc', onlyInStock: false };
/**
 * The first two go into the bag as physical rewards, the third as a bonus product.
 */
const [kettle, television, giftBox] = [109, 116, 201];

/**
 * Brings up one market afresh: resets its site, signs in, fills a store and renders the reward
 * hooks on it. Changed flags are spread after the site's own and so win. The balance of 1250
 * points is what the expected top-up figures build on.
 */
async function start(market: Market, changedFlags: Record<string, string> = {}, permissions = 'CEDO') {
  // Undoes a loseCalls of an earlier test, whose failures would otherwise go on.
  jest.mocked(send).mockImplementation(realSend);
  mockShowError.mockClear();
  const site = sandbox.siteOf(market);
  site.reset();
  const settings = settingsFor(market, sandbox.address);
  setMarket(market, settings);
  const { TOKEN, STOREID: storeId } = asUser(site, sandbox.address);
  await accessToken.set(TOKEN ?? '');
  const country = getCountryIdentifier(settings.API_SITE_ID);
  const flags = Object.entries({ ...site.world.featureFlags, ...changedFlags });
  const store = createTestStore({
    global: {
      featureFlags: flags.map(([name, enable]) => ({ uid: `FF.${country}.${name}`, enable })),
      currentLanguage: 'en',
      translation: translationsIn('en'),
    },
    user: { loginstatus: true, userRewardPoints: 1250 },
    store: { currentStore: { storeId, permissions } },
  });
  const wrapper = appProviders(store);
  const { result } = await renderHook(() => ({ ...useReward(), ...useRewardCart() }), { wrapper });
  // Reads the result at the time of the call, so it uses the handlers of the latest render.
  const load = (options: Parameters<typeof result.current.getAllRewards>[0] = { request }) =>
    act(() => result.current.getAllRewards(options));
  // The item is built from an id and a type alone, with neither points nor stock, as nothing may
  // have been loaded yet.
  const add = (id: number, rewardType = 'Physical') =>
    act(() => result.current.handleAddToBasket({ id, item: result.current.getReward({ id, rewardType }) }));
  return { site, store, wrapper, result, load, add, storeId };
}

type App = Awaited<ReturnType<typeof start>>;

/**
 * Fails the calls whose address matches, as a lost network would, and lets the others through. It
 * lasts until the next start.
 */
function loseCalls(withAddress: RegExp) {
  jest
    .mocked(send)
    .mockImplementation(call =>
      withAddress.test(call.url) ? Promise.reject(new RequestFailure('Network Error')) : realSend(call),
    );
}

describe('a load with two rewards and a bonus reward in the bag', () => {
  const whole = [kettle, television, giftBox];

  // A case without "listed" expects that the store holds no list at all, which differs from an
  // empty list of 0.
  test.each<{
    name: string;
    run: (app: App) => unknown;
    bag: number[];
    listed?: number;
    errors?: number;
    isLoaded?: false;
  }>([
    { name: 'all in stock', run: ({ load }) => load(), bag: whole, listed: 19 },
    {
      name: 'one sold out',
      // Changes the sandbox's own data before the load. The kettle leaves the bag but stays in the
      // list of 19, since sold-out rewards are still shown.
      run({ site, load }) {
        for (const reward of site.world.rewards.catalogue) if (reward.id === kettle) reward.stock = 0;
        return load();
      },
      bag: [television, giftBox],
      listed: 19,
    },
    {
      name: 'the main request fails',
      // Matches the type in the main request. A failed load says nothing about stock, so the bag
      // must stay as it is.
      run: ({ load }) => {
        loseCalls(/All/);
        return load();
      },
      bag: whole,
      listed: 0,
      errors: 1,
      isLoaded: false,
    },
    {
      name: 'the bonus request fails',
      // Two of the 19 rewards are bonus ones, hence 17. The gift box stays in the bag because its
      // stock is unknown, and the load still counts as done.
      run: ({ load }) => {
        loseCalls(/Bonus/);
        return load();
      },
      bag: whole,
      listed: 17,
      errors: 1,
    },
    {
      name: 'an empty catalogue',
      // An empty answer is a success, unlike a failure: it clears the bag and reports no error.
      run({ site, load }) {
        Object.assign(site.world.rewards, { catalogue: [], bonusRewards: [] });
        return load();
      },
      bag: [],
      listed: 0,
    },
    {
      name: 'a filter, started after a whole load',
      // Both loads start together, without waiting for the first. The filter's 5 rewards are what
      // is listed, but they must not be taken for the whole catalogue and cost the bag its lines.
      run: ({ result: { current } }) =>
        act(() =>
          Promise.all([
            current.getAllRewards({ request }),
            current.getAllRewards({ request: { rewardType: 'Product,Visa Card', onlyInStock: true } }),
          ]),
        ),
      bag: whole,
      listed: 5,
    },
    {
      name: 'an answer after a change of store',
      run: ({ site, store, result, storeId }) =>
        act(() => {
          // With an empty catalogue the late answer would clear the bag if it were applied, so a
          // whole bag proves that it was dropped.
          site.world.rewards.catalogue = [];
          const load = result.current.getAllRewards({ request });
          store.dispatch(setCurrentStore({ storeId: 'another' }, storeId));
          return load;
        }),
      bag: whole,
      isLoaded: false,
    },
  ])('$name', async ({ run, bag, listed, errors = 0, isLoaded = true }) => {
    const app = await start('Poland');
    await app.add(kettle);
    await app.add(television);
    await app.add(giftBox, 'Bonus Products');
    await run(app);
    const { reward, rewardCart } = app.store.getState();
    expect(rewardCart.rewardsData.map(({ id }) => id)).toEqual(bag);
    // The filter's list if there is one, otherwise the whole catalogue.
    expect((reward.filtered ?? reward).rewards?.length).toBe(listed);
    expect(reward.isCatalogueLoaded).toBe(isLoaded);
    expect(mockShowError).toHaveBeenCalledTimes(errors);
  });
});

test('the first load prices the bag with the conversion value that it brings; only the bonus request asks for the alert', async () => {
  const { site, store, load, add } = await start('Turkey');
  await add(television);
  await load({ request: { ...request, showAlert: true } });
  const { reward, rewardCart } = store.getState();
  // The line was added before the load, without a price, so these figures can only come from
  // pricing it again afterwards.
  expect(rewardCart.rewardsData[0]?.item).toMatchObject({ topUpPoints: 1250, topUpAmount: 231 });
  expect(reward.rewards?.[0]?.id).toBe(giftBox);
  expect(reward.bonusRewards.zorOrderCount).toBe(2);
  // The queries must match field by field, so an alert in the main request would fail here. Their
  // order does not matter.
  expect(site.log.map(({ query }) => query)).toEqual(
    expect.arrayContaining([
      { rewardType: 'All', order: 'asc', onlyInStock: 'false' },
      { rewardType: 'Bonus Products', showAlert: 'true' },
    ]),
  );
});

test.each(markets)('%s has a catalogue with two rewards sold out', async market => {
  const { store, load } = await start(market);
  await load();
  const rewards = store.getState().reward.rewards ?? [];
  // Distinct ids are counted, so a repeated reward cannot make up the number.
  expect(new Set(rewards.map(({ id }) => id)).size).toBeGreaterThanOrEqual(15);
  expect(rewards.filter(({ inStock }) => !inStock)).toHaveLength(2);
});

// Without a code all five offers come; "true" and "false" split them into two groups that do not
// overlap.
test.each([
  [null, [301, 302, 303, 304, 305]],
  ['true', [301, 302, 305]],
  ['false', [303, 304]],
])("Chile's offers with code=%s", async (code, ids) => {
  const { dispatchApi } = createReduxApi((await start('Chile')).store);
  const offers = await dispatchApi(getLoyaltyRewardsAction, { rewardType: 'Loyalty', code, plainText: true });
  expect(offers?.map(({ id }) => id)).toEqual(ids);
});

// The flag holds an address, so the plain value "true" does not turn the top-up on, and neither
// does an address in Spain.
test.each([
  ['Turkey', 'https://pay.test/', true],
  ['Turkey', 'true', false],
  ['Turkey', '', false],
  ['Spain', 'https://pay.test/', false],
] as const)('the top-up in %s with the page "%s": %s', async (market, page, enabled) => {
  const { result } = await start(market, { 'YourRewards.TopUpPaymentWebviewURL': page });
  expect(result.current.topUpPaymentConfig.enabled).toBe(enabled);
});

test('a change of the bag draws nothing again that only changes it or reads the top-up settings', async () => {
  const { wrapper, add } = await start('Turkey');
  const drawn = jest.fn();
  // A second hook on the same providers, so the change made through the first one reaches the
  // store it reads.
  await renderHook(() => drawn(useRewardCart(), useTopUpPaymentConfig()), { wrapper });
  // Forgets the first drawing, which is bound to happen.
  drawn.mockClear();
  await add(kettle);
  expect(drawn).not.toHaveBeenCalled();
});

test.each([
  ['CE', true],
  ['CEDO', false],
])('a store with the rights %s is told by how much it passes the limit', async (permissions, removeOrderCTA) => {
  const { result, load } = await start('Russia', {}, permissions);
  // The limit is worked out from the loaded reward state, so the load has to come first.
  await load();
  await act(() => expect(result.current.handleRedeemReward(1250)).toBe(false));
  await waitFor(() => expect(result.current.showOverlayModal).toBe(true));
  expect(result.current.description).toMatch(/25\.00 above.*20%/);
  expect(result.current.blockFactor.removeOrderCTA).toBe(removeOrderCTA);
  // "Close" replaces the way to the rewards only where the order button is dropped, here for CE.
  expect(result.current.blockFactor.ctaTranslation.rewardsBtnTitle === 'Close').toBe(removeOrderCTA);
});

// Covers the branch for a flag that is off; the link names tab, screen and inner screen, as the
// Rewards tab may not be mounted yet.
test('without a help page, "show more" closes the popup and leads into the Rewards tab', async () => {
  const { result } = await start('Spain', { 'Profile.NeedHelpRequired': 'false' });
  await act(() => result.current.handleShowEarnRewardsModal());
  await act(() => result.current.handleRedirectToShowMore());
  expect(result.current.showEarnRewardsPopUp).toBe(false);
  expect(mockRedirect).toHaveBeenCalledWith('RewardsTab', { screen: 'Rewards', params: { screen: 'Target' } });
});
