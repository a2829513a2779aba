/*
 * Presses `GoBack` from different starting stacks and checks where it leads, and that a second
 * press of the same function changes nothing. The stack comes from `initialState`, while the store
 * and the `storeSelector` entry decide between the tabs and the landing page when nothing lies
 * below.
 */
import { NavigationContainer } from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { act, render } from '@testing-library/react-native';

import type { RouteName, RouteParameters } from '@/config/routes/routeParameters';
import { StorageService } from '@/state/storage/StorageService';
import { appProviders } from '@/testing/appProviders';
import { createTestStore } from '@/testing/createTestStore';

import { navigationRef } from './navigationRef';
import { useNavigate } from './useNavigate';

const Stack = createNativeStackNavigator<RouteParameters>();

let goBack: () => void;

function Screen() {
  goBack = useNavigate().GoBack;
  return null;
}

const open = () => navigationRef.getRootState()?.routes ?? [];
/**
 * Two stores, because `isGateOpen` takes a choice as due only with more than one.
 */
const stores = [{ storeId: '1' }, { storeId: '2' }];
const signedIn = { user: { loginstatus: true }, store: { stores } };

test.each<{ from: RouteName[]; state?: object; isChoiceDue?: boolean; to: RouteName }>([
  { from: ['OrderHistory'], state: signedIn, to: 'bottomTab' },
  { from: ['HtmlContent'], to: 'LandingPage' },
  // The tabs would open a store that nobody chose.
  { from: ['Login'], state: signedIn, isChoiceDue: true, to: 'LandingPage' },
  { from: ['LandingPage', 'HtmlContent'], state: signedIn, to: 'LandingPage' },
  { from: ['bottomTab'], state: signedIn, to: 'bottomTab' },
])('the way back from $from leads to $to, once', async ({ from, state = {}, isChoiceDue = false, to }) => {
  // Written for each row, false included, so that no row inherits the value of the one before.
  await StorageService.setLocalItem('storeSelector', isChoiceDue);
  render(
    <NavigationContainer ref={navigationRef} initialState={{ routes: from.map(name => ({ name })) }}>
      <Stack.Navigator>
        {(['LandingPage', 'Login', 'bottomTab', 'OrderHistory', 'HtmlContent'] as const).map(name => (
          <Stack.Screen key={name} name={name} component={Screen} />
        ))}
      </Stack.Navigator>
    </NavigationContainer>,
    { wrapper: appProviders(createTestStore(state)) },
  );
  // Kept before the tap, since a screen that opens puts its own function in `goBack`.
  const ofFirstTap = goBack;
  act(ofFirstTap);
  const opened = open();
  expect(opened.map(({ name }) => name)).toEqual([to]);
  // Where the landing page now stands alone, the focus check is what stops a second reset, which
  // would give it a new key under the same name.
  act(ofFirstTap);
  expect(open()[0]?.key).toBe(opened[0]?.key);
});
