import { NavigationContainer } from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { render } from '@testing-library/react-native';

import { getCurrentRoute, holdNavigation } from './navigationRef';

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
  old.rerender(screens('Splash'));
  expect(getCurrentRoute()).toBe('Login');
  now.rerender(screens('Login'));
  old.unmount();
  expect(getCurrentRoute()).toBe('Login');
  now.unmount();
  expect(getCurrentRoute()).toBeUndefined();
});
