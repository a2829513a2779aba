/*
 * Checks which products may share an order, which warehouse a basket belongs to, and what becomes
 * of racks and returns when a new order begins. The first table calls fitInto directly; the other
 * tests run actions on the test shop, so that merging and recomputing take part as well.
 */
import { CountrySiteId, type Market } from '@/config/markets';
import { addProductsAction, updateCartAction, updateDepositCartAction } from '@/features/basket/actions';
import { item, run, shop } from '@/features/basket/testShop';
import type { ProductCartState } from '@/features/basket/types';

import { fitInto, isBeverageOrder } from './oneOrder';

/**
 * lorryNuts differs from nuts in its id and route alone, so a row that turns it away does so for
 * the route and not for the category.
 */
const products = {
  crisps: item('crisps'),
  nuts: item('nuts'),
  cola: item('cola'),
  lorryNuts: { ...item('nuts'), id: 'lorryNuts', routeTypeId: 'lorry' },
};
type Name = keyof typeof products;
const lineOf = (name: Name) => ({ id: name, item: products[name], quantity: 1 });

// In Turkey the category decides, in Chile the route. A product that fits goes in without those
// that don't, and the question comes up only when none fits. Cola gets into the mixed Turkish
// basket because a line of it is already held.
test.each<[Market, held: Name[], added: Name[], fit: string]>([
  ['Spain', ['crisps'], ['nuts', 'cola'], 'nuts cola'],
  ['Turkey', ['crisps'], ['cola'], 'category?'],
  ['Turkey', ['crisps'], ['cola', 'nuts'], 'nuts'],
  ['Turkey', [], ['cola', 'nuts'], 'cola'],
  ['Turkey', ['crisps', 'cola'], ['cola'], 'cola'],
  ['Chile', ['crisps'], ['lorryNuts'], 'routeType?'],
  ['Chile', ['crisps'], ['lorryNuts', 'cola'], 'cola'],
  ['Chile', [], ['lorryNuts', 'cola'], 'lorryNuts'],
  ['Chile', [], [], ''],
])('%s: a basket of %j takes of %j: %s', (market, held, added, expected) => {
  const offered = added.map(name => ({ id: name, product: products[name], quantity: 1 }));
  const fit = fitInto({ productsData: held.map(lineOf) }, offered, CountrySiteId[market]);
  expect(fit.kind === 'asks' ? `${fit.about}?` : fit.products.map(({ id }) => id).join(' ')).toBe(expected);
});

test('no plus moves a kept basket of both kinds to another warehouse, and only Turkey has one for beverages', () => {
  // Set directly, because in Turkey fitInto would not let cola join crisps.
  const kept: ProductCartState = { ...shop, productsData: (['crisps', 'cola'] as const).map(lineOf) };
  const isFromOutside = (basket: ProductCartState, market: Market) => isBeverageOrder(basket, CountrySiteId[market]);
  const more = run(kept, updateCartAction({ id: 'cola', quantity: 9 }));
  // A quantity of 0 takes the crisps out, and with no snack left the cola decides the type.
  const drinks = run(more, updateCartAction({ id: 'crisps', quantity: 0 }));
  expect([kept, more, drinks].map(basket => isFromOutside(basket, 'Turkey'))).toEqual([false, false, true]);
  expect(isFromOutside(drinks, 'Poland')).toBe(false);
});

test.each<[Market, Name, returns: number]>([
  ['Mexico', 'crisps', 0],
  ['Mexico', 'lorryNuts', 1],
  ['Turkey', 'lorryNuts', 1],
])(
  '%s: the first product goes in beside a return, which stays if the route of %s fetches it',
  (market, name, returns) => {
    // The return is on the lorry route. It has no say in what fits, so crisps still go in, and the
    // return is then dropped because their route is another.
    const given = { id: 'cola', item: { ...item('cola'), routeTypeId: 'lorry' }, quantity: 1, isReturn: true };
    const add = { id: name, item: products[name], quantity: 1, siteId: CountrySiteId[market] };
    const { productsData, productReturnsCount } = run(shop, updateDepositCartAction(given), updateCartAction(add));
    expect([productsData.length, productReturnsCount]).toEqual([1, returns]);
  },
);

test.each<[Name, racks: number, returns: string]>([
  ['nuts', 2, 'nuts'],
  ['lorryNuts', 2, 'lorryNuts'],
  ['cola', 0, 'nuts'],
])(
  'a new order of %s takes the place of the products alone, and %i racks and %s go back with it',
  (name, racks, returns) => {
    const siteId = CountrySiteId.Turkey;
    const rack = { id: 'rack', item: { ...item('crisps'), depositPrice: 3 }, quantity: 2, isDepositInfoRack: true };
    // handleDepositCart does not ask fitInto, so returns of two routes can be held side by side
    // until a new order settles the route.
    const given = (['nuts', 'lorryNuts'] as const).map(id => ({ ...lineOf(id), isReturn: true }));
    const before = run(
      shop,
      ...(['crisps', 'nuts'] as const).map(id => updateCartAction({ ...lineOf(id), siteId })),
      ...[rack, ...given].map(change => updateDepositCartAction({ ...change, siteId })),
    );
    const product = { id: name, product: products[name], quantity: 1 };
    // The old lines are still in the basket when the racks are checked. That is how cola is seen
    // to replace snacks and the 2 racks go, while either kind of nuts keeps them.
    const after = run(before, addProductsAction({ products: [product], replaces: true, siteId }));
    expect(after.productsData.map(({ id }) => id)).toEqual([name]);
    expect([after.depositCount, after.productReturns?.map(({ id }) => id)]).toEqual([racks, [returns]]);
    // Two returns went in and one is left, so the count has to follow the filtered list.
    expect(after.productReturnsCount).toBe(1);
    expect(after.summaryDataValues.checkoutSummary.returnAmount).toBeGreaterThan(0);
  },
);
