/*
 * Mounts the popup next to a small stack of empty screens and checks when a tapped push message
 * opens it, where its buttons lead and what makes it go away. `openApp` has to come first in a
 * test: mounting makes the app listen through the mocked `push.listen`, which keeps the listener
 * in `tap`. `receive` then calls that listener as a tap on the message would. Results are read
 * from the shared `navigationRef`, the rendered texts, the store and the mocked calls, which
 * `openApp` sets back for each test.
 */
import { CommonActions, NavigationContainer } from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { act, fireEvent, render, screen, waitFor } from '@testing-library/react-native';
import { DeviceEventEmitter, Linking } from 'react-native';

import { NotificationAPI } from '@/api/services/NotificationAPI';
import { RewardAPI } from '@/api/services/RewardAPI';
import type { Market } from '@/config/markets';
import type { RouteParameters } from '@/config/routes/routeParameters';
import { modalViews } from '@/config/routes/views';
import { setCurrentStore } from '@/features/session/stores/stores';
import { firstScreen } from '@/hooks/navigation/firstScreen';
import { modalRefs } from '@/hooks/navigation/modalRefs';
import { getCurrentRoute, navigationRef } from '@/hooks/navigation/navigationRef';
import { notificationRoute } from '@/navigation/modalRoutes';
import { type PushMessage, push } from '@/platform/push';
import { cameFromNotification } from '@/state/notifications/cameFromNotification';
import { LOGOUT_USER_SUCCESS } from '@/state/sharedActionTypes';
import { StorageService } from '@/state/storage/StorageService';
import { appProviders } from '@/testing/appProviders';
import { createTestStore } from '@/testing/createTestStore';
import { setMarket } from '@/testing/setMarket';

import { NotificationPopup } from './NotificationPopup';

const Stack = createNativeStackNavigator<RouteParameters>();

const openURL = jest.spyOn(Linking, 'openURL').mockResolvedValue(undefined);
const markRead = jest.spyOn(NotificationAPI, 'setNotificationStatus');
const loadList = jest.spyOn(NotificationAPI, 'getNotificationList');
/**
 * Holds the listener handed over last, so a new `openApp` takes the taps over from the app of the
 * test before.
 */
let tap: (message: PushMessage) => void;
jest.spyOn(push, 'listen').mockImplementation(listener => {
  tap = listener;
  return () => {};
});

const delivered = { title: 'It is here', alert: 'Check it', extras: { type: 'Order Delivered', messageId: '7' } };

function openApp({ market = 'Spain', signedIn = true }: { market?: Market; signedIn?: boolean } = {}) {
  setMarket(market);
  // A reset also drops the answer that an earlier test has set, which clearing the calls alone
  // would leave in place.
  markRead.mockReset().mockResolvedValue('');
  loadList.mockReset().mockResolvedValue('');
  openURL.mockClear();
  // This flag lives outside the store, so a new store does not set it back.
  cameFromNotification.set(false);
  const store = createTestStore({
    user: { loginstatus: signedIn },
    store: { stores: [{ storeId: '1' }, { storeId: '2' }] },
  });
  // `LandingPage` comes first in the stack and is therefore the route at the start. The popup
  // stands outside the container, so it can reach the screens only through `navigationRef`.
  render(
    <>
      <NavigationContainer ref={navigationRef}>
        <Stack.Navigator>
          {(['LandingPage', 'OrderHistory', 'NotificationList', 'Login', 'StoreSelection'] as const).map(name => (
            <Stack.Screen key={name} name={name}>
              {() => null}
            </Stack.Screen>
          ))}
          <Stack.Screen {...notificationRoute} />
        </Stack.Navigator>
      </NavigationContainer>
      <NotificationPopup />
    </>,
    { wrapper: appProviders(store) },
  );
  return store;
}

/**
 * The asynchronous `act` lets promises and state updates settle, so the expectations that follow
 * see the finished navigation.
 */
const receive = (message: PushMessage) => act(async () => tap(message));
const press = (id: string) => act(async () => fireEvent.press(screen.getByTestId(id)));
const pressHardwareBack = () => act(async () => DeviceEventEmitter.emit('hardwareBackPress'));

// The first screen is open for all tests here, or no tapped message would get past the wait for
// it. The test below brings the wait back for one call.
beforeAll(() => firstScreen.open());

test.each([
  { signsOut: false, route: 'NotificationModalView' },
  { signsOut: true, route: 'LandingPage' },
])('one that starts the app waits for the first screen; session ended: $signsOut', async ({ signsOut, route }) => {
  let openFirstScreen = () => {};
  // Replaced for one call only: the listener is kept, and the test decides when the first screen
  // opens.
  jest.spyOn(firstScreen, 'whenOpen').mockImplementationOnce(listener => {
    openFirstScreen = listener;
    return () => {};
  });
  const { dispatch } = openApp();
  await receive(delivered);
  expect(getCurrentRoute()).toBe('LandingPage');

  // The hook asks again whether the user may see the message once the wait is over. A session that
  // ended meanwhile therefore leaves the user on `LandingPage`.
  if (signsOut) act(() => dispatch({ type: LOGOUT_USER_SUCCESS }));
  await act(async () => openFirstScreen());
  expect(getCurrentRoute()).toBe(route);
});

test.each([
  ['its button leads to the screen it is about', () => press('notification_modal_try_again'), 'OrderHistory'],
  ['its Close leads to the list', () => press('notification_modal_close_text'), 'NotificationList'],
  ['hardware back just closes it', pressHardwareBack, 'LandingPage'],
  [
    'new screens drop it',
    () => act(async () => navigationRef.dispatch(CommonActions.reset({ routes: [{ name: 'Login' }] }))),
    'Login',
  ],
])('a tapped message opens, %s, and the next one opens too', async (_name, leave, route) => {
  openApp();
  await receive(delivered);
  expect(screen.getByText('It is here')).toBeOnTheScreen();
  expect(screen.getByText('Check it')).toBeOnTheScreen();
  // A second tap while the popup is shown changes nothing, because the hook keeps the notification
  // that it already has.
  await receive({ ...delivered, title: 'Another' });
  expect(screen.queryByText('Another')).toBeNull();

  await leave();
  expect(getCurrentRoute()).toBe(route);
  // This one opens only if the first was forgotten. After the reset to `Login` no button was
  // pressed, so the hook has to notice by itself that no route carries the popup's id any more.
  await receive({ ...delivered, title: 'The next' });
  expect(screen.getByText('The next')).toBeOnTheScreen();
});

test.each(['notification_modal_try_again', 'notification_modal_close_text'])(
  'who goes on by %s also leaves the dialog below, whose owner would take it for open',
  async button => {
    openApp();
    const close = jest.fn();
    const data = { notificationItemData: { id: 1, type: 'PUSH', title: 'Below' } };
    const routeName = modalViews.notificationModalView;
    // The dialog below uses the same route name as the popup, so the two are told apart only by
    // their place in the stack.
    await act(async () => modalRefs.show({ data, navigationRef, routeName, methods: { onCloseModal: close } }));
    await receive(delivered);
    expect(close).not.toHaveBeenCalled();
    // Both dialogs have a button with this id. The last match belongs to the upper one, and the
    // fallback is there because `at` may return undefined.
    await act(async () => fireEvent.press(screen.getAllByTestId(button).at(-1) ?? screen.root));
    expect(close).toHaveBeenCalledTimes(1);
  },
);

test('it has the balance loaded, without a loader or an error', async () => {
  const store = openApp();
  store.dispatch(setCurrentStore({ storeId: '1' }, null));
  const loadPoints = jest.spyOn(RewardAPI, 'getPoints').mockResolvedValue('');
  await receive(delivered);
  // Only the first argument of each call is compared. The list with one entry also proves that the
  // points were asked for once.
  expect(loadPoints.mock.calls.map(([request]) => request)).toEqual([{ storeId: '1' }]);
  expect([store.getState().global.loading, store.getState().overlay.showOverlay]).toEqual([false, false]);
});

test('it waits until a store is chosen, also when the user goes back from the choice', async () => {
  openApp();
  // While this is true the gate counts as open, and the popup is held back.
  await StorageService.setLocalItem('storeSelector', true);
  const open = (name: string) => act(async () => navigationRef.dispatch(CommonActions.reset({ routes: [{ name }] })));
  await open('StoreSelection');
  await receive(delivered);
  expect(getCurrentRoute()).toBe('StoreSelection');
  // Leaving the choice changes the navigation state, so the gate is asked again. It is still open,
  // and the popup goes on waiting.
  await open('Login');
  expect(getCurrentRoute()).toBe('Login');
  // Storing the value shows nothing yet, since the hook looks again only when the navigation state
  // changes. The move to `OrderHistory` is what lets the popup out.
  await StorageService.setLocalItem('storeSelector', false);
  await open('OrderHistory');
  expect(getCurrentRoute()).toBe('NotificationModalView');
});

test('it is marked as read, then the list is loaded again', async () => {
  openApp();
  const request = { url: '', method: 'POST' };
  // Set after `openApp`, which would otherwise replace this answer with its own.
  markRead.mockResolvedValue({ status: 200, data: { success: true }, headers: {}, request });
  await receive(delivered);
  expect(markRead.mock.calls.map(([body]) => body.notificationID)).toEqual(['7']);
  // The list is loaded only after the answer to the first call has come, so the test has to wait
  // for it.
  await waitFor(() => expect(loadList).toHaveBeenCalledTimes(1));
});

test.each<{ market: Market; type: string; opens: boolean }>([
  { market: 'Spain', type: 'Non Active User', opens: false },
  { market: 'Mexico', type: 'Order Delivered', opens: false },
  { market: 'Mexico', type: 'Non Active User', opens: true },
])('signed out in $market, "$type" opens: $opens', async ({ market, type, opens }) => {
  openApp({ market, signedIn: false });
  await receive({ ...delivered, extras: { type } });
  // Someone signed out gets the popup only for "Non Active User" in Mexico. Either condition
  // alone, as in the first two rows, sends them to the login link instead.
  expect(openURL.mock.calls).toEqual(opens ? [] : [['dalveroconsumer://app/Login']]);
  expect(cameFromNotification.take()).toBe(!opens);
  expect(getCurrentRoute()).toBe(opens ? 'NotificationModalView' : 'LandingPage');
  if (!opens) return;

  // There is no list for someone who is signed out.
  await press('notification_modal_close_text');
  expect(getCurrentRoute()).toBe('LandingPage');
});
