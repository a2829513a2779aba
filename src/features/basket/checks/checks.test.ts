/*
 * Tests what stands between a basket and the checkout: the minimum order, the sequence of checks
 * in wayToCheckout, and the product suggested beside the basket. Most baskets are made by running
 * update actions on the test shop, so their lines and sums come from the reducer and are not
 * written by hand. For the sequence, stub requests note their names in a list and put each case's
 * answers into the state, so a case fixes both the outcome and the requests made on the way.
 */
import { CountrySiteId } from '@/config/markets';
import { updateCartAction } from '@/features/basket/actions';
import { noSummary } from '@/features/basket/initialState';
import { item, run, shop } from '@/features/basket/testShop';
import type { ProductCartState } from '@/features/basket/types';
import type { RootState } from '@/state/types';
import { createTestStore } from '@/testing/createTestStore';
import { openShop } from '@/testing/openShop';

import { minimumsOfCategory, minimumsOfStore, missedMinimum } from './minimumOrder';
import { suggestedProduct } from './suggestedProduct';
import { type CheckSettings, wayToCheckout } from './wayToCheckout';

/**
 * Each entry becomes one update action, run in the order in which the quantities are written.
 */
const holding = (quantities: Record<string, number>) =>
  run(shop, ...Object.entries(quantities).map(([id, quantity]) => updateCartAction({ id, item: item(id), quantity })));

/**
 * The plain case, with each special rule switched off; a test spreads over it just the settings it
 * is about.
 */
const spain: CheckSettings = {
  siteId: CountrySiteId.Spain,
  language: 'es',
  isMexico: false,
  usesRouteTypes: false,
  hasDeliveryMinimum: false,
  waivesLaterMinimums: false,
};

describe('the minimum order', () => {
  test('a store names whole amounts, a category that of the first line', () => {
    // The store's amount is cut, not rounded, so 150.99 gives 150, and the amount that is not
    // given becomes 0.
    expect(minimumsOfStore({ internalMOA: '150.99' })).toEqual({ internalValue: 150, externalValue: 0 });
    const categories = [
      { routeTypeId: 'bike', minimumOrderAmount: 9 },
      { routeTypeId: 'van', minimumOrderAmount: 12.5 },
    ];
    // A category has one amount, which holds for both warehouses and keeps its fraction.
    expect(minimumsOfCategory('van', categories)).toEqual({
      internalValue: 12.5,
      externalValue: 12.5,
    });
    expect(minimumsOfCategory(null, categories)).toEqual({ internalValue: 0, externalValue: 0 });
  });

  // Giving parts, foods first and then beverages, makes the basket a split one, and total is then
  // their sum unless it is given.
  interface Case {
    total?: number;
    parts?: [number, number];
    onlyBeverages?: boolean;
    isOfBeverages?: boolean;
    external?: number;
    delivery?: number;
  }
  // Parts of 0 and 40 are not judged as split, because both must be above zero; the whole 40 is
  // held against 50, and 60 passes though it is under 80. An external minimum of 0 falls back to
  // the internal 50. A delivery minimum of 0 still replaces the others, so a total of 10 passes.
  // The sum 0.7 + 0.1 is 0.7999999999999999 as a float and must still meet 0.8.
  test.each<[Case, string?, object?]>([
    [{ total: 50 }],
    [{ total: 49.99 }, 'Basket_Min_Order_Price', { price: 50 }],
    [{ total: 60, isOfBeverages: true }, 'Basket_Min_Order_Price', { price: 80 }],
    [{ total: 40, isOfBeverages: true, external: 0 }, 'Basket_Min_Order_Price', { price: 50 }],
    [{ total: 60, onlyBeverages: true }, 'Basket_Beverage_Min_Order_Price', { price: 80 }],
    [{ parts: [50, 80] }],
    [{ parts: [40, 200] }, 'Basket_Snacks_Min_Order_Price', { price: 50 }],
    [{ parts: [200, 70] }, 'Basket_Beverage_Min_Order_Price', { price: 80 }],
    [{ parts: [40, 70] }, 'Basket_Alert_Split_Min_Order_Price', { snacksPrice: 50, beveragesPrice: 80 }],
    [{ parts: [0, 40] }, 'Basket_Min_Order_Price', { price: 50 }],
    [{ parts: [0, 60] }],
    [{ total: 10, delivery: 0 }],
    [{ parts: [0.7, 0.1], delivery: 0.8 }],
    [{ parts: [60, 90], delivery: 200 }, 'Basket_Min_Order_Price', { price: 200 }],
  ])('%j against 50 and 80', (given, title = undefined, amounts = undefined) => {
    // The default of 80 applies to undefined alone, so a row can set external to 0.
    const { parts: [foods, beverages] = [0, 0], total = foods + beverages, external = 80 } = given;
    const basketSummary = {
      ...noSummary.basketSummary,
      finalAmount: total,
      foodsFinalAmount: foods,
      beveragesFinalAmount: beverages,
    };
    const basket = {
      isOfBeverages: !!given.isOfBeverages,
      summaryDataValues: { ...noSummary, basketSummary },
      splitOrderDetails: {
        foods: [],
        beverages: null,
        isExternal: false,
        isSplit: !!given.parts,
        hasMoreThanBeverage: !!given.onlyBeverages,
      },
    };
    // A row without a title expects undefined, which means that no minimum refuses the basket.
    expect(missedMinimum(basket, { internalValue: 50, externalValue: external }, given.delivery)).toEqual(
      title && { title, amounts },
    );
  });
});

describe('the order of the checks', () => {
  type Order = Partial<RootState['order']>;
  // The years lie so far off that the one is ahead and the other past on whatever day the tests
  // run.
  const open = [{ orderCutOffTime: '2999-01-01T00:00:00Z' }];
  const missed = [{ orderCutOffTime: '2001-01-01T00:00:00Z' }];
  // One crisps stays under the store's minimum of 25 and three reach it; the cases with five
  // expect gifts to choose.
  const little = holding({ crisps: 1 });
  const enough = holding({ crisps: 3 });
  const withWholesale = run(
    enough,
    updateCartAction({ id: 'cola', item: { ...item('cola'), warehouse: 'External' }, quantity: 1 }),
  );
  // The lines are held but there are no priced products. The prices stub recognises this basket by
  // reference, so cases must use this very object.
  const unpriced = { ...enough, extraData: { ...enough.extraData, formattedProducts: [] } };
  const waives = { waivesLaterMinimums: true };
  const delivers = { hasDeliveryMinimum: true };
  const below = (price: number) => ({ kind: 'belowMinimum', amounts: { price } });

  interface Case {
    name: string;
    basket: ProductCartState;
    settings?: Partial<CheckSettings>;
    order?: Order;
    /** What the requests bring. */
    estimate?: Order;
    /**
     * The answer to whether the minimum was met already: false unless given, while null means no
     * answer could be had, and the check then ends.
     */
    met?: boolean | null;
    priced?: ProductCartState;
    asks: string[];
    ends: object;
  }
  // Where two checks would both refuse, the case shows which one speaks first: a lone cola is
  // under 25 and also too few beverages, and the minimum is reported. The missed delivery has a
  // known minimum of 5, which must give way to the 60 that the estimate brings. The criterion is
  // asked for even when the basket reaches the minimum, as the case without a criterion shows.
  test.each<Case>([
    { name: 'nothing in the way', basket: enough, asks: [], ends: { kind: 'passed' } },
    {
      name: 'gifts come first',
      basket: holding({ crisps: 5 }),
      settings: { ...waives, ...delivers },
      asks: [],
      ends: { kind: 'giftsNotChosen' },
    },
    {
      name: 'the minimum before the beverages',
      basket: run(withWholesale, updateCartAction({ id: 'crisps', quantity: 0 })),
      asks: [],
      ends: below(25),
    },
    {
      name: 'too few beverages',
      basket: withWholesale,
      asks: [],
      ends: { kind: 'tooFewBeverages', quantity: 3 },
    },
    {
      name: 'a rule without a quantity',
      basket: withWholesale,
      order: { splitRule: {} },
      asks: [],
      ends: { quantity: 4 },
    },
    {
      name: 'no rule',
      basket: withWholesale,
      order: { splitRule: null },
      asks: [],
      ends: { kind: 'passed' },
    },
    { name: 'a first order', basket: little, settings: waives, met: false, asks: ['criterion'], ends: below(25) },
    {
      name: 'a second order',
      basket: little,
      settings: waives,
      met: true,
      asks: ['criterion'],
      ends: { kind: 'passed' },
    },
    { name: 'no criterion', basket: enough, settings: waives, met: null, asks: ['criterion'], ends: { kind: 'ended' } },
    {
      name: 'a known delivery',
      basket: enough,
      settings: delivers,
      order: { estimatedDeliveryDates: open, moa: { minAmount: '40' } },
      asks: [],
      ends: below(40),
    },
    {
      name: 'a missed delivery',
      basket: enough,
      settings: { ...delivers, ...waives },
      order: { estimatedDeliveryDates: missed, moa: { minAmount: 5 } },
      estimate: { moa: { minAmount: 60 } },
      asks: ['estimate', 'criterion'],
      ends: below(60),
    },
    {
      name: "no minimum to be had: the store's",
      basket: little,
      settings: delivers,
      order: { estimatedDeliveryDates: open },
      asks: ['estimate'],
      ends: below(25),
    },
    { name: "the category's", basket: enough, settings: { usesRouteTypes: true }, asks: [], ends: below(70) },
    {
      name: 'prices that bring gifts',
      basket: unpriced,
      priced: holding({ crisps: 5 }),
      asks: ['prices'],
      ends: { kind: 'giftsNotChosen' },
    },
    { name: 'prices that leave no line', basket: unpriced, priced: shop, asks: ['prices'], ends: { kind: 'ended' } },
    { name: 'prices that never come', basket: unpriced, asks: ['prices'], ends: { kind: 'ended' } },
  ])('$name', async ({ basket, settings, order, estimate, met = false, priced, asks, ends }) => {
    // The stubs replace this state, so wayToCheckout is given a function that reads it anew and
    // not a snapshot. The case's order is spread last, which lets it overrule the shop's split
    // rule with null or an empty one.
    let state = createTestStore({
      productCart: basket,
      store: { currentStore: { storeId: '100', internalMOA: 25 } },
      product: { categoriesLoadedFromAPI: [{ routeTypeId: 'van', minimumOrderAmount: 70 }] },
      order: { splitRule: shop.extraData.splitRule, ...order },
    }).getState();
    const asked: string[] = [];
    const outcome = await wayToCheckout(
      () => state,
      { ...spain, ...settings },
      {
        async prices() {
          // A basket that has its prices is answered at once and not noted, so asks names prices
          // just where they had to be fetched.
          if (basket !== unpriced) return true;
          asked.push('prices');
          state = { ...state, productCart: priced ?? basket };
          return !!priced;
        },
        async deliveryEstimate() {
          asked.push('estimate');
          // Without an estimate the spread adds nothing, as when the request brings no minimum.
          state = { ...state, order: { ...state.order, ...estimate } };
        },
        async isMinimumMetAlready() {
          asked.push('criterion');
          return met;
        },
      },
    );
    // The outcome is matched in part, so a case names just the fields it is about. The list of
    // requests must match exactly, and one request too many fails the case.
    expect(outcome).toMatchObject(ends);
    expect(asked).toEqual(asks);
  });
});

describe('the suggested product', () => {
  const mexico = { isMexico: true, usesRouteTypes: true };
  const van = (id: string, more = {}) => ({ id, routeTypeId: 'van', ...more });

  // A case without offered expects no suggestion. The can is not in the catalogue, but its parent
  // drinks leads to the cola; the bag shares the parent snacks with the crisps in the basket, so
  // nothing is offered.
  test.each([
    { name: 'not one that the basket holds', skus: [van('crisps'), van('cola')], offered: 'cola' },
    { name: 'not one that is sold out or unknown', skus: [van('nuts'), van('gone'), van('cola')], offered: 'cola' },
    {
      name: 'not one of another route',
      skus: [{ id: 'cola', routeTypeId: 'bike' }],
      settings: { usesRouteTypes: true },
    },
    { name: "in Turkey only the basket's type", skus: [van('cola')], settings: { siteId: CountrySiteId.Turkey } },
    {
      name: 'in Mexico a pack of the same product',
      skus: [van('can', { parentId: 'drinks' })],
      settings: mexico,
      offered: 'cola',
    },
    { name: 'in Mexico no relative of a line', skus: [van('bag', { parentId: 'snacks' })], settings: mexico },
    { name: 'in Mexico missing parents relate nothing', skus: [van('gone')], settings: mexico },
  ])('$name', ({ skus, settings, offered }) => {
    const basket = holding({ crisps: 1 });
    // The orphan can be ordered but has no parent, and neither has the sku named gone. Two absent
    // parents must not count as equal, or the orphan would be offered.
    const formattedProducts = [
      item('crisps'),
      item('cola'),
      { ...item('nuts'), outStock: false, id: 'orphan' },
      { ...item('nuts'), outStock: true },
    ];
    // Parents stand in the raw products and stock in the priced ones, so the two lists are joined
    // by id.
    const products = [
      { id: 'orphan' },
      { id: 'cola', productParentId: 'drinks' },
      { id: 'crisps', productParentId: 'snacks' },
    ];
    const state = createTestStore({
      productCart: { ...basket, extraData: { ...basket.extraData, products, formattedProducts } },
      store: { currentStore: { userCategoryType: 'SNACK,BEVERAGE' } },
      product: { suggestedSKUs: { skus } },
    }).getState();
    expect(suggestedProduct(state, { ...spain, ...settings })?.id).toBe(offered);
  });

  test('in Mexico, whose catalogue arrives priced, there is one too', () => {
    const { dispatch, getState } = openShop('Mexico').store;
    // The first two products that can be ordered serve: one goes into the basket, the other is
    // recommended.
    const [held, other] = getState().productCart.extraData.formattedProducts.filter(({ outStock }) => !outStock);
    dispatch(updateCartAction({ id: held?.id ?? '', item: held, quantity: 1 }));
    // The sku takes the route of the held product, so the route check cannot be what rules it out.
    const skus = [{ id: other?.id ?? '', routeTypeId: held?.routeTypeId ?? '' }];
    const product = { ...getState().product, suggestedSKUs: { skus } };
    expect(suggestedProduct({ ...getState(), product }, { ...spain, ...mexico })?.id).toBe(other?.id);
  });
});
