/*
 * Checks who owns the shared `navigationRef` when containers overlap, and how `navigateToScreen`
 * returns to a route that is already in the stack. Both tests draw real containers with
 * `holdNavigation` as their ref, so drawing and unmounting them is what hands the navigation over.
 * Stack entries are compared by key, because a route that begins anew keeps its name.
 */
import { NavigationContainer } from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { act, render } from '@testing-library/react-native';

import { views } from '@/config/routes/views';

import { getCurrentRoute, holdNavigation, navigateToScreen, navigationRef } from './navigationRef';

const Stack = createNativeStackNavigator();

const screens = (name: string) => (
  <NavigationContainer ref={holdNavigation}>
    <Stack.Navigator>
      <Stack.Screen name={name}>{() => null}</Stack.Screen>
    </Stack.Navigator>
  </NavigationContainer>
);

test('screens that are drawn once more, and go, after new ones were drawn leave the navigation to those', () => {
  const old = render(screens('Splash'));
  const now = render(screens('Login'));
  // The newer container has marked this one as replaced, so drawing it again must not take the
  // navigation back.
  old.rerender(screens('Splash'));
  expect(getCurrentRoute()).toBe('Login');
  now.rerender(screens('Login'));
  old.unmount();
  expect(getCurrentRoute()).toBe('Login');
  now.unmount();
  expect(getCurrentRoute()).toBeUndefined();
});

test.each([
  { name: views.orderHistory, isNew: true },
  { name: views.pointsBreakdown, isNew: true },
  { name: views.yourRewardsView, isNew: true },
  { name: views.myStores, isNew: false },
])('news lead back to the open $name, which begins anew: $isNew', async ({ name, isNew }) => {
  render(
    <NavigationContainer ref={holdNavigation}>
      <Stack.Navigator>
        {[views.account, name, views.faq].map(each => (
          <Stack.Screen key={each} name={each}>
            {() => null}
          </Stack.Screen>
        ))}
      </Stack.Navigator>
    </NavigationContainer>,
  );
  const routes = () => navigationRef.getRootState()?.routes ?? [];
  for (const each of [name, views.faq]) await act(async () => navigateToScreen(each));
  const [account, open] = routes();
  // Either way the FAQ route on top is dropped. A history is reset at index 1 without its old key,
  // so it gets a new one; `myStores` is popped back to and keeps its key.
  await act(async () => navigateToScreen(name));
  expect(routes().map(route => route.name)).toEqual([views.account, name]);
  expect(routes().map(({ key }, place) => key === [account, open][place]?.key)).toEqual([true, !isNew]);
});
