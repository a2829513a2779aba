/*
 * Drives the reward pages through a real navigator and store, from the bag to the placed order,
 * with the back end's answers and the clock under the tests' control. open renders the catalogue
 * over a prepared bag and returns readers for the requests, the bag and the error overlay.
 * checkOut and acceptTerms then bring the flow to the point where the order can be sent. Timers
 * are faked before each test, so delayed work waits until pass moves the clock.
 */
import { NavigationContainer } from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { translationsIn } from '@sandbox/world/translations/translations';
import { act, fireEvent, render, screen, within } from '@testing-library/react-native';
import { DeviceEventEmitter } from 'react-native';

import type { RouteParameters } from '@/config/routes/routeParameters';
import { modalViews, views } from '@/config/routes/views';
import { RewardProofView } from '@/features/rewards/views/RewardProofView';
import { RewardsCatalogue } from '@/features/rewards/views/RewardsCatalogue';
import { session } from '@/features/session/session';
import { goTo } from '@/hooks/navigation/goTo';
import { navigationRef } from '@/hooks/navigation/navigationRef';
import { pages } from '@/navigation/pages';
import { StorageService } from '@/state/storage/StorageService';
import { answerCalls } from '@/testing/answerCalls';
import { appProviders } from '@/testing/appProviders';
import { createTestStore } from '@/testing/createTestStore';
import { InSafeArea } from '@/testing/InSafeArea';
import { setMarket } from '@/testing/setMarket';

import { PlaceRewardOrderView } from './PlaceRewardOrderView';

// Only send is replaced; the module's other exports stay real. Jest hoists this call above the
// imports, so the views are loaded with the mocked send.
jest.mock('@/api/clients/send', () => ({ ...jest.requireActual('@/api/clients/send'), send: jest.fn() }));

const Stack = createNativeStackNavigator<RouteParameters>();
const translation = translationsIn('en');
const shop = { storeId: '100', default: true, permissions: 'CEDO', addresses: { city: 'Gdynia' } };
/**
 * Its city differs from the shop's, so the 'Sopot' expected in soldTo proves that the order
 * carries this address and not the one in Gdynia.
 */
const home = { name: 'Ana', city: 'Sopot', position: 0 };
const reward = (id: number, points: number) => ({
  id,
  points,
  rewardType: 'physical',
  taxRate: 0,
  pointsDisplay: '',
  topUpPoints: 0,
  topUpAmountDisplay: '',
});

/**
 * Runs the faked timers inside act and lets promises settle between them, so React has applied the
 * resulting updates by the time a test looks at the screen.
 */
const pass = (milliseconds = 1000) => act(() => jest.advanceTimersByTimeAsync(milliseconds));
/**
 * The query variant returns an empty list where the get variant would throw, so absence can be
 * checked too.
 */
const has = (id: string) => screen.queryAllByTestId(id).length > 0;
/**
 * More than one element may carry the ID, and the first is taken. The fallback to screen.root
 * serves the type alone, since getAllByTestId throws when it finds nothing.
 */
const orderButton = () => screen.getAllByTestId('place_reward_Order_Button')[0] ?? screen.root;

/**
 * Looks up each ID only after the press before it has had a second to take effect, so a later ID
 * may belong to something that an earlier press opens.
 */
async function press(...ids: string[]) {
  for (const id of ids) {
    fireEvent.press(screen.getAllByTestId(id)[0] ?? screen.root);
    await pass();
  }
}

/** A bag with a kettle for 100 points, of a store that has 150. */
async function open(answers: Parameters<typeof answerCalls>[0] = {}, limit = {}) {
  setMarket('Poland');
  // These answers let an order succeed. A test's own answers are spread last, so they replace the
  // entry with the same key and leave the others.
  const backEnd = answerCalls({
    'auth/generateCode': [200, { success: true }],
    'auth/verifyCode': [200, { success: true }],
    'points/100': [200, { points: 50 }],
    rewards: [200, { items: [{ id: 1, points: 100, inStock: true, rewardType: 'physical' }] }],
    'POST order': [200, { Internal: [{ orderId: 7, orderNumber: 7 }] }],
    ...answers,
  });
  // The bag takes 100 of 150 points, which leaves 50: just enough for reward 2 or 3, but not for a
  // second unit of reward 1. limit is spread last into the reward slice, so a test can replace the
  // catalogue or add limits.
  const store = createTestStore({
    global: { translation, currentLanguage: 'en' },
    user: {
      loginstatus: true,
      userDetail: { customers: { id: '1', userId: '501234101', contact: [shop], customAddresses: [home] } },
      userRewardPoints: 150,
      userRewardPointsCalled: true,
    },
    store: { currentStore: shop, currentStoreId: '100', allStores: [shop] },
    reward: { isCatalogueLoaded: true, rewards: [reward(2, 50), { ...reward(3, 50), rewardType: 'cash' }], ...limit },
    rewardCart: { rewardsData: [{ id: 1, item: reward(1, 100), quantity: 1 }], rewardCartType: 'physical' },
  });
  const Providers = appProviders(store);
  // The screens that render null are mere destinations, so tests recognise them by the name of the
  // current route.
  render(
    <InSafeArea>
      <Providers>
        <NavigationContainer ref={navigationRef}>
          <Stack.Navigator {...pages} screenOptions={{ headerShown: false }}>
            <Stack.Screen name="RewardsCatalogue" component={RewardsCatalogue} />
            <Stack.Screen name="RewardDetails" component={RewardProofView} />
            <Stack.Screen name="PlaceRewardOrder" component={PlaceRewardOrderView} />
            <Stack.Screen name={views.MainTab}>{() => null}</Stack.Screen>
            <Stack.Screen name="YourRewardsView">{() => null}</Stack.Screen>
            <Stack.Screen name={modalViews.notificationModalView}>{() => null}</Stack.Screen>
          </Stack.Navigator>
        </NavigationContainer>
      </Providers>
    </InSafeArea>,
  );
  await pass();
  // These are functions so that they read the store and the mock when called. A value taken here
  // would show only the state right after opening.
  return {
    isErrorShown: () => store.getState().overlay.showOverlay,
    // flatMap removes one level of nesting, so data is wrapped in a list. The body of an order is
    // itself a list, and without the wrapper its entries would be mixed with those of other
    // requests.
    sent: (path: string) =>
      backEnd.mock.calls.flatMap(([{ method, url, data }]) => (`${method} ${url}` === path ? [data] : [])),
    // Gives quantity before ID, so '1 of 2' means one unit of reward 2.
    bag: () => store.getState().rewardCart.rewardsData.map(({ id, quantity }) => `${quantity} of ${id}`),
  };
}

/** From the bag to the order's summary, with the code that comes by phone. */
async function checkOut() {
  // The first press opens the bag and the second starts the checkout, after which the field for
  // the code is on the screen.
  await press('vw_reward_bag', 'vw_checkout_btn');
  fireEvent.changeText(screen.getByTestId('txt_default_number_input_field_code'), '123456');
  await pass();
  fireEvent.press(screen.getByText('Confirm'));
  await pass();
}

async function acceptTerms() {
  for (const box of screen.getAllByTestId('checkbox_text_terms_and_conditions')) fireEvent.press(box);
  await pass();
}

beforeEach(async () => {
  // What got no answer in one test would be held back in the next.
  await StorageService.clearLocalStorage();
  // Faked only after the storage is cleared, so that the awaited clearing does not depend on a
  // clock that nobody moves.
  jest.useFakeTimers({ doNotFake: ['performance'] });
});
afterEach(() => jest.useRealTimers());

test('a reward is ordered after its code and its terms, once for two taps', async () => {
  const { sent, bag } = await open();
  await checkOut();
  expect(sent('POST auth/verifyCode')).toMatchObject([{ code: '123456' }]);
  expect(orderButton()).toBeDisabled();
  await acceptTerms();
  const button = orderButton();
  // Both taps fall into one act, so React does not render between them. The second still meets the
  // button as enabled, and the order must be held to one by something other than its disabled
  // look.
  act(() => {
    fireEvent.press(button);
    fireEvent.press(button);
  });
  await pass();
  // A single entry stands for a single request, although the button was tapped twice.
  expect(sent('POST order')).toMatchObject([
    [{ totalPoints: 100, cartItems: [{ id: 1, quantity: 1 }], soldTo: { city: 'Sopot' } }],
  ]);
  expect(bag()).toEqual([]);
  await press('confirmation_modal_try_again');
  expect(navigationRef.getCurrentRoute()?.name).toBe('YourRewardsView');
});

test('a refused order is told, keeps the bag, and leads back to the rewards', async () => {
  const { sent, bag, isErrorShown } = await open({ 'POST order': [400, { errorCode: '460' }] });
  await checkOut();
  await acceptTerms();
  fireEvent.press(orderButton());
  await pass();
  // One request went out, the bag still holds its unit, and the general error overlay stays away
  // because the refusal has its own message.
  expect([sent('POST order').length, bag(), isErrorShown()]).toEqual([1, ['1 of 1'], false]);
  await press('vw_clear_all_no_cmp_reward_order_summary');
  expect(navigationRef.getCurrentRoute()?.name).toBe(views.MainTab);
});

test('a refusal that comes under a message waits for its end, and leads nobody along who goes elsewhere', async () => {
  const refusal = 'vw_clear_all_no_cmp_reward_order_summary';
  const { isErrorShown } = await open({ 'POST order': [400, { errorCode: '460' }] });
  await checkOut();
  await acceptTerms();
  fireEvent.press(orderButton());
  // The modal opens right after the tap, before the clock moves, so the refusal arrives while the
  // order page is covered.
  act(() => navigationRef.dispatch(goTo(modalViews.notificationModalView)));
  await pass();
  expect([has(refusal), isErrorShown()]).toEqual([false, false]);
  act(() => navigationRef.goBack());
  await pass();
  expect(has(refusal)).toBe(true);

  // Leaves with the refusal still showing. Its message must not drag the user from the new page to
  // the main tab; only after returning does the back button lead there.
  act(() => navigationRef.navigate('YourRewardsView'));
  await pass();
  expect(navigationRef.getCurrentRoute()?.name).toBe('YourRewardsView');
  act(() => navigationRef.goBack());
  await pass();
  act(() => DeviceEventEmitter.emit('hardwareBackPress'));
  expect(navigationRef.getCurrentRoute()?.name).toBe(views.MainTab);
});

// The reward list and the order list fail as well, so any reload after the failed order fails too.
// The order's own message must remain the only one.
test('a failure is told once, though nothing can be loaded after it either', async () => {
  const { sent, isErrorShown } = await open({ 'POST order': [503], 'GET order': [503], rewards: [503] });
  await checkOut();
  await acceptTerms();
  fireEvent.press(orderButton());
  await pass();
  expect([sent('POST order').length, has('vw_clear_all_no_cmp_reward_order_summary')]).toEqual([1, true]);
  expect(isErrorShown()).toBe(false);
});

// The columns after the title say whether the first order turns up in the list, which number is
// chosen on the second try, how many orders that try sends, and whether the explanation is shown.
// The first try uses 501234102 in each row.
test.each([
  ['that arrived, the same is found', true, '501234102', 0, false],
  ['that arrived, cash to another number is not sent, and why is told', true, '501234103', 0, true],
  ['that did not arrive, cash to another number is sent', false, '501234103', 1, false],
])('after cash without an answer %s', async (_, hasArrived, userSelectedPhoneNumber, count, isExplained) => {
  // Goes straight to the order page with a vendor and a number, without passing through the bag
  // and its code.
  const show = async (phone: string) => {
    act(() => navigationRef.navigate('PlaceRewardOrder', { vendorId: 'Kiosk', userSelectedPhoneNumber: phone }));
    await pass();
  };
  // A 502 does not tell whether the order was taken, so the bag is expected to stay as it was
  // after the first try.
  const { sent, bag } = await open({ 'POST order': [502], 'GET order': [200, { orders: [] }] });
  await show('501234102');
  await acceptTerms();
  await press('place_reward_Order_Button');
  expect([sent('POST order').length, bag()]).toEqual([1, ['1 of 1']]);
  await press('vw_clear_all_no_cmp_reward_order_summary');

  // Carries the same reward and quantity as the bag and the present time, which lets it pass for
  // the order that got no answer.
  const arrived = { id: 7, orderNumber: 7, orderDate: new Date().toISOString(), items: [{ id: 1, quantity: 1 }] };
  // The count starts afresh with these answers: the last row expects 1, although two orders have
  // gone out by then.
  answerCalls({
    'POST order': [200, { Internal: [{ orderId: 8, orderNumber: 8 }] }],
    'GET order': [200, { orders: hasArrived ? [arrived] : [] }],
  });
  await show(userSelectedPhoneNumber);
  await press('place_reward_Order_Button');
  expect([sent('POST order').length, bag()]).toEqual([count, []]);
  expect(screen.queryByText(/goes where you first chose/) !== null).toBe(isExplained);
});

test('an order that is refused with its session is told of where the renewal leads', async () => {
  const { isErrorShown } = await open({ 'POST order': [401] });
  await checkOut();
  await acceptTerms();
  // The promise's executor runs at once and puts resolve in here, so the test decides when the
  // renewal ends. The empty function only gives the variable a value before that.
  let endRenewal = () => {};
  jest.spyOn(session, 'refusalsAnswered').mockReturnValueOnce(new Promise(resolve => (endRenewal = resolve)));
  fireEvent.press(orderButton());
  await pass();
  // The user is moved to the main tab while the refused order still waits for the renewal. Once
  // that ends, the error has to show there through the overlay.
  act(() => navigationRef.reset({ index: 0, routes: [{ name: views.MainTab }] }));
  endRenewal();
  await pass();
  expect([navigationRef.getCurrentRoute()?.name, isErrorShown()]).toEqual([views.MainTab, true]);
});

// The bag's 100 points lie above 20 percent of the balance, which is 30, and above one currency
// unit at 50 points. The presses are written out because checkOut would look for a code field that
// never appears.
test('a bag above the limit asks for no code', async () => {
  const { sent } = await open(
    {},
    { maxRedeemableRewardPercent: 20, maxRedeemableCurrency: 1, pointsPerCurrencyUnit: 50 },
  );
  await press('vw_reward_bag', 'vw_checkout_btn');
  expect(has('clear_all_popup_container_vw_block_factor_container')).toBe(true);
  expect(sent('POST auth/generateCode')).toEqual([]);
});

test('the bag takes no more than the balance, and its bin empties it', async () => {
  const { bag } = await open();
  // A second unit would bring the bag to 200 points against a balance of 150.
  await press('vw_reward_bag', 'circle_btn_reward_bag_increase_reward_quantity');
  expect(bag()).toEqual(['1 of 1']);
  await press('circle_btn_bin_1');
  expect(bag()).toEqual([]);
});

// Reward 2 costs only 10 points here, so two units would bring the bag to 120 of 150. The balance
// is therefore not what keeps the second unit out.
test('a double tap puts a reward into the bag once', async () => {
  const { bag } = await open({}, { rewards: [reward(2, 10)] });
  act(() => navigationRef.navigate('RewardDetails', { rewardId: 2 }));
  await press('vw_RewardDetail_AddToBag_btn', 'vw_RewardDetail_AddToBag_btn');
  expect(bag()).toEqual(['1 of 1', '1 of 2']);
});

test("a reward's page offers another try when the catalogue can't be had", async () => {
  await open({ rewards: [500] }, { isCatalogueLoaded: false, rewards: null });
  act(() => navigationRef.navigate('RewardDetails', { rewardId: 1 }));
  await pass();
  // The catalogue stays mounted beneath this page in the stack, so the queries are narrowed to the
  // page itself.
  const page = within(screen.getByTestId('vw_reward_proof_view_container_safe'));
  // The new answer has to be in place before the press, as the press is what loads the rewards
  // again.
  answerCalls({ rewards: [200, { items: [reward(1, 100)] }] });
  fireEvent.press(page.getByTestId('btn_browseProductBtn'));
  await pass();
  expect(page.queryByTestId('vw_RewardDetail_AddToBag_btn')).not.toBeNull();
});

// Reward 2 is physical like the bag and fills it up to exactly 150 points. Reward 3 is cash, so
// the bag keeps its two lines and an error shows.
test('a reward joins the bag from its own page, and one of another kind is refused', async () => {
  const { bag } = await open();
  const add = async (rewardId: number) => {
    act(() => navigationRef.navigate('RewardDetails', { rewardId }));
    await press('vw_RewardDetail_AddToBag_btn');
  };
  await add(2);
  expect(bag()).toEqual(['1 of 1', '1 of 2']);
  await add(3);
  expect([bag().length, has('clear_all_popup_container_vw_error_container')]).toEqual([2, true]);
});
