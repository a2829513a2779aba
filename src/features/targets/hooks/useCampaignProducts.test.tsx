/*
 * Checks that the hook remembers ids and not products. The ids are chosen while the catalogue is
 * still empty, then two catalogues follow and the lists have to change with them. The steps share
 * one Redux store and one rendered hook, so their order matters.
 */
import { act, renderHook } from '@testing-library/react-native';

import { catalogueOf, item } from '@/features/basket/testShop';
import { setCurrentStore } from '@/features/session/stores/stores';
import type { OrderProduct } from '@/pricing/products/types';
import { appProviders } from '@/testing/appProviders';
import { createTestStore } from '@/testing/createTestStore';
import { setMarket } from '@/testing/setMarket';

import { useCampaignProducts } from './useCampaignProducts';

jest.mock('@react-navigation/native', () => ({ useNavigation: () => ({}) }));

test("a campaign's products are those of the catalogue that is there, also when it comes after they were chosen", () => {
  setMarket('Spain');
  const store = createTestStore({ store: { currentStore: { storeId: '1' }, currentStoreId: '1' } });
  const { result } = renderHook(useCampaignProducts, { wrapper: appProviders(store) });
  const priced = (...products: OrderProduct[]) => act(() => void store.dispatch(catalogueOf(products)));
  // Id and price are enough to tell which catalogue a product came from.
  const shown = () => {
    const { campaignProducts, discoverProducts } = result.current;
    return [campaignProducts, discoverProducts].map(list => list.map(({ id, basePriceValue }) => [id, basePriceValue]));
  };

  act(() => {
    result.current.getCampaignProducts(['nuts', 'crisps', 'gone']);
    result.current.getDiscoverProducts(['nuts']);
  });
  expect(shown()).toEqual([[], []]);
  // The ids were chosen as nuts, crisps, but the list comes in the catalogue's order. The id
  // "gone" has no product and is left out.
  priced({ ...item('crisps'), basePriceValue: 1 }, { ...item('nuts'), basePriceValue: 2 });
  expect(shown()).toEqual([
    [
      ['crisps', 1],
      ['nuts', 2],
    ],
    [['nuts', 2]],
  ]);

  // The chosen ids outlive the change of store. The new catalogue has nuts at 3 instead of 2 and
  // no crisps, so crisps leaves the first list.
  act(() => void store.dispatch(setCurrentStore({ storeId: '2' }, '1')));
  priced({ ...item('nuts'), basePriceValue: 3 });
  expect(shown()).toEqual([[['nuts', 3]], [['nuts', 3]]]);
});
