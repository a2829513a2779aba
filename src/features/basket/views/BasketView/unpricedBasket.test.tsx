/*
 * Starts the basket while some catalogue answers fail or never come, then presses the checkout
 * button and checks where each press leads. The store, the view and the catalogue loader run for
 * real; the sending of calls, the header and the navigation are replaced. Time is faked, so the
 * seconds under the loader are counted by stepping the clock. Several presses in one case share
 * one start, and what a press leaves behind counts for the next.
 */
import { act, fireEvent, render, screen } from '@testing-library/react-native';

import { updateCartAction } from '@/features/basket/actions';
import { noCatalogue, nothingLoaded } from '@/features/basket/initialState';
import { item, run, shop, shopAnswers } from '@/features/basket/testShop';
import { CatalogueLoading } from '@/features/catalogue/components/CatalogueLoading';
import { CatalogueContext, type CatalogueLoadingHandle } from '@/features/catalogue/hooks/loading/CatalogueContext';
import { answerCalls } from '@/testing/answerCalls';
import { appProviders } from '@/testing/appProviders';
import { createTestStore } from '@/testing/createTestStore';
import { InSafeArea } from '@/testing/InSafeArea';
import { setMarket } from '@/testing/setMarket';

import { BasketView } from './BasketView';

/**
 * Jest lifts the mock calls above this constant and accepts outside names in them only if they
 * begin with "mock". The factory reads it inside useNavigation, thus at render time, when it has
 * its value.
 */
const mockNavigation = { dispatch: jest.fn(), isFocused: jest.fn(() => true) };
// The rest of the module stays real; only send is swapped, which answerCalls is there to serve.
jest.mock('@/api/clients/send', () => ({ ...jest.requireActual('@/api/clients/send'), send: jest.fn() }));
jest.mock('@/components/organisms/Header', () => ({ Header: () => null }));
jest.mock('@react-navigation/native', () => ({
  ...jest.requireActual('@react-navigation/native'),
  useNavigation: () => mockNavigation,
  useIsFocused: () => true,
}));

type Answers = Parameters<typeof answerCalls>[0];
type Address = keyof typeof shopAnswers;

/**
 * Puts the status 200 before each body, so that an address with body b answers [200, b].
 */
const good: Answers = Object.fromEntries(Object.entries(shopAnswers).map(([address, body]) => [address, [200, body]]));
/**
 * The failures are spread last and so replace the good answers of the same addresses; the other
 * addresses go on answering.
 */
const failing = (...addresses: Address[]): Answers => ({
  ...good,
  ...Object.fromEntries(addresses.map(address => [address, [500]])),
});
const silent = (address: Address): Answers => ({ ...good, [address]: 'silence' });

/**
 * Moves the clock and lets promises settle inside act, so that the updates have reached the screen
 * before the next line looks at it.
 */
const pass = (milliseconds = 0) => act(() => jest.advanceTimersByTimeAsync(milliseconds));
const isCovered = () => screen.queryAllByTestId('activity_indicator_gif').length > 0;

/** The basket of the last run, at a start of the app. */
async function start(answers: Answers) {
  setMarket('Spain');
  answerCalls(answers);
  const kept = run(shop, updateCartAction({ id: 'crisps', item: item('crisps'), quantity: 2 }));
  // The basket is taken over from the earlier run, but its catalogue data and the marks of what
  // has loaded are reset, so everything must be fetched again.
  const store = createTestStore({
    user: { loginstatus: true },
    store: { currentStore: { storeId: '100', permissions: 'CEDO' }, currentStoreId: '100', storeType: 'CEDO' },
    productCart: {
      ...kept,
      extraData: noCatalogue,
      dataLoaded: nothingLoaded,
    },
  });
  // The view and the loader meet through this ref: CatalogueLoading fills it, and the checkout
  // code reads it from the context.
  const catalogue = { current: null as CatalogueLoadingHandle | null };
  render(
    <InSafeArea>
      <CatalogueContext value={catalogue}>
        <BasketView />
      </CatalogueContext>
      <CatalogueLoading ref={catalogue} />
    </InSafeArea>,
    { wrapper: appProviders(store) },
  );
  await pass(6000);

  return {
    /** Seconds under the loader, and what it leads to: the checkout with the points of its promotion, or the error. */
    async press() {
      // Without this, a checkout opened by an earlier press would count for this one.
      mockNavigation.dispatch.mockClear();
      fireEvent.press(screen.getByTestId('checkout_button'));
      await pass(400);
      // A cover already gone at the first look, 400 ms after the press, gives 0. One that goes
      // during the tenth step gives 10.
      let seconds = 0;
      for (; isCovered(); seconds++) await pass(1000);
      await pass(600);
      const { overlay, productCart } = store.getState();
      const isOpen = mockNavigation.dispatch.mock.calls.length > 0;
      // However the press ends, the line must keep its quantity of 2, and exactly one of checkout
      // and error overlay may show.
      expect(productCart.productsData).toMatchObject([{ id: 'crisps', quantity: 2 }]);
      expect(overlay.showOverlay).toBe(!isOpen);
      await pass(5000);
      return [seconds, isOpen ? `${productCart.promoRewardPoints} points` : 'error'];
    },
  };
}

beforeEach(() => {
  jest.useFakeTimers();
  mockNavigation.dispatch.mockClear();
});
afterEach(() => jest.useRealTimers());

// Each row has the answers at the start, then one entry for each press: the answers in force, the
// seconds and the result. With silent rules the first press waits 10 seconds and ends in the
// error, while the second opens the checkout at once with 0 points.
test.each<[string, atStart: Answers, atPresses: [Answers, ...(number | string)[]][]]>([
  ['nothing failed', good, [[good, 0, '10 points']]],
  ['the products failed once', failing('product'), [[good, 0, '10 points']]],
  ['the rules failed once', failing('promotion/rule'), [[good, 0, '10 points']]],
  ['the split list failed once', failing('splitDecisionList'), [[good, 0, '10 points']]],
  ['all three failed once', failing('product', 'promotion/rule', 'splitDecisionList'), [[good, 0, '10 points']]],
  [
    'the products keep failing',
    failing('product'),
    [
      [failing('product'), 0, 'error'],
      [failing('product'), 0, 'error'],
      [good, 0, '10 points'],
    ],
  ],
  [
    'the split list keeps failing',
    failing('splitDecisionList'),
    [
      [failing('splitDecisionList'), 0, 'error'],
      [failing('splitDecisionList'), 0, 'error'],
    ],
  ],
  [
    'the rules keep failing, which does not stop a shop that knows of it',
    failing('promotion/rule'),
    [
      [failing('promotion/rule'), 0, 'error'],
      [failing('promotion/rule'), 0, '0 points'],
    ],
  ],
  [
    'the rules keep silent',
    silent('promotion/rule'),
    [
      [silent('promotion/rule'), 10, 'error'],
      [silent('promotion/rule'), 0, '0 points'],
    ],
  ],
  ['the products keep silent', silent('product'), [[silent('product'), 15, 'error']]],
])('when %s', async (_, atStart, atPresses) => {
  const basket = await start(atStart);
  // The answers are swapped before the press, so a row can let the server recover between two
  // presses.
  for (const [answers, ...outcome] of atPresses) {
    answerCalls(answers);
    expect(await basket.press()).toEqual(outcome);
  }
});

test('prices that come when the user is elsewhere open nothing', async () => {
  const basket = await start(failing('product'));
  answerCalls(good);
  // The false holds for one call. The press below therefore ends without navigation, and the next
  // one finds the screen in focus again.
  mockNavigation.isFocused.mockReturnValueOnce(false);
  fireEvent.press(screen.getByTestId('checkout_button'));
  await pass(1000);
  expect(mockNavigation.dispatch).not.toHaveBeenCalled();
  expect(await basket.press()).toEqual([0, '10 points']);
});
