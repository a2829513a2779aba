/*
 * Mounts the hook on a screen in a real stack, above another screen, so that a back press has
 * somewhere to go. A sign-in held open by a promise must keep the route at Login; once it has
 * ended, the same press leads to LandingPage.
 */
import { NavigationContainer } from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { act, render } from '@testing-library/react-native';
import { DeviceEventEmitter } from 'react-native';

import type { RouteParameters } from '@/config/routes/routeParameters';
import { signingInByHand } from '@/features/session/signIn/passwordSignIn';
import { getCurrentRoute, navigateToScreen, navigationRef } from '@/hooks/navigation/navigationRef';
import { appProviders } from '@/testing/appProviders';
import { createTestStore } from '@/testing/createTestStore';

import { useLoginAuth } from './useLoginAuth';

const Stack = createNativeStackNavigator<RouteParameters>();

function Login() {
  useLoginAuth();
  return null;
}

/**
 * The async act lets the navigation settle before the route is read.
 */
const pressHardwareBack = () => act(async () => DeviceEventEmitter.emit('hardwareBackPress'));

test("the phone's back button waits until a sign-in has ended", async () => {
  render(
    <NavigationContainer ref={navigationRef}>
      <Stack.Navigator>
        <Stack.Screen name="LandingPage">{() => null}</Stack.Screen>
        <Stack.Screen name="Login" component={Login} />
      </Stack.Navigator>
    </NavigationContainer>,
    { wrapper: appProviders(createTestStore()) },
  );
  await act(async () => navigateToScreen('Login'));

  // When the promise is made, `end` becomes its resolve, so the sign-in lasts until the test calls
  // it.
  let end = () => {};
  const signIn = signingInByHand(() => new Promise<void>(resolve => (end = resolve)));
  await pressHardwareBack();
  expect(getCurrentRoute()).toBe('Login');

  end();
  await signIn;
  await pressHardwareBack();
  expect(getCurrentRoute()).toBe('LandingPage');
});
