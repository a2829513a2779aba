/*
 * Checks how the sign-in flow rearranges the screens, against a real native stack whose screens
 * are empty. Each test lays out a stack, calls one function of screens.ts inside act, and reads
 * the routes back from the shared navigationRef. Names show which screens are open; keys show
 * whether they are the same instances as before.
 */
import { NavigationContainer } from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { act, render } from '@testing-library/react-native';

import type { RouteName, RouteParameters } from '@/config/routes/routeParameters';
import { navigationRef } from '@/hooks/navigation/navigationRef';

import { closeScreensBelow, openGate, resetToScreen } from './screens';

const Stack = createNativeStackNavigator<RouteParameters>();
const known = ['LandingPage', 'Login', 'bottomTab', 'Account', 'StoreSelection', 'NoInternetModalPopup'] as const;

const open = () => navigationRef.getRootState()?.routes ?? [];

/** Begins with these screens, the last one on top. */
function show(names: RouteName[]) {
  // The initial state has names only. The navigator adds the keys while rendering, so the routes
  // are read afterwards.
  render(
    <NavigationContainer ref={navigationRef} initialState={{ routes: names.map(name => ({ name })) }}>
      <Stack.Navigator>
        {known.map(name => (
          <Stack.Screen key={name} name={name}>
            {() => null}
          </Stack.Screen>
        ))}
      </Stack.Navigator>
    </NavigationContainer>,
  );
  return open();
}

test('a reset leaves nothing of the last session, not even a screen of the same name', async () => {
  const before = show(['Login', 'bottomTab', 'Account']);
  await act(() => resetToScreen('bottomTab'));
  expect(open().map(({ name }) => name)).toEqual(['bottomTab']);
  // Names can't tell a fresh tab screen from the old one. A kept key would mean that the old
  // screen, with its state, had survived.
  expect(before.map(({ key }) => key)).not.toContain(open()[0]?.key);
});

// With the tabs in the stack openGate resets, which leaves the gate alone. Without them it
// navigates, so the two screens below stay for the way back.
test.each<{ from: RouteName[]; to: RouteName[] }>([
  { from: ['bottomTab', 'Account'], to: ['StoreSelection'] },
  { from: ['LandingPage', 'Login'], to: ['LandingPage', 'Login', 'StoreSelection'] },
])('the way back from the choice of a store leads to no tabs: $from', async ({ from, to }) => {
  show(from);
  await act(async () => openGate('StoreSelection'));
  expect(open().map(({ name }) => name)).toEqual(to);
});

test.each<{ over: RouteName[] }>([{ over: [] }, { over: ['NoInternetModalPopup'] }])(
  'a screen that stays at a sign-out keeps what it holds, and loses what lay below: under $over',
  async ({ over }) => {
    const before = show(['bottomTab', 'Login', ...over]);
    await act(async () => closeScreensBelow());
    // Only the tabs at index 0 go. With the dialog on top, the last route that is no dialog is
    // still Login at index 1, so both Login and the dialog keep their keys.
    expect(open().map(({ key }) => key)).toEqual(before.slice(1).map(({ key }) => key));
  },
);
