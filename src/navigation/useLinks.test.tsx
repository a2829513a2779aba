/*
 * Checks what useLinks does with links that arrive while the app runs. The listener that the hook
 * registers is caught in arrive, so a test can send an address at a chosen moment. The tests cover
 * a link that meets an open dialog, one that has to wait during a sign-in, and a phone number,
 * which does not wait.
 */
import { NavigationContainer } from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { act, render } from '@testing-library/react-native';

import type { RouteParameters } from '@/config/routes/routeParameters';
import { WelcomeDiscountModal } from '@/features/home/components/WelcomeDiscountModal';
import { LoginPointsPopup } from '@/features/stores/components/StorePicker/LoginPointsPopup';
import { firstScreen } from '@/hooks/navigation/firstScreen';
import { getCurrentRoute, navigateToScreen, navigationRef } from '@/hooks/navigation/navigationRef';
import { links } from '@/platform/links';
import { addReasonToStay } from '@/platform/window';
import { LOGIN_USER_SUCCESS } from '@/state/sharedActionTypes';
import { appProviders } from '@/testing/appProviders';
import { createTestStore } from '@/testing/createTestStore';

import { confirmationRoutes } from './modalRoutes';
import { useLinks } from './useLinks';

const Stack = createNativeStackNavigator<RouteParameters>();

/**
 * Set when Links is rendered, so it can be called only after that.
 */
let arrive: (address: string) => void;
// No link has started the app, so the hook sees just those sent through arrive.
jest.spyOn(links, 'startLink').mockResolvedValue(null);
jest.spyOn(links, 'listen').mockImplementation(listener => {
  arrive = listener;
  return () => {};
});

/**
 * Stands beside the navigation container, not in it, as the hook works without the context of a
 * screen.
 */
function Links() {
  useLinks();
  return null;
}

// One cause is above zero in each case, so one dialog opens: 10 points with 0 percent gives the
// login points. What is left in user goes into the user state.
test.each([
  { dialog: 'LoginPointsModalPopup', loginPointsEarned: 10, percent: 0 },
  { dialog: 'WelcomeDiscountModalPopup', loginPointsEarned: 0, percent: 10 },
])('a link closes the $dialog, which does not come again over its screen', async ({ dialog, percent, ...user }) => {
  firstScreen.open();
  const store = createTestStore({
    user: { loginstatus: true, loginPointsEarnedFlag: true, ...user },
    promotion: { welcomeDiscount: { percent, promoId: 'W' } },
    store: { currentStore: { storeId: '1', surveyCompleted: true }, allStores: [{ storeId: '1' }] },
  });
  render(
    <>
      <NavigationContainer ref={navigationRef}>
        <Stack.Navigator>
          <Stack.Screen name="LandingPage">{() => null}</Stack.Screen>
          <Stack.Screen name="bottomTab">
            {() => (
              <>
                <LoginPointsPopup />
                <WelcomeDiscountModal />
              </>
            )}
          </Stack.Screen>
          <Stack.Screen name="MyStores">{() => <LoginPointsPopup />}</Stack.Screen>
          {confirmationRoutes.map(route => (
            <Stack.Screen key={route.name} {...route} />
          ))}
        </Stack.Navigator>
      </NavigationContainer>
      <Links />
    </>,
    { wrapper: appProviders(store) },
  );
  await act(async () => navigateToScreen('bottomTab'));
  expect(getCurrentRoute()).toBe(dialog);

  await act(async () => arrive('dalveroconsumer://app/MyStores'));
  // The dialog is gone from the stack. MyStores holds the login popup too, which could open again
  // there, so the list must end with MyStores.
  expect(navigationRef.getRootState()?.routes.map(({ name }) => name)).toEqual([
    'LandingPage',
    'bottomTab',
    'MyStores',
  ]);
  expect(store.getState().user.isLoginPopUpExecuted).toBe(true);
});

test.each([{ isSignedIn: false }, { isSignedIn: true }])(
  'a link that waits for the end of a sign-in leads nobody from the choice of a store: $isSignedIn',
  async ({ isSignedIn }) => {
    firstScreen.open();
    jest.useFakeTimers();
    const store = createTestStore({ user: { loginstatus: isSignedIn } });
    render(
      <>
        <NavigationContainer ref={navigationRef}>
          <Stack.Navigator>
            {(['Login', 'StoreSelection', 'MyStores'] as const).map(name => (
              <Stack.Screen key={name} name={name}>
                {() => null}
              </Stack.Screen>
            ))}
          </Stack.Navigator>
        </NavigationContainer>
        <Links />
      </>,
      { wrapper: appProviders(store) },
    );
    // The link is held back until answered is called.
    const answered = addReasonToStay(true);
    await act(async () => arrive('dalveroconsumer://app/MyStores'));
    // The choice of a store is opened before the wait ends, so the link is let go when that screen
    // is already there.
    await act(async () => {
      store.dispatch({ type: LOGIN_USER_SUCCESS, payload: true });
      navigateToScreen('StoreSelection');
      answered();
    });
    // Gives the link time to act late; without this the check could pass too early.
    await act(() => jest.advanceTimersByTimeAsync(1000));
    expect(getCurrentRoute()).toBe('StoreSelection');
    jest.useRealTimers();
  },
);

// An answer is awaited in both cases; the second also leaves the first screen unopened.
test.each([
  { when: 'an answer is awaited', isOpen: true },
  { when: 'the first screen is', isOpen: false },
])('a link to a phone number is followed at once, also while $when', async ({ isOpen }) => {
  // The tests above have opened the first screen, and that state outlasts them.
  firstScreen.expect();
  if (isOpen) firstScreen.open();
  // The spy is the same one in both cases, so the reset drops the call of the case before.
  const open = jest.spyOn(links, 'open').mockReset().mockResolvedValue(true);
  render(<Links />, { wrapper: appProviders(createTestStore()) });
  const answered = addReasonToStay(true);
  await act(async () => arrive('dalveroconsumer://app/Number/800-123'));
  // The hyphen is left out of the number, and it is dialled once.
  expect(open.mock.calls).toEqual([['tel:800123']]);
  // Ends the wait, so that it does not reach into the next case.
  answered();
});
