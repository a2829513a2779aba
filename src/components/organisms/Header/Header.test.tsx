/*
 * Renders the header on a real navigation stack and checks where its buttons lead, which optional
 * parts appear and how much room it leaves at the top. `open` puts the screen above another one,
 * so going back has a target, and returns a spy on the store's dispatches. Routes are read through
 * the shared `navigationRef`, so only one tree should be mounted at a time.
 */
import { NavigationContainer } from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { StyleSheet, Text } from 'react-native';
import { SafeAreaProvider } from 'react-native-safe-area-context';

import { KitSlots } from '@/components/KitSlots';
import type { RouteParameters } from '@/config/routes/routeParameters';
import { getCurrentRoute, navigationRef } from '@/hooks/navigation/navigationRef';
import { appProviders } from '@/testing/appProviders';
import { createTestStore } from '@/testing/createTestStore';

import { Header } from './Header';
import type { HeaderProps } from './types';

const Stack = createNativeStackNavigator<RouteParameters>();
/**
 * The top inset of 30 is what the padding test at the end counts with.
 */
const statusBar = { frame: { x: 0, y: 0, width: 400, height: 800 }, insets: { top: 30, right: 0, bottom: 0, left: 0 } };

/** On a screen that was opened from the first one. */
function open(props: HeaderProps, slots = {}) {
  // The spy must be in place before the render. It still passes each action on to the store.
  const store = createTestStore();
  const actions = jest.spyOn(store, 'dispatch');
  const Providers = appProviders(store);
  render(
    <Providers>
      <SafeAreaProvider initialMetrics={statusBar}>
        <KitSlots value={slots}>
          <NavigationContainer
            ref={navigationRef}
            initialState={{ index: 1, routes: [{ name: 'LandingPage' }, { name: 'MyStores' }] }}
          >
            <Stack.Navigator screenOptions={{ headerShown: false }}>
              <Stack.Screen name="MyStores">{() => <Header {...props} />}</Stack.Screen>
              {(['LandingPage', 'Account', 'SearchProduct', 'SearchStore', 'SearchNotification'] as const).map(name => (
                <Stack.Screen key={name} name={name}>
                  {() => null}
                </Stack.Screen>
              ))}
            </Stack.Navigator>
          </NavigationContainer>
        </KitSlots>
      </SafeAreaProvider>
    </Providers>,
  );
  return actions;
}

/** By then the screen has come in. */
const arrive = () => act(() => jest.advanceTimersByTime(500));

// The first tap comes before the 400 ms of the back button are over and is ignored; `arrive` moves
// the clock by 500 ms. The caller's handler then replaces the navigation, so the route stays
// MyStores. Without a handler the same tap leads to LandingPage.
test('the way back is the caller’s, or one screen, and not yet open to the second tap that led here', () => {
  jest.useFakeTimers();
  const onBackClick = jest.fn();
  open({ isLeftContainer: true, onBackClick });
  fireEvent.press(screen.getByTestId('btn_header_left'));
  expect(onBackClick).not.toHaveBeenCalled();
  arrive();
  fireEvent.press(screen.getByTestId('btn_header_left'));
  expect([onBackClick.mock.calls.length, getCurrentRoute()]).toEqual([1, 'MyStores']);
  // The second `open` attaches the same `navigationRef`, so the first tree has to go.
  screen.unmount();

  open({ isLeftContainer: true });
  arrive();
  fireEvent.press(screen.getByTestId('btn_header_left'));
  expect(getCurrentRoute()).toBe('LandingPage');
});

// The third row sets both flags and shows that `searchNotification` wins over `searchData`.
test.each<{ props: HeaderProps; of: string; route: string }>([
  { props: {}, of: 'products', route: 'SearchProduct' },
  { props: { searchData: true }, of: 'stores', route: 'SearchStore' },
  { props: { searchData: true, searchNotification: true }, of: 'notifications', route: 'SearchNotification' },
])('a search for $of starts without old results', ({ props, of, route }) => {
  // The row's props come last and could override the two flags that bring up the search button.
  const actions = open({ isRightContainer: true, isSearchActive: true, ...props });
  fireEvent.press(screen.getByTestId('btn_header_Search_right'));
  expect(actions).toHaveBeenCalledWith({ type: 'EMPTY_SEARCH_RESULTS', payload: of });
  expect(getCurrentRoute()).toBe(route);
});

/**
 * Each part prints the props it received, so the test can read from the texts whether they were
 * passed on.
 */
const slots = {
  StorePicker: ({ isDisabled = false }) => <Text>{`Store picker${isDisabled ? ', disabled' : ''}`}</Text>,
  NotificationBellIcon: ({ callApi = false }) => <Text>{`Bell${callApi ? ' that loads' : ''}`}</Text>,
};
const everything: HeaderProps = {
  isRightContainer: true,
  isRegisterButtonActive: true,
  registerButtonText: 'Register',
  notificationConf: { enabled: true, callApi: true },
  showStoreSelector: true,
  storeProps: { isDisabled: true },
};
/**
 * The pattern matches texts with at least one character, in the order in which they are rendered.
 */
const texts = () => screen.queryAllByText(/./).map(text => text.props.children);

// Without slots only the register button is left, even with the bell and the store picker asked
// for. In the last row `isRightContainer` is missing, so the bell stays away, while
// `rightContainer` shows without that flag.
test.each([
  { props: everything, slots, shown: ['Register', 'Bell that loads', 'Store picker, disabled'] },
  { props: everything, slots: {}, shown: ['Register'] },
  {
    props: { ...everything, isNotificationBellIconDisabled: true },
    slots,
    shown: ['Register', 'Store picker, disabled'],
  },
  { props: { notificationConf: everything.notificationConf, rightContainer: <Text>Bag</Text> }, slots, shown: ['Bag'] },
])('parts of features: $shown', ({ props, slots, shown }) => {
  open(props, slots);
  expect(texts()).toEqual(shown);
});

// The inset is added to the caller's own top padding: 10 + 30 = 40 and 4 + 30 = 34. An explicit
// vertical padding of 0 means no room is added, and no top padding is set.
test.each<{ props: HeaderProps; above: number | undefined }>([
  { props: { containerStyle: { paddingVertical: 10 } }, above: 40 },
  { props: { containerStyle: { paddingTop: 4 } }, above: 34 },
  { props: { containerStyle: { paddingVertical: 0 } }, above: undefined },
])('room for the status bar: $above with $props', ({ props, above }) => {
  // A new function serves as a mark: the header's outer view is found by the `onLayout` it was
  // given.
  const onLayout = () => {};
  open({ ...props, onLayout });
  const [header] = screen.root.findAll(({ props }) => props.onLayout === onLayout && props.style);
  expect(StyleSheet.flatten(header?.props.style).paddingTop).toBe(above);
});
