/*
 * Runs the basket reducer through whole sequences of actions and checks the state that comes out.
 * Most cases start from `shop`, the empty basket of the test store, or from `split`, which already
 * holds two orders, and `run` feeds the actions in one after the other. The expected numbers
 * follow from the prices and promotions in testShop: crisps cost 10, cola 20 and nuts 5. States
 * are never changed in place, so tests can share them and compare the state before an action with
 * the one after it.
 */
import {
  productsLoaded,
  productsRequested,
  promotionsBound,
  rulesRequested,
  suggestedOrderLoaded,
  suggestedOrderRequested,
} from '@/features/catalogue/actions';
import { setCurrentLanguageAction } from '@/state/global/actions';
import { LOGOUT_USER_SUCCESS, RESET_DATA, REWARD_ORDER_PRODUCTS, SPLIT_RULE_SUCCESS } from '@/state/sharedActionTypes';

import * as actions from './actions';
import { GetOrderDeposit } from './deposits/depositProduct';
import { promotionMarksOf } from './lines/promotionMarks';
import { productCartReducer } from './reducer';
import { catalogueOf, item, priced, run, shop } from './testShop';
import type { LineChange, ProductCartState } from './types';

/**
 * Sets the quantity of a line, it does not add to it; `list` below is the one that adds, two of
 * each product.
 */
const set = (id: string, quantity: number, more?: Partial<LineChange>) =>
  actions.updateCartAction({ id, item: item(id), quantity, ...more });
const list = (...ids: string[]) =>
  actions.addProductsAction({ products: ids.map(id => ({ id, product: item(id), quantity: 2 })) });
/**
 * Three racks at a deposit of 3 each. The item borrows the other fields of the crisps, and the
 * racks raise productsCount by 3.
 */
const rack = actions.updateDepositCartAction({
  id: 'deposit_rack',
  item: { ...item('crisps'), depositPrice: 3, price: { depositPrice: 3, basePrice: 3 } },
  quantity: 3,
  isDepositInfoRack: true,
});
/**
 * One pack of nuts goes back, worth 5. Returns are credited but are not part of productsCount.
 */
const giveBack = actions.updateDepositCartAction({ id: 'nuts', item: item('nuts'), quantity: 1, isReturn: true });
const linesOf = ({ productsData }: ProductCartState) => productsData.map(({ id, quantity }) => `${quantity} ${id}`);
/**
 * Two colas earn a third one free. That makes three beverages, the number from which this shop
 * splits, so the basket is split although only two were put in.
 */
const split = run(shop, set('crisps', 2), set('cola', 2));

test('the start of the app forgets the catalogue that the basket was priced with, and keeps the basket', () => {
  const empty = productCartReducer(undefined, { type: LOGOUT_USER_SUCCESS });
  const filled = {
    ...empty,
    productsData: [{ id: 'P1', item: null, quantity: 3 }],
    productsCount: 3,
    orderNote: 'At the back door',
  };
  // This local `priced` is a whole basket state and hides the imported product list of the same
  // name.
  const priced = {
    ...filled,
    extraData: { ...empty.extraData, siteId: 13, products: [{ id: 'P1' }], isProductBff: true },
    dataLoaded: { ...empty.dataLoaded, formattedProductsLoaded: true },
  };
  // `toBe` asks for the same object: a logout must not even copy the basket. RESET_DATA does drop
  // the site, the products and the loaded flags, but keeps the lines, the note and `isProductBff`.
  expect(productCartReducer(priced, { type: LOGOUT_USER_SUCCESS })).toBe(priced);
  expect(productCartReducer(priced, { type: RESET_DATA })).toEqual({
    ...filled,
    extraData: { ...empty.extraData, isProductBff: true },
  });
});

// The three baskets hold the same lines but get there by different ways. In the refresh the lines
// start with no item, so the product data has to come from the catalogue that arrives.
test.each([
  ['single adds', split],
  ['a list', run(shop, list('crisps', 'cola'))],
  [
    'a refresh',
    run(
      { ...shop, productsData: ['crisps', 'cola'].map(id => ({ id, item: null, quantity: 2 })) },
      catalogueOf(priced),
    ),
  ],
])('%s: the same lines count and cost the same, and a free beverage tips the split', (_way, basket) => {
  // The count is 2 crisps, 2 colas and 1 free cola. The 10 points come from the two crisps.
  expect(basket).toMatchObject({
    productsCount: 5,
    freeProductsCount: 1,
    freeBeverageProductsCount: 1,
    promoRewardPoints: 10,
    splitOrderDetails: { isSplit: true },
  });
  // Crisps are 2 × 10 = 20 and colas 2 × 20 = 40; the free cola adds nothing to the amount.
  expect(basket.summaryDataValues.basketSummary).toMatchObject({
    foodsFinalAmount: 20,
    beveragesFinalAmount: 40,
    finalAmount: 60,
  });
  expect(basket.summaryDataValues).toEqual(split.summaryDataValues);
});

test('a change leaves the catalogue alone, and announces what it earned once', () => {
  // Compared by identity: changing a line must hand on the catalogue record itself.
  expect(split.extraData).toBe(shop.extraData);
  expect(split.config.showFreeProductToast).toBe(true);
  // Twelve nuts reach the 5 percent tier, which is announced, and the toast for the free cola goes
  // off because this change earned no new one. At 18 the tier is the same, so nothing is announced
  // again.
  const reached = run(split, set('nuts', 12));
  expect(reached.config).toMatchObject({
    showFreeProductToast: false,
    layeredPromotion: { showPromotionToast: true, layeredPercentage: 5 },
  });
  expect(run(reached, set('nuts', 18)).config.layeredPromotion.showPromotionToast).toBe(false);
});

test('once the highlight of a line has ended, no later change marks the line again', () => {
  const marked = ({ cartProducts }: ProductCartState) =>
    cartProducts.cartproducts.filter(line => line.isSuggestedSKUCarousel).map(({ id }) => id);
  const added = run(shop, set('crisps', 2, { isSuggestedSKUCarousel: true }), set('nuts', 1));
  expect(marked(added)).toEqual(['crisps']);
  // The mark has to go from the priced lines, which `marked` reads at once, and also from
  // `productsData`. The later change of the nuts builds the priced lines anew and would bring a
  // mark left there back.
  const ended = run(added, actions.updateSuggestedSKUCarouselToCartAction({ id: 'crisps' }));
  expect([marked(ended), marked(run(ended, set('nuts', 2)))]).toEqual([[], []]);
});

test('a percentage on snacks with beverages is neither announced nor shown once the two are ordered apart', () => {
  // Returns whether the toast shows, the announced percentage, the percentage marked on the crisps
  // and the total saving, so that one comparison covers all four.
  const pair = (beverages: number) => {
    const basket = run(shop, set('cola', beverages), set('crisps', 9));
    const { showPromotionToast, layeredCombPercentage } = basket.config.layeredPromotion;
    const mark = promotionMarksOf(item('crisps'), basket).layeredPrice.discountPercent;
    return [showPromotionToast, layeredCombPercentage, mark, basket.summaryDataValues.checkoutSummary.totalSave];
  };
  // Nine crisps and one cola cost 90 + 20 = 110, and 10 percent of that is 11. With three colas
  // the basket is split, the combined percentage falls away, and the saving is one free cola of
  // 20.
  expect(pair(1)).toEqual([true, 10, 10, 11]);
  expect(pair(3)).toEqual([false, 0, undefined, 20]); // The free cola alone is left.
});

test('a chosen gift is counted, outlives a line change and a refresh, and is asked for again after a deposit', () => {
  // Five crisps reach the `choice` promotion, which lets the user pick one cola or one pack of
  // nuts.
  const selectedFreeProducts = [{ product: { ...item('nuts'), quantity: 1 }, promoId: 'choice', freeProductQty: 1 }];
  const chosen = run(
    shop,
    set('crisps', 5),
    actions.updateFreeProductsFromYListPromotionCartAction({ selectedFreeProducts }),
  );
  // Five crisps and the one chosen gift.
  expect(chosen.productsCount).toBe(6);
  // Each action starts from `chosen`, not from the result of the one before. The gift stays after
  // a new line and after a refresh; the racks empty the choice.
  const later = [set('cola', 1), catalogueOf(priced), rack].map(action => run(chosen, action).cartProducts);
  expect(later.map(each => each.selectedFreeProductsFromYList?.length)).toEqual([1, 1, 0]);
});

test('a list adds to the quantities that stand', () => {
  // The list brings two colas on top of the two that stand, which gives 4. A product already in
  // the basket also sets `productAlreadyAdded`.
  const basket = run(split, list('cola', 'nuts'));
  expect([linesOf(basket), basket.config.productAlreadyAdded]).toEqual([['2 crisps', '4 cola', '2 nuts'], true]);
});

test('deposits and returns are credited on the food order alone, and emptying them restores all totals', () => {
  const credited = run(split, rack, giveBack);
  // The 5 products of `split` and 3 racks; the returned nuts are left out.
  expect(credited.productsCount).toBe(8);
  expect(credited.foodSummaryDataValue.checkoutSummary.returnAmount).toBe(5);
  // The beverage order must be equal in full, so no deposit or return may leak into it.
  expect(credited.beverageSummaryDataValue).toEqual(split.beverageSummaryDataValue);
  const cleared = run(
    credited,
    actions.emptyCartAction({ cartType: 'Deposits' }),
    actions.emptyCartAction({ cartType: 'Returns' }),
  );
  const { productsCount, summaryDataValues, foodSummaryDataValue } = split;
  // Compared with the totals from before the racks and the return, which proves that emptying both
  // lists leaves nothing behind in the sums.
  expect(cleared).toMatchObject({ productsCount, summaryDataValues, foodSummaryDataValue });
});

test('racks go with the last snack that they can travel with', () => {
  // Each case starts again from two crisps, two colas and three racks.
  const racks = (...changes: LineChange[]) => run(split, rack, ...changes.map(actions.updateCartAction)).depositCount;
  // Without the cola the crisps still carry the racks, so all 3 stay. Without the crisps the racks
  // go, although the colas are still in the basket.
  expect(racks({ id: 'cola', quantity: 0 })).toBe(3);
  expect(racks({ id: 'crisps', quantity: 0 })).toBe(0);
});

test.each([
  ['removed', set('crisps', 0)],
  ['sold out', catalogueOf([{ ...item('crisps'), outStock: true }])],
])('all else goes with the last product, %s', (_how, action) => {
  // Racks, a return and a note are added on purpose: none of them may keep a basket alive that has
  // no products left. The note and the expiry are cleared to undefined as well.
  const basket = run(shop, set('crisps', 1), rack, giveBack, actions.setOrderNote('Ring'), action);
  expect(basket).toMatchObject({
    productsData: [],
    productsCount: 0,
    depositCount: 0,
    productReturnsCount: 0,
  });
  expect([basket.orderNote, basket.expirationDate]).toEqual([undefined, undefined]);
});

// A change made by the user must move `expirationDate`; anything that comes from the shop or the
// app must leave it alone. If a refresh moved it, the date would no longer point to the basket
// that was sent.
describe('an order whose answer was lost is found by the last change of its basket', () => {
  const choose = (id: string) => {
    const selectedFreeProducts = [{ product: { ...item(id), quantity: 1 }, promoId: 'choice', freeProductQty: 1 }];
    return actions.updateFreeProductsFromYListPromotionCartAction({ selectedFreeProducts });
  };
  // A fixed date in the past, so that a date set during the test cannot be equal to it by chance.
  const lastChange = '2020-01-01T10:00:00.000Z';
  // Holds something of every kind, lines, racks, a return and a gift, so that each step below has
  // something to change.
  const filled = run(shop, set('crisps', 5), set('cola', 3), rack, giveBack, choose('nuts'));
  // Plants the known date first and then runs the steps. A date that was cleared would count as
  // changed too.
  const isChangedBy = (...steps: Parameters<typeof run>[1][]) =>
    run({ ...filled, expirationDate: lastChange }, ...steps).expirationDate !== lastChange;
  const show = (id: string, quantity: number) => actions.showQuantityAction({ id, quantity });

  // Crisps that go from 5 to 6 and back to 5 still count as a change. The shown quantities need a
  // settle at the end, while a line that goes is applied at once and needs none.
  test.each([
    ['a quantity', [show('crisps', 6), actions.settleBasketAction()]],
    ['a quantity that is changed back', [show('crisps', 6), show('crisps', 5), actions.settleBasketAction()]],
    ['a line that goes', [show('cola', 0)]],
    ['products that are added', [list('nuts')]],
    ['other products', [actions.addProductsAction({ products: [], replaces: true }), list('crisps')]],
    ['another gift', [choose('cola')]],
    ['racks', [actions.updateDepositCartAction({ id: 'deposit_rack', quantity: 2, isDepositInfoRack: true })]],
    ['returns', [actions.updateDepositCartAction({ id: 'nuts', quantity: 2, isReturn: true })]],
    ['no racks any more', [actions.emptyCartAction({ cartType: 'Deposits' })]],
    ['no returns any more', [actions.emptyCartAction({ cartType: 'Returns' })]],
    ['a new basket', [actions.emptyCartAction(), list('crisps')]],
  ])('the user changes it by %s', (_, steps) => expect(isChangedBy(...steps)).toBe(true));

  // Sending a number again that already stands is no change: crisps stay 5, the return 1 and the
  // racks 3. A sold out cola does take its line away, yet the user did not do that, so the date
  // stays.
  test.each([
    ['numbers that are left as they were', [show('crisps', 5), giveBack, rack]],
    ['the same gift', [choose('nuts')]],
    ['the note, which goes with it', [actions.setOrderNote('Ring')]],
    ['the end of a highlight', [actions.updateSuggestedSKUCarouselToCartAction({ id: 'crisps' })]],
    ['a part that became an order', [actions.removeOrderedPartAction('Internal')]],
    ['new prices', [catalogueOf(priced.map(each => ({ ...each, basePriceValue: 1 })))]],
    ['a product that has sold out', [catalogueOf(priced.map(each => ({ ...each, outStock: each.id === 'cola' })))]],
    ['other promotions', [promotionsBound({ promotionalProducts: [], welcomeDiscount: { percent: 5, promoId: 'w' } })]],
    ['another split', [{ type: SPLIT_RULE_SUCCESS, payload: { split: 'N' } }, catalogueOf(priced)]],
    ['a start of the app', [actions.resetExtraDataLoadingAction(), { type: LOGOUT_USER_SUCCESS }, catalogueOf(priced)]],
  ] as const)('the user does not change it by %s', (_, steps) => expect(isChangedBy(...steps)).toBe(false));
});

test("what is handed back is credited at today's price", () => {
  const credit = (basket: ProductCartState) => basket.summaryDataValues.checkoutSummary.returnAmount;
  // The nuts now name the cola as the product to credit, so the same return goes from 5 to 20
  // without any action on the return itself.
  const dearer = { ...item('nuts'), returnProduct: item('cola') };
  const basket = run(split, giveBack);
  expect([credit(basket), credit(run(basket, catalogueOf([...priced.slice(0, 2), dearer])))]).toEqual([5, 20]);
});

test('a refresh keeps the expiry, stores the new split, and keeps a reward until the rewards are known', () => {
  // The catalogue does not list this reward, so an ordinary refresh could take it for a product
  // that is gone.
  const reward = actions.updateCartAction({
    id: 'r_1',
    item: { isRewardProduct: true, routeTypeId: 'van' },
    quantity: 1,
  });
  const kept = { ...run(split, reward), expirationDate: '2020-01-01T10:00:00Z' };
  const fresh = run(kept, actions.resetExtraDataLoadingAction(), catalogueOf([item('crisps')]));
  // The new catalogue holds crisps alone. The cola goes, and with it the split, but the reward
  // stays until REWARD_ORDER_PRODUCTS brings a list without it.
  expect(linesOf(fresh)).toEqual(['2 crisps', '1 r_1']);
  expect(fresh).toMatchObject({ expirationDate: kept.expirationDate, splitOrderDetails: { isSplit: false } });
  expect(linesOf(run(fresh, { type: REWARD_ORDER_PRODUCTS, payload: [] }))).toEqual(['2 crisps']);
});

test('a reload of the promotions forgets the welcome discount, and only one of the products the split rule', () => {
  const welcomed = run(
    shop,
    promotionsBound({ promotionalProducts: [], welcomeDiscount: { percent: 5, promoId: 'w' } }),
  );
  // The discount comes with the promotions and has to be fetched anew with them. The split rule
  // stays loaded here, while a reload of the products marks it as not loaded.
  expect(run(welcomed, rulesRequested())).toMatchObject({
    extraData: { welcomeDiscount: null },
    dataLoaded: { splitRulesLoaded: true },
  });
  expect(run(shop, productsRequested()).dataLoaded.splitRulesLoaded).toBe(false);
  // An empty answer must replace the old products with an empty list.
  expect(run(shop, productsLoaded([], { depositsProduct: [], isCE: false })).extraData.formattedProducts).toEqual([]);
});

test('another language renames all that the basket shows, but not before there is a catalogue', () => {
  const spanish = setCurrentLanguageAction({
    languageCode: 'es',
    language: 'Spanish',
    siteId: 1,
    displayName: 'Español',
    displaySubName: '',
  });
  // A deposit gets its name through GetOrderDeposit, so it must keep enough data to be renamed
  // from Box to Caja later.
  const box = GetOrderDeposit({ id: 'box', displayName: { en: 'Box', es: 'Caja' } }, 'en', String);
  const filled = run(
    split,
    actions.updateDepositCartAction({ id: 'box', item: box, quantity: 1, isDepositInfoRack: true }),
  );
  // Names are held in the lines, the priced lines, the food order and the deposits, and all of
  // them must follow. The totals must not move.
  const { productsData, cartProducts, foodsProducts, depositData, summaryDataValues } = run(filled, spanish);
  expect(productsData[0]?.item?.displayName).toBe('el crisps');
  expect(cartProducts.cartproducts.map(({ product }) => product.displayName)).toEqual(['el crisps', 'el cola']);
  expect(foodsProducts.cartproducts[0]?.product.displayName).toBe('el crisps');
  expect(depositData?.[0]?.item?.displayName).toBe('Caja');
  expect(summaryDataValues).toEqual(filled.summaryDataValues);
  // After the loading reset there is no catalogue to take the Spanish name from, so the line keeps
  // its old one.
  expect(run(split, actions.resetExtraDataLoadingAction(), spanish).productsData[0]?.item?.displayName).toBe('crisps');
});

describe('the suggested order', () => {
  // Products are named here by their external ids. `x-gone` is not in the shop and must drop out.
  const batch = suggestedOrderLoaded([
    { batchId: 1, productId: 'x-nuts', suggestedUnits: '5' },
    { batchId: 1, productId: 'x-crisps', suggestedUnits: 1 },
    { batchId: 1, productId: 'x-gone', suggestedUnits: 1 },
  ]);
  const process = actions.processSuggestedOrderCartAction();
  const suggested = run(shop, batch, process);

  test('is raised to what can be ordered, edited, reset, and follows the catalogue', () => {
    // Five nuts are raised to 6, since they are sold in sixes. With 1 crisps that makes 7 units,
    // and 6 × 5 + 1 × 10 = 40.
    expect(suggested.extraData).toMatchObject({ soTotalQuantity: 7, soFinalAmount: 40 });
    // The batch arrives again after the edit and must not bring the nuts back: 1 crisps for 10 is
    // left.
    const edited = run(suggested, actions.updateSuggestedOrderCartAction({ item: { id: 'nuts', quantity: 0 } }), batch);
    expect(edited.extraData).toMatchObject({ soTotalQuantity: 1, soFinalAmount: 10 });
    expect(run(edited, actions.resetSuggestedOrderCartAction()).extraData.soTotalQuantity).toBe(7);
    // A reset with nothing to undo returns the same state object.
    expect(run(suggested, actions.resetSuggestedOrderCartAction())).toBe(suggested);
    // Without crisps in the catalogue, the 6 nuts for 30 remain.
    expect(run(suggested, catalogueOf([item('nuts')])).extraData.soFinalAmount).toBe(30);
  });

  // Recommendations or a catalogue that come in after processing turn `soProcessed` off again,
  // because there was nothing to process before. A new catalogue under lines that were already
  // processed leaves it on.
  test.each([
    ['a reset', run(suggested, suggestedOrderRequested()), false],
    ['late recommendations', run(shop, process, batch), false],
    ['a late catalogue', run(shop, process, catalogueOf(priced)), false],
    ['a new catalogue under held lines', run(suggested, catalogueOf(priced)), true],
  ])('after %s', (_event, basket, soProcessed) => expect(basket.dataLoaded.soProcessed).toBe(soProcessed));
});

describe('a quantity that is shown before it is priced', () => {
  const show = (...change: Parameters<typeof set>) => actions.showQuantityAction(set(...change).payload);
  // The two runs each set their own date, so it is left out of the comparison.
  const undated = (basket: ProductCartState) => ({ ...basket, expirationDate: undefined });

  test.each([
    { what: 'the end of the frame', next: actions.settleBasketAction() },
    { what: 'a change of the same line', next: set('crisps', 7) },
    { what: 'a list that adds to it', next: list('crisps', 'nuts') },
    { what: 'emptying', next: actions.emptyCartAction() },
    { what: 'an action of another slice', next: { type: LOGOUT_USER_SUCCESS } },
  ])('comes before $what', ({ next }) => {
    // Showing 5 and then doing anything else must end in the same state as setting 5 at once. Even
    // an action that the basket ignores has to settle the quantity first.
    expect(undated(run(split, show('crisps', 5), next))).toEqual(undated(run(split, set('crisps', 5), next)));
  });

  test.each([
    { what: 'a new line', change: set('nuts', 6) },
    { what: 'a line that goes', change: set('cola', 0) },
  ])('is never $what', ({ change }) => {
    // A new line or a removal is priced right away, so no settle step is needed before comparing.
    expect(undated(run(split, actions.showQuantityAction(change.payload)))).toEqual(undated(run(split, change)));
  });
});
