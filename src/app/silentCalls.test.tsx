/*
 * Plays whole journeys through the app against a fake back end and measures how long a loader
 * covers the screen when one call never gets an answer. Each entry of `roads` describes a journey
 * as data, and `go` mounts its screens, performs its steps under fake timers and reports the
 * longest cover, whether the end was reached and which addresses were called. The test first goes
 * a road with all its answers, then once more for each address that was called, with that one
 * silent.
 */
import 'react-native-gesture-handler/jestSetup';

import { createNavigationContainerRef, NavigationContainer } from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { translationsIn } from '@sandbox/world/translations/translations';
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import type { ComponentType } from 'react';
import { Pressable } from 'react-native';

import type { Market } from '@/config/markets';
import { EditProfileView } from '@/features/account/views/EditProfileView';
import { updateCartAction } from '@/features/basket/actions';
import { item, run, shop, shopAnswers } from '@/features/basket/testShop';
import { BasketView } from '@/features/basket/views/BasketView';
import { CatalogueLoading } from '@/features/catalogue/components/CatalogueLoading';
import { CatalogueContext, type CatalogueLoadingHandle } from '@/features/catalogue/hooks/loading/CatalogueContext';
import { CheckoutView } from '@/features/checkout/views/CheckoutView';
import { PointsBreakdownView } from '@/features/points/views/PointsBreakdownView';
import { TransferPointsView } from '@/features/points/views/TransferPointsView';
import { PlaceRewardOrderView } from '@/features/rewardOrders/views/PlaceRewardOrderView';
import { RewardOrderSummaryView } from '@/features/rewardOrders/views/RewardOrderSummaryView';
import { RewardCheckout } from '@/features/rewards/components/RewardCheckout';
import { useRewardCheckout } from '@/features/rewards/hooks/useRewardCheckout';
import { type Beneficiary, StorageService } from '@/state/storage/StorageService';
import { answerCalls } from '@/testing/answerCalls';
import { appProviders } from '@/testing/appProviders';
import { createTestStore } from '@/testing/createTestStore';
import { InSafeArea } from '@/testing/InSafeArea';
import { setMarket } from '@/testing/setMarket';

// Only `send` is replaced, so the rest of the client module runs as in the app.
jest.mock('@/api/clients/send', () => ({ ...jest.requireActual('@/api/clients/send'), send: jest.fn() }));

/** What the user does: press the first button with this id, or type into the field. */
type Step = string | { field: string; text: string };

/**
 * One journey as data. What the journeys share, such as the signed-in user, the shops and the
 * texts, is added by `go`.
 */
interface Road {
  market: Market;
  features?: string[];
  /**
   * Each entry becomes a feature flag with the market in its name:
   * `YourRewards.TermsConditionEnable` for Poland is sent as
   * `FF.Poland.YourRewards.TermsConditionEnable`.
   */
  switches?: Record<string, 'true' | 'false'>;
  /** By route; the first one opens. */
  screens: Record<string, ComponentType>;
  /**
   * Bodies by address, each sent with status 200. A method goes in front where one address serves
   * two purposes, as with `GET order` and `POST order`. Every address listed here must really be
   * called, or the test fails.
   */
  answers: Record<string, unknown>;
  /**
   * Fields of `user` are laid over the defaults in `go`, but a `store` or `global` given here
   * would be replaced by its own.
   */
  state?: Parameters<typeof createTestStore>[0];
  /** Of cash rewards; the device keeps it. */
  beneficiary?: Beneficiary;
  /**
   * Performed in order, each after the loader of the one before has gone or the measuring has
   * given up.
   */
  steps: Step[];
  /** What is shown at the end. */
  end: string;
  /** What the presses are for. These calls may take their minute. */
  own?: string[];
}

const Stack = createNativeStackNavigator();
const translation = translationsIn('en');
/**
 * The first shop is the current one, and the second gives a transfer somewhere to go. Both hold
 * 500 points, hence 480 and 520 in the answer to a transfer of 20.
 */
const stores = [1, 2].map(id => ({ storeId: String(id), name: `Shop ${id}`, permissions: 'CEDO', points: 500 }));
const account = {
  customers: {
    id: '7',
    firstName: 'Anna',
    lastName: 'Ruiz',
    contact: stores.map((store, place) => ({ ...store, default: place === 0 })),
  },
};

/**
 * The same reward is in the cart and in the answer of the back end. It costs 100 of the user's 500
 * points, which fits the 400 that the points call returns.
 */
const kettle = {
  id: 1,
  inStock: true,
  rewardType: 'physical',
  points: 100,
  taxRate: 0,
  pointsDisplay: '100',
  topUpPoints: 0,
  topUpAmountDisplay: '',
};

/**
 * A small screen in place of a full basket: the button and `RewardCheckout` must share one
 * `checkout`, so that a press reaches the dialogs that the component shows.
 */
function Bag() {
  const checkout = useRewardCheckout();
  return (
    <>
      <Pressable testID="check_out" onPress={checkout.handleCheckout} />
      <RewardCheckout checkout={checkout} onBrowse={() => {}} limitTestID="limit" />
    </>
  );
}

/**
 * Shared by both order journeys, which differ in market, features and answers but press the same
 * two buttons.
 */
const fromBasket = {
  screens: { Basket: BasketView, Checkout: CheckoutView },
  state: { productCart: run(shop, updateCartAction({ id: 'crisps', item: item('crisps'), quantity: 2 })) },
  steps: ['checkout_button', 'place_order_button'],
  end: 'confirm_order_modal_thank_you_text',
};

/**
 * The keys are read as part of the test's name, after "on the way to".
 */
const roads: Record<string, Road> = {
  'an order': {
    market: 'Spain',
    features: ['credit-management', 'free-goods-redemption'],
    switches: { 'Basket.RemoveMOVInSecondAndSubsequentOrders': 'true' },
    ...fromBasket,
    answers: {
      ...shopAnswers,
      'suggested-sku': { sku: [] },
      'order/credit': { credit: { available: 500, limit: 500 } },
      'order/delivery-data': { deliveryData: [{ moa: { orderCriteria: { criteriaMet: true } } }] },
      'order/deliveryEstimate': { internal: { deliveryDate: '2030-01-02', cutoffTime: '23:59' } },
      'order/rewardsEstimatedPoints': { pointsEarned: 4 },
      'GET order': { orders: [] },
      'POST order': { Internal: [{ orderId: '1', estimatedPoints: 12 }] },
    },
    own: ['POST order'],
  },
  'an order that the aggregation back end prepares': {
    market: 'Colombia',
    features: ['products-b2b-bff', 'bff-delivery-service', 'order-b2b-bff'],
    ...fromBasket,
    answers: {
      products: { products: [{ id: 'crisps', subCategoryId: '5', basePriceValue: 10, discount: {} }] },
      content: { data: [] },
      'suggested-sku': { sku: [] },
      'delivery-services': {
        deliveryDate: { deliveryDates: [{ orderCutOffTime: '2099-01-01T18:00:00Z', deliveryDate: '2099-01-02' }] },
        moa: { minAmount: 0 },
      },
      'order/rewardsEstimatedPoints': { pointsEarned: 4 },
      'GET order': { orders: [] },
      orders: { Internal: [{ orderId: '1', estimatedPoints: 12 }] },
    },
    own: ['orders'],
  },
  'a reward': {
    market: 'Poland',
    switches: { 'YourRewards.TermsConditionEnable': 'false' },
    screens: { Bag, PlaceRewardOrder: PlaceRewardOrderView },
    answers: {
      rewards: { items: [kettle] },
      'auth/generateCode': { success: true },
      'auth/verifyCode': { success: true },
      'POST order': { Internal: [{ orderId: '1', orderNumber: '1' }] },
      'points/1': { points: 400 },
    },
    state: { rewardCart: { rewardsData: [{ id: 1, item: kettle, quantity: 1 }], rewardCartType: 'physical' } },
    steps: [
      'check_out',
      { field: 'txt_default_number_input_field_code', text: '123456' },
      'pop_verify_default__btn_verify',
      'place_reward_Order_Button',
    ],
    end: 'place_reward_ConfirmationModalPopup',
    own: ['auth/generateCode', 'auth/verifyCode', 'POST order'],
  },
  'the choice of who pays a reward out': {
    market: 'Colombia',
    features: ['vendor-api-required'],
    screens: { RewardOrderSummary: RewardOrderSummaryView },
    answers: { vendorList: [{ vendorId: '7', name: 'Corner bank' }] },
    steps: [],
    end: 'vw_vendor_inner_container_7',
  },
  'the removal of who receives cash': {
    market: 'DominicanRepublic',
    switches: { 'YourRewards.AddNewBeneficiary': 'true' },
    screens: { RewardOrderSummary: RewardOrderSummaryView },
    answers: { account: { customers: { id: '1' } } },
    beneficiary: {
      beneficiaryPhone: '3001112233',
      beneficiaryName: 'Ana',
      beneficiaryIDType: '',
      beneficiaryTaxID: '',
    },
    steps: ['edit_beneficiary', 'vw_clear_all_yes_edit_profile_view'],
    end: 'RewardOrderAlternateBeneficiary_right_arrow_button',
  },
  'a transfer': {
    market: 'Spain',
    screens: { TransferPointsView },
    answers: {
      'points/1': { points: 500 },
      'points/transfer': { success: true, fromAccountPoints: 480, toAccountPoints: 520 },
    },
    steps: [{ field: 'transfer_points-input-field', text: '20' }, 'btn_transfer', 'vw_clear_all_no_transfer'],
    end: 'confirmation_modal_try_again',
    own: ['points/transfer'],
  },
  'a corrected name': {
    market: 'Spain',
    screens: { EditProfileView },
    state: { user: { userDetail: account } },
    answers: { 'GET account': account, 'PUT account': account },
    steps: [{ field: 'txt_input_field_name', text: 'Ana' }, 'btn_save_handle'],
    end: 'clear_all_popup_container_edit_profile_view_save_confirmation',
    own: ['PUT account'],
  },
  'the points history': {
    market: 'Spain',
    screens: { PointsBreakdown: PointsBreakdownView },
    answers: { 'activity/history/1': { data: [{ id: 1, type: 'target', points: 1 }], totalCount: 1 } },
    steps: [],
    end: 'vw_points_row',
  },
};

/**
 * The asynchronous form also lets promises settle between timers, without which answers would not
 * reach the screens while time moves on.
 */
const pass = (milliseconds: number) => act(() => jest.advanceTimersByTimeAsync(milliseconds));

/** Goes the whole road, with one call that never gets an answer. */
async function go(road: Road, silent?: string) {
  setMarket(road.market);
  const answers = Object.entries(road.answers).map(([address, body]) => [address, [200, body]] as const);
  // The silent address is spread last and so replaces its normal answer. Without one, nothing is
  // added and every call is answered.
  const backEnd = answerCalls({ ...Object.fromEntries(answers), ...(silent && { [silent]: 'silence' }) });
  const store = createTestStore({
    ...road.state,
    user: { loginstatus: true, paymentTypes: ['Cash'], userRewardPoints: 500, ...road.state?.user },
    store: { currentStore: stores[0], currentStoreId: '1', storeType: 'CEDO', allStores: stores, stores },
    global: {
      translation,
      currentLanguage: 'en',
      featureFlags: Object.entries(road.switches ?? {}).map(([name, enable]) => ({
        uid: `FF.${road.market}.${name}`,
        enable,
      })),
    },
  });
  const Providers = appProviders(store, road.features);
  // Written anew on each run, because the journey that removes the beneficiary would find none the
  // second time.
  StorageService.setLocalItem('beneficiaryDetail', road.beneficiary);
  // The context passes on the holder, not the handle, as `CatalogueLoading` fills it only when it
  // mounts. Screens must read `current` at the time of use.
  const catalogue = { current: null as CatalogueLoadingHandle | null };
  render(
    <InSafeArea>
      <Providers>
        <NavigationContainer ref={createNavigationContainerRef()}>
          <CatalogueContext value={catalogue}>
            <Stack.Navigator screenOptions={{ headerShown: false }}>
              {Object.entries(road.screens).map(([route, component]) => (
                <Stack.Screen key={route} name={route} component={component} />
              ))}
            </Stack.Navigator>
          </CatalogueContext>
          <CatalogueLoading ref={catalogue} />
        </NavigationContainer>
      </Providers>
    </InSafeArea>,
  );

  // Two signs count as cover: the loading flag in the store and a loading indicator that a screen
  // draws itself.
  const isCovered = () =>
    store.getState().global.loading || screen.queryAllByTestId('activity_indicator_gif').length > 0;
  let longest = 0;
  // The undefined step at the front stands for the opening of the first screen, so the calls that
  // it makes by itself are measured too.
  for (const step of [undefined, ...road.steps]) {
    // A target that is not there is passed over without an error, since a silent call may keep a
    // later button from ever appearing.
    const [target] = screen.queryAllByTestId(typeof step === 'object' ? step.field : (step ?? ''));
    if (target && typeof step === 'object') fireEvent.changeText(target, step.text);
    else if (target) fireEvent.press(target);
    // Gives the step time to start its calls, or the loader might not be up yet when it is first
    // looked for.
    await pass(100);
    let covered = 0;
    // `covered` counts seconds, while `pass` takes milliseconds. Time moves in steps of five
    // seconds, so a loader that goes after 12 seconds counts as 15. The limit of 200 ends the loop
    // for one that never goes.
    for (; isCovered() && covered < 200; covered += 5) await pass(5000);
    // The longest single wait counts, not the sum over all steps.
    longest = Math.max(longest, covered);
    await pass(1000);
  }
  // Has to be read before unmounting, which takes the screens away.
  const isAtEnd = screen.queryAllByTestId(road.end).length > 0;
  screen.unmount();
  // Brings each call into the form of the keys in `answers`, so that it can be handed back as
  // `silent`. The query is cut off, and the method is kept only where the road names it: a GET of
  // `order?page=1` becomes `GET order`, one of `vendorList` stays `vendorList`.
  const calls = backEnd.mock.calls.map(([{ method, url }]) => {
    const address = url.replace(/\?.*/, '');
    return `${method} ${address}` in road.answers ? `${method} ${address}` : address;
  });
  // An address that was called several times is listed once, and so costs one further run.
  return { longest, isAtEnd, calls: [...new Set(calls)] };
}

beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

test.each(Object.entries(roads))(
  'no call that keeps silent on the way to %s covers the app for long',
  async (_, road) => {
    // The run with all answers proves that the journey works. Without it, a road that stops early
    // would seem quick in every later run.
    const { isAtEnd, calls } = await go(road);
    expect(isAtEnd).toBe(true);
    expect(calls).toEqual(expect.arrayContaining(Object.keys(road.answers)));

    // Collects the seconds of every call that takes too long, so a failure names them all at once.
    // As time is counted in fives, 30 still passes and 35 does not; for the calls in `own` these
    // are 65 and 70.
    const tooLong: Record<string, number> = {};
    for (const call of calls) {
      // Whether the end is reached is not asked here, since a journey may rightly stop at a call
      // without an answer.
      const { longest } = await go(road, call);
      // A press and the screen that it opens wait one after the other.
      if (longest > (road.own?.includes(call) ? 65 : 30)) tooLong[call] = longest;
    }
    expect(tooLong).toEqual({});
  },
);
