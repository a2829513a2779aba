/** @jest-environment node */
import { addProducts } from '@/features/basket/counter';
import { openShop } from '@/testing/openShop';

import { getFinalAmount } from './finalAmount';

// Both totals must agree only while one warehouse delivers everything, so the sample keeps to the
// first product's route type.
test.each(['Brazil', 'Chile', 'Spain'] as const)('in %s suggested lines cost what the basket then says', market => {
  const { store } = openShop(market);
  const { extraData } = store.getState().productCart;
  const lines = extraData.formattedProducts
    .filter(({ outStock, routeTypeId }) => !outStock && routeTypeId === extraData.formattedProducts[0]?.routeTypeId)
    .slice(0, 7)
    .map(product => ({ id: product.id, product, quantity: 1 }));
  // The basket is totalled by this dispatch, so its summary has to come from a fresh getState()
  // afterwards.
  store.dispatch(addProducts({ products: lines }));
  const { basketSummary } = store.getState().productCart.summaryDataValues;
  expect(getFinalAmount({ suggestedProducts: lines, extraData })).toBe(basketSummary.finalAmount);
});
