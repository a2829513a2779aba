/*
 * Follows the back button of the customer support screen, once for a visit that began at the help
 * sheet and once for one that did not. Both runs must land on the page beneath, and the store must
 * ask for the sheet in the first run alone.
 */
import { NavigationContainer } from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { act, fireEvent, render, screen } from '@testing-library/react-native';

import { views } from '@/config/routes/views';
import { getCurrentRoute, navigationRef } from '@/hooks/navigation/navigationRef';
import { appProviders } from '@/testing/appProviders';
import { createTestStore } from '@/testing/createTestStore';

import { CustomerSupportStackNavigator } from './CustomerSupportStackNavigator';

const Stack = createNativeStackNavigator();

test.each([true, false])('the way back reopens the help sheet that led here: %s', isFromHelpBottomSheet => {
  jest.useFakeTimers();
  const store = createTestStore();
  // Index 1 starts on customer support with the FAQ already beneath it, so that going back has
  // somewhere to lead.
  const routes = [{ name: views.faq }, { name: views.customerSupport, params: { isFromHelpBottomSheet } }];
  render(
    <NavigationContainer ref={navigationRef} initialState={{ index: 1, routes }}>
      <Stack.Navigator screenOptions={{ headerShown: false }}>
        <Stack.Screen name={views.faq}>{() => null}</Stack.Screen>
        <Stack.Screen name={views.customerSupport} component={CustomerSupportStackNavigator} />
      </Stack.Navigator>
    </NavigationContainer>,
    { wrapper: appProviders(store) },
  );
  expect(getCurrentRoute()).toBe(views.activeRequestCustomerSupportTab);

  act(() => jest.advanceTimersByTime(500));
  fireEvent.press(screen.getByTestId('btn_header_left'));
  expect(getCurrentRoute()).toBe(views.faq);
  // With false nothing is dispatched, so this run also relies on the flag being false in a new
  // store.
  expect(store.getState().helpBottomSheet.shouldShowHelpBottomSheet).toBe(isFromHelpBottomSheet);
});
