/*
 * Checks the router of TabStack through real navigation: a stack is opened with given routes, one
 * screen is asked for by name, and the names left in the stack are compared.
 */
import { NavigationContainer } from '@react-navigation/native';
import { act, render } from '@testing-library/react-native';

import { views } from '@/config/routes/views';
import { navigationRef } from '@/hooks/navigation/navigationRef';

import { TabStack } from './TabStack';

const { order, productCatalogueView: catalogue, productProof: product } = views;
const screens = [order, catalogue, product].map(name => ({ name, getComponent: () => () => null }));

// In the last case the first screen is not open, so it is pushed over the other two, and the
// router then cuts them off.
test.each([
  { open: [order, catalogue], goTo: product, left: [order, catalogue, product] },
  { open: [order, catalogue, product], goTo: catalogue, left: [order, catalogue] },
  { open: [order, catalogue, product], goTo: order, left: [order] },
  { open: [catalogue, product], goTo: order, left: [order] },
])('from $open to $goTo', ({ open, goTo, left }) => {
  render(
    <NavigationContainer ref={navigationRef} initialState={{ routes: open.map(name => ({ name })) }}>
      <TabStack screens={screens} />
    </NavigationContainer>,
  );
  act(() => navigationRef.navigate(goTo));
  expect(navigationRef.getRootState()?.routes.map(({ name }) => name)).toEqual(left);
});
