/*
 * Builds a small Spanish shop for tests: three products, five promotions and a basket reducer that
 * is already loaded with them. `testStore` prices the products, `item` and `catalogueOf` hand them
 * out, and `run` plays actions through the real reducer. `shop` is made by the same `run`, so it
 * has passed through the loading steps that the tests rely on.
 */
import { CountrySiteId } from '@/config/markets';
import { productsLoaded, rulesLoaded } from '@/features/catalogue/actions';
import type { OrderProduct, Product } from '@/pricing/products/types';
import { PromoConditionType, PromotionType } from '@/pricing/promotions/vocabulary';
import { promotion, testStore } from '@/pricing/testStore';
import { PRODUCTS_FORMATTED_SUCCESS, SPLIT_RULE_SUCCESS } from '@/state/sharedActionTypes';

import type { ProductCartAction } from './actions';
import { emptyBasket, noCatalogue } from './initialState';
import { productCartReducer } from './reducer';
import type { ProductCartState } from './types';

/**
 * The spaces around the Spanish name are deliberate: tests expect `el crisps` without them.
 */
const product = (id: string, categoryType: string, basePrice: number, more?: Partial<Product>): Product => ({
  id,
  externalId: `x-${id}`,
  displayName: { en: id, es: ` el ${id} ` },
  categoryType,
  routeTypeId: 'van',
  warehouse: 'Internal',
  price: { basePrice, tax: [{ type: 'VAT', value: 10, valueType: '%' }] },
  ...more,
});

/**
 * Nuts go in sixes, so a suggested 5 becomes 6. Many tests count on these prices, so a change here
 * moves their totals.
 */
const sent = [
  product('crisps', 'SNACK', 10),
  product('cola', 'BEVERAGE', 20),
  product('nuts', 'SNACK', 5, { allowedInMultiplesOf: 6, minimumOrderQuantity: 4 }),
];
const on = (id: string) => [{ type: PromoConditionType.Product, products: [id] }];
/**
 * Each promotion has a threshold that tests step over: 2 colas give a free one, 5 crisps a gift of
 * choice, 2 crisps 10 points, 12 nuts 5 percent, and 9 crisps with 1 cola 10 percent. The numbers
 * in '9,1' follow the order of the two conditions, crisps before cola.
 */
const promotions = [
  promotion(
    'gift',
    PromotionType.BUYXGETY,
    [{ buy_qty: 2 }, { reward_qty: 1 }, {}, { gift_product: 'cola' }],
    on('cola'),
  ),
  promotion(
    'choice',
    PromotionType.BuyXGetYFromList,
    [{ buy_qty: 5 }, { reward_qty: 1 }, {}, {}, {}, { giftProducts: ['cola', 'nuts'] }],
    on('crisps'),
  ),
  promotion('points', PromotionType.BxGyPoints, [{ buy_qty: 2 }, { point: 10 }], on('crisps')),
  promotion('tier', PromotionType.LayeredDiscount, [{ first_layered_discount: 5, buy_qty: 12 }], on('nuts')),
  promotion(
    'pair',
    PromotionType.LayeredAndPercentageDiscount,
    [{ buy_quantity: '9,1' }, { percentage: 10 }],
    [...on('crisps'), ...on('cola')],
  ),
];

/** What the back end answers for this shop, by address. */
export const shopAnswers = {
  product: { products: sent.map(record => ({ ...record, subCategoryId: '5' })) },
  'promotion/rule': { promotions },
  splitDecisionList: [],
  content: { data: [] },
};

export const { priced } = testStore('Spain', sent, promotions, { hasSplitRule: true });

export function item(id: string): OrderProduct {
  const found = priced.find(each => each.id === id);
  // Fails at once on a mistyped id, instead of passing undefined on into a basket.
  if (!found) throw new Error(`The shop has no ${id}`);
  return found;
}

/**
 * Plays a refresh: tests pass a shorter or altered list to let products vanish, sell out or change
 * price.
 */
export const catalogueOf = (products: OrderProduct[]): ProductCartAction => ({
  type: PRODUCTS_FORMATTED_SUCCESS,
  payload: {
    products,
    siteId: CountrySiteId.Spain,
    featureFlags: { ...noCatalogue.featureFlags, totalPriceDecimalPlaces: 2, freeGoodRewardFlag: true },
  },
});

/**
 * The actions are applied from left to right, and the basket passed in is the starting state.
 */
export const run = (basket: ProductCartState, ...actions: ProductCartAction[]) =>
  actions.reduce(productCartReducer, basket);

/** For tests: the empty basket of a Spanish store, which is split from three beverages on. */
export const shop = run(
  emptyBasket,
  productsLoaded(sent, { depositsProduct: [], isCE: false }),
  rulesLoaded({ promotions }),
  { type: SPLIT_RULE_SUCCESS, payload: { split: 'Y', type: 'Internal,External', hasMoreThanBeverage: 3 } },
  catalogueOf(priced),
);
