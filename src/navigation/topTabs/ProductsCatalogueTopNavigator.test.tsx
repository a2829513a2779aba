/*
 * Runs the catalogue's tabs inside a real TabStack and steers them from outside through
 * navigationRef. The tests cover three things: new parameters reach all tabs, a request for the
 * brands ends at the products, and the screen closes when its route type is gone.
 */
import { CommonActions, NavigationContainer } from '@react-navigation/native';
import { act, render } from '@testing-library/react-native';

import { views } from '@/config/routes/views';
import { updateCategoryTypeAction } from '@/features/catalogue/actions';
import { setCurrentStore } from '@/features/session/stores/stores';
import { getCurrentRoute, navigationRef } from '@/hooks/navigation/navigationRef';
import { TabStack } from '@/navigation/tabStacks/TabStack';
import { appProviders } from '@/testing/appProviders';
import { createTestStore } from '@/testing/createTestStore';

import { ProductsCatalogueTopNavigator } from './ProductsCatalogueTopNavigator';

const screens = [{ name: views.productCatalogueView, getComponent: () => ProductsCatalogueTopNavigator }];

/** What the tabs of the catalogue are opened with. */
const tabParameters = () => navigationRef.getRootState()?.routes[0]?.state?.routes.map(({ params }) => params);

const open = () =>
  render(
    <NavigationContainer ref={navigationRef}>
      <TabStack screens={screens} />
    </NavigationContainer>,
    { wrapper: appProviders(createTestStore()) },
  );

// The second round matters: the first goes from no parameters to some, the second from one route
// type to another while the catalogue stays open. Both change the navigationKey of the tabs, which
// makes them anew.
test('all tabs follow when the open catalogue is opened for another route type', () => {
  open();
  expect(tabParameters()).toEqual(Array(4).fill(undefined));
  for (const routeTypeId of [1, 2]) {
    act(() => navigationRef.navigate(views.productCatalogueView, { routeTypeId }));
    expect(tabParameters()).toEqual(Array(4).fill({ routeTypeId }));
  }
});

// The promotions are opened first because the products are open at the start; without that step
// the test would pass even if the second request did nothing.
test('who asks for the brands finds the products here', () => {
  open();
  for (const screen of [views.promotionCatalogue, views.browseBrands]) {
    act(() => navigationRef.dispatch(CommonActions.navigate(views.productCatalogueView, { screen })));
  }
  expect(getCurrentRoute()).toBe(views.productCatalogue);
});

test.each([
  { name: 'another store', end: setCurrentStore({ storeId: '2' }, '1') },
  { name: 'another day', end: updateCategoryTypeAction({ categoryType: '' }) },
])("$name closes a route type's catalogue, and the choice comes back", ({ end }) => {
  // The route type is chosen from the beginning, as the catalogue leaves only on the change from a
  // value to none.
  const store = createTestStore({ product: { selectedCategoryType: 'Sweets', selectedRouteTypeId: 2 } });
  render(
    <NavigationContainer ref={navigationRef}>
      <TabStack screens={[{ name: views.order, getComponent: () => () => null }, ...screens]} />
    </NavigationContainer>,
    { wrapper: appProviders(store) },
  );
  act(() => navigationRef.navigate(views.productCatalogueView, { routeTypeId: 2 }));
  expect(getCurrentRoute()).toBe(views.productCatalogue);
  // The order screen lies under the catalogue, so going back to it takes the catalogue off the
  // stack.
  act(() => void store.dispatch(end));
  expect(getCurrentRoute()).toBe(views.order);
});
