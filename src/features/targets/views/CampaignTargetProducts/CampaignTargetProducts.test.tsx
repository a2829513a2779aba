/*
 * Draws the campaign's screen with none of its products to show, and checks that another try is
 * offered after a failed load but not when the catalogue just lacks them. The gesture handler's
 * setup is imported first, so that it is in place before the components load.
 */
import 'react-native-gesture-handler/jestSetup';

import { render, screen } from '@testing-library/react-native';

import { catalogueOf, item, run, shop } from '@/features/basket/testShop';
import { fetchCampaignTargetProductsAction } from '@/features/targets/actions';
import { createTestStore } from '@/testing/createTestStore';
import { InSafeArea } from '@/testing/InSafeArea';
import { inScreen } from '@/testing/inScreen';
import { setMarket } from '@/testing/setMarket';

import { CampaignTargetProducts } from './CampaignTargetProducts';

test.each([
  { catalogue: 'could not be loaded', hasFailed: true, offersAnotherTry: true },
  { catalogue: 'has none of the products', hasFailed: false, offersAnotherTry: false },
])('a catalogue that $catalogue: another try is offered ($offersAnotherTry)', ({ hasFailed, offersAnotherTry }) => {
  setMarket('Poland');
  // The failed catalogue is empty and the other one has cola, while the campaign asks for nuts.
  // Both rows so end with an empty list and differ in the reason for it.
  const store = createTestStore({
    product: { hasFailed },
    productCart: run(shop, catalogueOf(hasFailed ? [] : [item('cola')])),
    store: { currentStore: { storeId: '1' }, currentStoreId: '1' },
  });
  // The screen has no props and finds the chosen ids in the Redux state, so they are put there
  // before it is drawn.
  store.dispatch(fetchCampaignTargetProductsAction(['nuts']));
  render(
    <InSafeArea>
      <CampaignTargetProducts />
    </InSafeArea>,
    { wrapper: inScreen(store).wrapper },
  );
  // The query gives null for a missing element instead of throwing, so one line can check both
  // rows.
  expect(screen.queryByTestId('scrollView_loadFailure') !== null).toBe(offersAnotherTry);
});
