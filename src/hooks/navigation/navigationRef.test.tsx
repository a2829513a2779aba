import { NavigationContainer } from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { render } from '@testing-library/react-native';

import { getCurrentRoute, holdNavigation } from './navigationRef';

const Stack = createNativeStackNavigator();

const open = (name: string) =>
  render(
    <NavigationContainer ref={holdNavigation}>
      <Stack.Navigator>
        <Stack.Screen name={name}>{() => null}</Stack.Screen>
      </Stack.Navigator>
    </NavigationContainer>,
  );

test('screens that go after new ones were drawn leave the navigation to those', () => {
  const old = open('Splash');
  const now = open('Login');
  old.unmount();
  expect(getCurrentRoute()).toBe('Login');
  now.unmount();
  expect(getCurrentRoute()).toBeUndefined();
});
