/*
 * Builds a test wrapper around a two-screen native stack inside the app's providers. The children
 * stand in the first screen, which the stack opens with; navigating to the empty second one takes
 * the focus from them, and going back returns it.
 */
import { createNavigationContainerRef, NavigationContainer } from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import type { ReactNode } from 'react';

import { appProviders } from './appProviders';

type Routes = { Screen: object | undefined; bottomTab: object | undefined };
const Stack = createNativeStackNavigator<Routes>();

/** As `appProviders`, in a screen that has the focus; `navigation` can cover it by the tabs. */
export function inScreen(...options: Parameters<typeof appProviders>) {
  // Made once per call, outside `wrapper`: a component created anew at each render would be
  // another type to React, which would mount the whole tree again and lose its state.
  const Providers = appProviders(...options);
  const navigation = createNavigationContainerRef<Routes>();
  const wrapper = ({ children }: { children: ReactNode }) => (
    <Providers>
      <NavigationContainer ref={navigation}>
        <Stack.Navigator>
          <Stack.Screen name="Screen">{() => children}</Stack.Screen>
          <Stack.Screen name="bottomTab">{() => null}</Stack.Screen>
        </Stack.Navigator>
      </NavigationContainer>
    </Providers>
  );
  return { wrapper, navigation };
}
