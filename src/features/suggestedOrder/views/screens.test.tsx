import 'react-native-gesture-handler/jestSetup';

import { NavigationContainer } from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import type { ComponentType } from 'react';

import { CountrySiteId, type Market } from '@/config/markets';
import { updateCartAction, updateSuggestedOrderCartAction } from '@/features/basket/actions';
import { item, shop } from '@/features/basket/testShop';
import { suggestedOrderLoaded, updateCategoryTypeAction } from '@/features/catalogue/actions';
import { EasyOrderDetail } from '@/features/easyOrders/views/EasyOrderDetail';
import { EasyOrders } from '@/features/easyOrders/views/EasyOrders';
import { setCurrentStore } from '@/features/session/stores';
import { SuggestedOrderBannerItem } from '@/features/suggestedOrder/components/SuggestedOrderBannerItem';
import { useSuggestedOrderLoading } from '@/features/suggestedOrder/hooks/useSuggestedOrderLoading';
import { navigationRef } from '@/hooks/navigationRef';
import { answerCalls } from '@/testing/answerCalls';
import { appProviders } from '@/testing/appProviders';
import { createTestStore } from '@/testing/createTestStore';
import { InSafeArea } from '@/testing/InSafeArea';
import { setMarket } from '@/testing/setMarket';

import { EasyOrderSOContainer } from './EasyOrderSOContainer';

jest.mock('@/api/send', () => ({ ...jest.requireActual('@/api/send'), send: jest.fn() }));
jest.mock('@/components/organisms/PagingFlatList', () => ({
  PagingFlatList(props: object) {
    const { FlatList } = require('react-native');
    return <FlatList {...props} maintainVisibleContentPosition={undefined} />;
  },
}));

const Stack = createNativeStackNavigator();
const storeOf = (storeId: string) => ({ storeId, permissions: 'DO', userCategoryType: 'SNACK,BEVERAGE' });
const recommended = (...ids: string[]) =>
  ids.map((id, displayRank) => ({ batchId: '1', productId: `x-${id}`, suggestedUnits: '1', displayRank }));
const content = [{ id: 'so', tags: ['Suggested Order'], images: [{ id: 'so', image: 'https://pictures/so.png' }] }];

async function open(Screen: ComponentType, market: Market) {
  setMarket(market);
  const store = createTestStore({
    user: { loginstatus: true },
    store: { currentStore: storeOf('100') },
    global: { contentDataWithToken: content, featureFlags: [{ uid: `FF.${market}.Config.KVD_URL`, enable: 'so/' }] },
    productCart: {
      ...shop,
      extraData: { ...shop.extraData, siteId: CountrySiteId[market] },
      dataLoaded: { ...shop.dataLoaded, allPromotionalProductsLoaded: true },
    },
  });
  const Providers = appProviders(store);
  render(
    <InSafeArea>
      <Providers>
        <NavigationContainer ref={navigationRef}>
          <Stack.Navigator screenOptions={{ headerShown: false }}>
            <Stack.Screen name="Order" component={Screen} />
            <Stack.Screen name="EasyOrderDetail" component={EasyOrderDetail} />
          </Stack.Navigator>
        </NavigationContainer>
      </Providers>
    </InSafeArea>,
  );
  await act(async () => {});
  return {
    send: (...actions: Parameters<typeof store.dispatch>[0][]) => act(async () => actions.forEach(store.dispatch)),
    changeStore: () => act(async () => void store.dispatch(setCurrentStore(storeOf('200'), '100'))),
    basket: () => store.getState().productCart.productsData.map(({ id, quantity }) => `${quantity} ${id}`),
  };
}

function Home() {
  useSuggestedOrderLoading();
  return <SuggestedOrderBannerItem />;
}

const press = (testID: string) => act(async () => fireEvent.press(screen.getByTestId(testID)));
const addAll = () => press('vw_add_all_to_basket_button');

test("after a change of store the banner adds the new store's suggested order", async () => {
  const suggest = (...ids: string[]) =>
    answerCalls({
      'so/suggestedorder': [200, { productsByQuery: { statusCode: 200, products: recommended(...ids) } }],
    });
  suggest('crisps');
  const { changeStore, basket } = await open(Home, 'Poland');
  await press('add-basket-button');
  expect(basket()).toEqual(['1 crisps']);
  await press('btn_overlay_modal_close');

  suggest('nuts');
  await changeStore();
  await press('add-basket-button');
  expect(basket()).toEqual(['6 nuts']);
});

test('a change of store closes a past order, and the list shows the orders of the new store', async () => {
  const ordered = (...ids: string[]) =>
    answerCalls({ order: [200, { orders: ids.map(id => ({ id, items: [{ id: 'crisps', quantity: 0.4 }] })) }] });
  ordered('1');
  const { changeStore, basket } = await open(EasyOrders, 'Colombia');
  await press('btn_order_products');
  await press('btn_browseProductButton');
  expect(screen.getByTestId('add_all_to_basket_result')).toHaveTextContent(/0\s+0/);
  expect(basket()).toEqual([]);

  ordered('2', '3');
  await changeStore();
  expect(navigationRef.getCurrentRoute()?.name).toBe('Order');
  expect(screen.getAllByTestId('btn_order_products')).toHaveLength(2);
});

test('the Turkish page builds late recommendations for each category, and a new order takes the edited lines', async () => {
  answerCalls({ order: [200, { orders: [] }] });
  const { send, basket } = await open(EasyOrderSOContainer, 'Turkey');
  await send(updateCategoryTypeAction({ categoryType: 'BEVERAGE' }));
  await send(suggestedOrderLoaded(recommended('cola', 'crisps', 'nuts')));
  await send(updateCartAction({ id: 'cola', item: item('cola'), quantity: 1, alreadyInCartEnable: true }));
  await addAll();
  expect(basket()).toEqual(['2 cola']);
  await press('btn_overlay_modal_close');

  await press('category_second_your_favorites');
  await send(
    updateSuggestedOrderCartAction({ item: { id: 'crisps', quantity: 3 } }),
    updateSuggestedOrderCartAction({ item: { id: 'nuts', quantity: 0 } }),
  );
  await addAll();
  expect(basket()).toEqual(['2 cola']);
  await press('go_to_basket_button');
  expect(basket()).toEqual(['3 crisps']);
});
