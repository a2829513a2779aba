/*
 * Presses the phone's back button on three routes and checks whether the question appears and
 * which route is current afterwards. Navigator and listener are both real, because the test is
 * about which of them hears the button first. The order of mounting therefore follows the app: the
 * popup, then the navigator, then the opening of the first screen.
 */
import { NavigationContainer } from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { act, render, screen } from '@testing-library/react-native';
import { DeviceEventEmitter } from 'react-native';

import { firstScreen } from '@/hooks/navigation/firstScreen';
import { getCurrentRoute, navigationRef } from '@/hooks/navigation/navigationRef';
import { appProviders } from '@/testing/appProviders';
import { createTestStore } from '@/testing/createTestStore';
import { InSafeArea } from '@/testing/InSafeArea';

import { ExitConfirmation } from './ExitConfirmation';

const Stack = createNativeStackNavigator();

// The three outcomes: the terms screen asks and stays, Home stays without a question, and Account
// is left to the navigator, which goes back.
test.each([
  { route: 'loginTermsAndCondition', asks: true, stays: true },
  { route: 'Home', asks: false, stays: true },
  { route: 'Account', asks: false, stays: false },
])('back on $route asks to leave the app: $asks, and stays there: $stays', async ({ route, asks, stays }) => {
  // The route starts at index 1 with Splash beneath it, so a press that nobody holds back shows as
  // a move to Splash.
  const app = (hasNavigator: boolean) => (
    <InSafeArea>
      {hasNavigator && (
        <NavigationContainer
          ref={navigationRef}
          initialState={{ index: 1, routes: [{ name: 'Splash' }, { name: route }] }}
        >
          <Stack.Navigator>
            <Stack.Screen name="Splash">{() => null}</Stack.Screen>
            <Stack.Screen name={route}>{() => null}</Stack.Screen>
          </Stack.Navigator>
        </NavigationContainer>
      )}
      <ExitConfirmation />
    </InSafeArea>
  );
  // Comes before the render, so that the popup waits for `open` below and does not listen straight
  // away.
  firstScreen.expect();
  // The navigator comes when the app's version has been checked.
  const { rerender } = render(app(false), { wrapper: appProviders(createTestStore()) });
  // The same popup stays mounted while the navigator joins it and adds its own listener for the
  // button.
  rerender(app(true));
  // Now the popup starts to listen, after the navigator, and so hears the button before it.
  act(() => firstScreen.open());

  await act(async () => DeviceEventEmitter.emit('hardwareBackPress'));
  // `queryAll` gives an empty list where `getBy` would throw, so one line serves both cases.
  expect(screen.queryAllByTestId('confirmation_modal_try_again')).toHaveLength(asks ? 1 : 0);
  expect(getCurrentRoute()).toBe(stays ? route : 'Splash');
});
