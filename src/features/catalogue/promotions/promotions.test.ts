/*
 * Checks the promotions page, the banner destinations, the basket button and the banners of a
 * product against one small shop, and the sorting by relevance with products of its own. Six
 * products, five rules and one banner for each rule are shared between the tests, so a change to
 * one of them shifts several expected results. The rules cover a hidden promotion, a hidden
 * banner, a whole-basket offer, a brand condition and a combination.
 */
import { CountrySiteId, type Market } from '@/config/markets';
import { item } from '@/features/basket/testShop';
import { sortPromotionProducts } from '@/features/catalogue/lists/sorting';
import type { Id } from '@/pricing/products/types';
import type { PromotionCondition, PromotionField, PromotionRule } from '@/pricing/promotions/types';
import { PromoConditionType, PromotionType } from '@/pricing/promotions/vocabulary';
import { entryOf } from '@/state/global/contentEntries';

import { destinationFromHome, destinationFromProduct } from './destinations';
import { pageOfPromoList, pageOfRules } from './promotionPage';
import { bannersOfProduct, productsToAdd } from './rules';

/**
 * Product 2 is out of stock, 3 is alone on route b and 6 is alone in brand k, so the results show
 * which condition let a product in.
 */
const catalogue = [1, 2, 3, 4, 5, 6].map(id => ({
  ...item('crisps'),
  id,
  brandId: id === 6 ? 'k' : null,
  routeTypeId: id === 3 ? 'b' : 'a',
  outStock: id === 2,
}));

const naming = (...products: Id[]): PromotionCondition[] => [{ type: PromoConditionType.Product, products }];
/**
 * Puts the field at index 6, where the code looks for `withOutCondition` and `onlineDiscount`.
 */
const seventh = (field: PromotionField) => [{ buy_qty: 1 }, {}, {}, {}, {}, {}, field];
const rule = (id: string, type: string, fields: PromotionField[], conditions: PromotionCondition[], more = {}) =>
  ({ id, actions: [{ type, fields }], conditions, routeTypeId: 'a', ...more }) satisfies PromotionRule;

const { BUYXGETY, FixedPercentDiscount, ProductCombinationDiscount } = PromotionType;
/**
 * The quantity is a string on purpose of the check below, where the button must add the number 2.
 */
const parts = [{ id: 3, quantity: '2' }];
/**
 * The order matters: the banners follow it, and the destinations expect 'basket' at index 2 and
 * 'gift' at index 3.
 */
const rules = [
  rule('hidden', BUYXGETY, [{ buy_qty: 1 }], naming(4, 1)),
  rule('online', FixedPercentDiscount, seventh({ onlineDiscount: true }), naming(5), { isOnlineFixedPromo: true }),
  rule('basket', PromotionType.BuyXAmountGetYItem, seventh({ withOutCondition: true }), []),
  rule('gift', BUYXGETY, [{ buy_qty: '6' }], [...naming(1, 2), { type: PromoConditionType.Brand, id: 'k' }]),
  rule(
    'pair',
    ProductCombinationDiscount,
    [],
    [{ type: PromoConditionType.ProudctCombinationCondition, productsCombinationData: parts }],
    { routeTypeId: 'b' },
  ),
];
/**
 * 'hidden' loses the whole promotion, 'online' only its banner; the functions under test treat the
 * two flags differently.
 */
const published = rules.map(({ id }) =>
  entryOf({ id: `of-${id}`, promotionID: id, hidePromotion: id === 'hidden', hideBanner: id === 'online' }),
);

function summary({ banners, products }: ReturnType<typeof pageOfRules>) {
  const names = banners.map(({ promotionID, isPromotionActive }) => `${promotionID}${isPromotionActive ? '!' : ''}`);
  return [names, products.map(({ id }) => id)];
}

// With nothing chosen, 'hidden' brings 4 and 1, 'gift' brings 1, 2 and 6, and 'pair' brings 3.
// Product 2 comes last, being out of stock, and 5 is absent because the banner of 'online' is
// hidden.
test.each<[chosen: Id | undefined, route: Id | undefined, banners: string[], products: Id[]]>([
  [undefined, undefined, ['gift', 'pair'], [1, 3, 4, 6, 2]],
  [undefined, 'b', ['pair'], [3]],
  [undefined, 'none', [], []],
  ['gift', undefined, ['gift!', 'pair'], [1, 6, 2]],
  ['hidden', undefined, ['gift', 'pair'], []],
])('the tab by rules with %s chosen on route %s', (chosen, route, banners, products) => {
  expect(summary(pageOfRules({ catalogue, published, chosen }, rules, route))).toEqual([banners, products]);
});

// No rules are passed here, so 'basket' keeps the banner that it loses in the tab by rules, and
// product 5 shows although 'online' has no visible banner.
test.each<[chosen: Id | undefined, banners: string[], products: Id[]]>([
  [undefined, ['basket', 'gift', 'pair'], [1, 3, 5]],
  ['pair', ['pair'], [3]],
  ['online', [], [5]],
])('the tab of the products service with %s chosen', (chosen, banners, products) => {
  const promoList = Object.entries({ gift: [1], pair: [3], online: [5] }).map(([id, productIds]) => ({
    id,
    productIds,
    type: '',
    message: {},
  }));
  expect(summary(pageOfPromoList({ catalogue, published, chosen }, promoList))).toEqual([banners, products]);
});

test('relevance is the id as a number, and other ids keep their order after those', () => {
  // 9 before 10 rules out a comparison as text, and b before a shows that ids which are not
  // numbers are left unsorted.
  const products = ['b', '10', 'a', '9'].map(id => ({ ...item('crisps'), id }));
  expect(sortPromotionProducts(undefined, products).map(({ id }) => id)).toEqual(['9', '10', 'b', 'a']);
});

describe('a banner leads', () => {
  const all = (screen: string) => ({ screen, params: { screen: 'ProductCatalogue' } });
  const to = (activePromotionID: string, activeSlideIndex: number) => ({
    screen: 'Order',
    params: { screen: 'PromotionCatalogue', params: { activePromotionID, activeSlideIndex } },
  });

  // The 'basket' row is the one where the two starting points disagree. For 'unknown' there is
  // neither rule nor banner, hence the index -1.
  test.each<[string, Market, fromHome: object, fromProduct: object]>([
    ['gift', 'Spain', to('gift', 3), to('gift', 3)],
    ['online', 'Spain', all('ProductCatalogueView'), all('ProductCatalogueView')],
    ['online', 'Turkey', all('Order'), all('Order')],
    ['basket', 'Spain', all('ProductCatalogueView'), to('basket', 2)],
    ['unknown', 'Spain', to('unknown', -1), to('unknown', -1)],
  ])('of %s in %s', (id, market, fromHome, fromProduct) => {
    const promotions = { siteId: CountrySiteId[market], rules, banners: published };
    expect([destinationFromHome(id, promotions), destinationFromProduct(id, promotions)]).toEqual([
      fromHome,
      fromProduct,
    ]);
  });
});

// 'gift' asks for 6 of each: product 1 is named, 6 comes in by its brand, and 2 is left out as out
// of stock. The last two add nothing because `isListed` refuses their banners.
test.each([
  ['gift', { 1: 6, 6: 6 }],
  ['pair', { 3: 2 }],
  ['online', {}],
  ['hidden', {}],
])('the button of %s adds %j', (id, quantities) => {
  const own = rules.filter(each => each.id === id);
  const added = productsToAdd(catalogue, own, published);
  expect(Object.fromEntries(added.map(product => [product.id, product.quantity]))).toEqual(quantities);
});

test('a combination that asks for none of a product does not add it', () => {
  // Product 1 is asked for 0 times, and `productsToAdd` lets only quantities above 0 through.
  const productsCombinationData = [{ id: 1, quantity: 0 }, ...parts];
  const type = PromoConditionType.ProudctCombinationCondition;
  const own = {
    ...rule('pair', ProductCombinationDiscount, [], [{ type, productsCombinationData }]),
    routeTypeId: null,
  };
  expect(productsToAdd(catalogue, [own], published).map(({ id }) => id)).toEqual([3]);
});

// '1' finds nothing because ids are compared without conversion. Product 1 is also named by
// 'hidden', whose banner is dropped, while 'online' still appears for 5 since `hideBanner` does
// not count here. A brand does not name a product, so 6 has none.
test.each<[Id, string[]]>([
  [1, ['gift']],
  ['1', []],
  [3, ['pair']],
  [5, ['online']],
  [6, []],
])('product %j has the banners %j', (id, ids) => {
  expect(bannersOfProduct(id, rules, published).map(({ promotionID }) => promotionID)).toEqual(ids);
});
