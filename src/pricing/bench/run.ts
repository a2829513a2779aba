/*
 * Times two workloads and writes the results as one block of text: pricing a whole catalogue under
 * promotions, and repricing a basket after one of its lines changed. The work starts as soon as
 * the module is loaded, and its order matters, because the earliest timing has to meet code that
 * has not run yet. The catalogue time is then set against a smaller catalogue and against a bare
 * loop over the same products. Amounts that differ between loop and app stop the run before
 * anything is written.
 */
import { GetBasketPageSummary, GetBasketSummary } from '@/pricing/basket/basketSummary';
import { GetCartProducts } from '@/pricing/basket/cartPricing';
import { formattingOnce, GetOrderProduct } from '@/pricing/products/orderProduct';
import type { OrderProduct, Product } from '@/pricing/products/types';
import { GetPromotionalProducts } from '@/pricing/promotions/promotionalProducts';

import { bareLoop, givesSameAmounts } from './bareLoop';
import { pricing, productsFor, rulesFor, siteId } from './data';
import { inWords, timed } from './timed';

const PROMOTIONS = 500;
const LINES = 200;

/**
 * Leaving out `promotions` builds the rules within the call, so timed callers pass them in to keep
 * that cost off the clock.
 */
function priceCatalogue(products: readonly Product[], promotions = rulesFor(PROMOTIONS, products)): OrderProduct[] {
  const { promotionalProducts } = GetPromotionalProducts({ promotions }, products);
  // Made anew in each call, so the set-up of the currency format is part of every timed pass.
  const settings = { ...pricing, currencyFormat: formattingOnce(pricing.currencyFormat), promotionalProducts };
  return products.map(product => GetOrderProduct(product, settings));
}

function catalogueTime(count: number) {
  const products = productsFor(count);
  const promotions = rulesFor(PROMOTIONS, products);
  return timed(() => priceCatalogue(products, promotions));
}

function changedCartTime(products: readonly Product[], priced: readonly OrderProduct[]) {
  const promotions = rulesFor(PROMOTIONS, products);
  // Quantities run from 1 to 9 and start over: index 8 gets 9, index 9 gets 1.
  const lines = priced.slice(0, LINES).map((item, index) => ({ id: item.id, item, quantity: (index % 9) + 1 }));
  let quantity = 1;
  return timed(() => {
    quantity += 1;
    // The other lines stay the same objects. The index must lie below `LINES`, or nothing would
    // change.
    const changed = lines.map((line, index) => (index === 50 ? { ...line, quantity } : line));
    const cart = GetCartProducts(changed, { siteId, promotions, products, totalPriceDecimalPlaces: 2 });
    const request = { products: cart, siteId, totalPriceDecimalPlaces: 2 };
    return [GetBasketSummary(request), GetBasketPageSummary(request)];
  });
}

// Before all else, so that its first pass is a cold one.
const large = catalogueTime(5000);
/**
 * A quarter of the large catalogue, so a growth of 4.0 means time in proportion to the number of
 * products.
 */
const small = catalogueTime(1250);
const products = productsFor(5000);
const priced = priceCatalogue(products);
const bare = timed(() => bareLoop(products, priced));
// The ratio means something only while both sides work out equal amounts.
if (!givesSameAmounts(products, priced)) throw new Error('The bare loop does other sums than the app');
const cart = changedCartTime(products, priced);

// The limits in brackets are only printed; a slower result does not fail the run. The empty last
// entry ends the output with a line break.
process.stdout.write(
  [
    `catalogue of 5,000 products under ${PROMOTIONS} promotions: ${inWords(large)}`,
    `growth from 1,250 to 5,000 products: ${(large.median / small.median).toFixed(1)} (at most 4.5)`,
    `the bare operations with decimal.js: ${inWords(bare)}`,
    `ratio to them: first pass ${(large.first / bare.first).toFixed(1)}, median ${(large.median / bare.median).toFixed(1)} (at most 3)`,
    `basket of ${LINES} lines after one changed: ${inWords(cart)} (at most 8)`,
    '',
  ].join('\n'),
);
