/*
 * Follows the missing products through a failed load, an empty catalogue and a filled one, using a
 * real component tree over a test store.
 */
import { act, render, screen } from '@testing-library/react-native';

import { catalogueOf, item } from '@/features/basket/testShop';
import { productsFailed, productsRequested } from '@/features/catalogue/actions';
import { ProductInfoCard } from '@/features/catalogue/components/cards/ProductInfoCard';
import { appProviders } from '@/testing/appProviders';
import { createTestStore } from '@/testing/createTestStore';
import { setMarket } from '@/testing/setMarket';

import { MissingProducts } from './MissingProducts';

// The card draws nothing, so the test reads the properties it was called with.
jest.mock('@/features/catalogue/components/cards/ProductInfoCard', () => ({ ProductInfoCard: jest.fn(() => null) }));

test("missing products that come before the catalogue show when it arrives, with the store's permission", async () => {
  setMarket('Turkey');
  const store = createTestStore({ store: { currentStore: { storeId: '1', permissions: 'CE' } } });
  await render(<MissingProducts missing={[{ productId: '42' }]} />, { wrapper: appProviders(store) });
  expect(screen.toJSON()).toBeNull();
  // A heading without products would say that nothing is missing.
  await act(async () => {
    store.dispatch(productsFailed(''));
    store.dispatch(catalogueOf([]));
  });
  expect(screen.toJSON()).toBeNull();

  // A new request comes before the second answer, so the products arrive as a fresh load.
  await act(async () => void store.dispatch(productsRequested()));
  // The missing id '42' has to find the first product by its padded external id; the second has no
  // such id.
  const products = [{ ...item('cola'), externalId: '000000000000000042' }, item('nuts')];
  await act(async () => void store.dispatch(catalogueOf(products)));
  // The lengths must match too, so a card for the other product or a second render would fail
  // here.
  expect(jest.mocked(ProductInfoCard).mock.calls.map(([card]) => card)).toMatchObject([
    { data: { id: 'cola' }, permission: 'CE', isOutsideTabs: true },
  ]);
});
