/*
 * Measures how long the basket's reducer takes for one change of quantity, and prints two figures:
 * the time on a large split basket, and how it grows when the catalogue is ten times larger. Each
 * measurement first builds a basket by running the loading actions through the real reducer. The
 * limits are printed beside the results and not enforced.
 */
import { productsLoaded, promotionsBound, rulesLoaded } from '@/features/catalogue/actions';
import { pricing, productsFor, rulesFor, siteId } from '@/pricing/bench/data';
import { inWords, timed } from '@/pricing/bench/timed';
import { GetOrderProduct } from '@/pricing/products/orderProduct';
import { GetPromotionalProducts } from '@/pricing/promotions/promotionalProducts';
import { PRODUCTS_FORMATTED_SUCCESS, SPLIT_RULE_SUCCESS } from '@/state/sharedActionTypes';

import { addProductsAction, type ProductCartAction, updateCartAction } from './actions';
import { emptyBasket, noCatalogue } from './initialState';
import { productCartReducer } from './reducer';

/**
 * Made once and used for both catalogue sizes, so the number of rules does not differ between the
 * runs compared.
 */
const rules = { promotions: rulesFor(500, productsFor(500)) };

/** One plus, through the reducer, on a basket that is split between two warehouses. */
function plusTime(productCount: number, lineCount: number) {
  // Alternating categories give the split two kinds: place 0 is a snack, place 1 a beverage.
  const sent = productsFor(productCount).map((each, at) => ({ ...each, categoryType: at % 2 ? 'BEVERAGE' : 'SNACK' }));
  const bound = GetPromotionalProducts(rules, sent);
  const settings = { ...pricing, promotionalProducts: bound.promotionalProducts, hasSplitRule: true };
  const products = sent.map(product => GetOrderProduct(product, settings));
  // Quantities run from 1 to 9 and start again, so the tenth line has 1.
  const lines = products
    .slice(0, lineCount)
    .map((product, at) => ({ id: product.id, product, quantity: (at % 9) + 1 }));
  // The lines come last, when products, rules and split are already in the state.
  const loads: ProductCartAction[] = [
    productsLoaded(sent, { depositsProduct: [], isCE: false }),
    rulesLoaded(rules),
    promotionsBound(bound),
    { type: SPLIT_RULE_SUCCESS, payload: { split: 'Y', type: 'Internal,External' } },
    {
      type: PRODUCTS_FORMATTED_SUCCESS,
      payload: { products, siteId: Number(siteId), featureFlags: noCatalogue.featureFlags },
    },
    addProductsAction({ products: lines }),
  ];
  let basket = loads.reduce(productCartReducer, emptyBasket);
  // An unsplit basket would give a figure that does not match its printed label.
  if (!basket.splitOrderDetails?.isSplit) throw new Error('The basket of the bench is not split');
  // Kept outside the timed function, so each run sends a number that differs from the last,
  // beginning with 2.
  let quantity = 1;
  return timed(() => {
    quantity += 1;
    basket = productCartReducer(basket, updateCartAction({ id: 10, quantity }));
  });
}

const large = plusTime(5000, 200);
// A small basket takes about a millisecond: a few turns for each keep the machine's noise out of the ratio.
const turns = [1, 2, 3].map(() => ({ many: plusTime(5000, 20).median, few: plusTime(500, 20).median }));
/**
 * Each minimum is taken on its own, possibly from different turns: 1.3, 1.2 and 1.5 against 1.0,
 * 1.1 and 1.4 give 1.2 / 1.0 = 1.2.
 */
const growth = Math.min(...turns.map(({ many }) => many)) / Math.min(...turns.map(({ few }) => few));

process.stdout.write(
  [
    `one plus on a split basket of 200 lines: ${inWords(large)} (at most 16)`,
    `one plus on 20 lines, 5,000 products against 500: ${growth.toFixed(1)} (at most 1.5)`,
    '',
  ].join('\n'),
);
