/*
 * Exercises the basket hooks against a real test store rather than mocked selectors. The helper
 * renders one card for nuts that joins the counter, the held quantity and the promotion marks, so
 * a press on a handler can be followed through the store and back into what the card shows. The
 * last table runs the quantity field alone, with a mock in place of the basket.
 */
import { act, renderHook } from '@testing-library/react-native';

import { settleBasketAction, updateCartAction } from '@/features/basket/actions';
import { item, shop } from '@/features/basket/testShop';
import { appProviders } from '@/testing/appProviders';
import { createTestStore } from '@/testing/createTestStore';
import { setMarket } from '@/testing/setMarket';

import { useLineQuantity } from './useLineQuantity';
import { useProductCounter } from './useProductCounter';
import { usePromotionMarks } from './usePromotionMarks';
import { useQuantity } from './useQuantity';

const nuts = { id: 'nuts', item: item('nuts') };

function card(changes: Parameters<typeof createTestStore>[0] = {}) {
  // Changes are spread last, so a test can replace a whole slice, the basket included.
  const store = createTestStore({ productCart: shop, ...changes });
  // The hook is wrapped in a mock so that its calls count how often the card is drawn.
  const useCard = jest.fn(() => ({
    counter: useProductCounter(),
    held: useLineQuantity('nuts'),
    ...usePromotionMarks(nuts.item),
  }));
  return { store, drawn: useCard, ...renderHook(useCard, { wrapper: appProviders(store) }) };
}

beforeEach(() => setMarket('Spain'));

test('a card starts at the smallest quantity, shows the tier reached, and goes below the minimum', () => {
  const { result, store } = card();
  act(() => {
    // Both taps use the handler of the same render, and the second leaves the line at 6.
    for (const tap of [nuts, nuts]) result.current.counter.handleAddToBasket(tap);
  });
  expect([result.current.held, result.current.layeredPrice.discountPercent]).toEqual([6, undefined]);
  act(() => result.current.counter.handleQuantityChange({ ...nuts, quantity: 12 }));
  // The tier is read only after the waiting change has been settled.
  act(() => void store.dispatch(settleBasketAction()));
  expect(result.current.layeredPrice.discountPercent).toBe(5);
  // 3 is under the minimum of nuts, so the counter sends 0 and the line goes.
  act(() => result.current.counter.handleQuantityChange({ ...nuts, quantity: 3 }));
  expect(result.current.held).toBe(0);
});

test('a plus on another product does not draw a card again', () => {
  const { store, drawn } = card();
  // The first draw is forgotten here, so only draws caused by the cola count.
  drawn.mockClear();
  act(() => void store.dispatch(updateCartAction({ id: 'cola', item: item('cola'), quantity: 1 })));
  expect(drawn).not.toHaveBeenCalled();
});

test('a product of another route asks first, and the chosen route type outlives an add', () => {
  setMarket('Chile');
  const { result, store } = card({
    global: { featureFlags: [{ uid: 'FF.Chile.ProductCatalog.UseCategoriesAPI', enable: 'true' }] },
    product: { selectedRouteTypeId: 'van' },
  });
  act(() => result.current.counter.handleAddToBasket(nuts));
  expect(store.getState().product).toMatchObject({ selectedCategoryType: 'SNACK', selectedRouteTypeId: 'van' });
  const cola = { id: 'cola', item: { ...item('cola'), routeTypeId: 'lorry' } };
  act(() => result.current.counter.handleAddToBasket(cola));
  // The count is still the 6 nuts: a conflict is reported and the cola stays out until the call is
  // repeated with replaces.
  expect([result.current.counter.conflict, store.getState().productCart.productsCount]).toEqual(['routeType', 6]);
  act(() => result.current.counter.handleAddToBasket({ ...cola, replaces: true }));
  expect([result.current.counter.conflict, result.current.held]).toEqual([undefined, 0]);
  expect(store.getState().product.selectedRouteTypeId).toBe('lorry');
});

// With multiples of 6, 7 rises to 12, while 997 would rise to 1002, past three digits, and steps
// back to 996. A maximum wins over the multiple, so 15 becomes 10. An empty field falls back to
// the minimum.
test.each([
  ['7', 6, undefined, 12],
  ['997', 6, undefined, 996],
  ['999', 1, undefined, 999],
  ['15', 6, 10, 10],
  ['', 6, undefined, 6],
])('typed "%s", sold by %s, at most %s: %s', (text, multiplier, maxQuantity, quantity) => {
  const changeCounter = jest.fn();
  const { result } = renderHook(() =>
    useQuantity({ value: 18, minQuantity: 6, multiplier, maxQuantity, changeCounter }),
  );
  act(() => result.current.handleTextChange(text));
  act(() => result.current.handleBlur());
  expect([result.current.inputQuantity, changeCounter.mock.calls]).toEqual([quantity, [[quantity]]]);
});
