/*
 * Tests confirmation dialogs that are routes of the navigator while their owners are mounted
 * outside it. The owner asks for the dialog by being visible, the route shows it, and presses on
 * it come back to the owner's callbacks. The tests check that order, what is left in modalRefs,
 * and how several dialogs share the screen, with the iPhone's way of waiting in the last two.
 */
import { NavigationContainer } from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import type { ComponentProps } from 'react';
import { DeviceEventEmitter } from 'react-native';

import { ConfirmationModalView } from '@/components/organisms/ConfirmationModalView';
import type { RouteParameters } from '@/config/routes/routeParameters';
import { modalViews } from '@/config/routes/views';
import { resetToScreen } from '@/features/session/signIn/screens';
import { modalRefs } from '@/hooks/navigation/modalRefs';
import { getCurrentRoute, navigationRef } from '@/hooks/navigation/navigationRef';

import { confirmationRoutes } from './modalRoutes';

const Stack = createNativeStackNavigator<RouteParameters>();
/**
 * The component that an owner mounts to have its dialog opened.
 */
const { Wrapper } = ConfirmationModalView;

/** Over a first screen, each opened by an owner of its own. */
function openDialogs(...dialogs: ComponentProps<typeof Wrapper>[]) {
  // Each dialog is spread last, so a test can replace the defaults. The confirmation text serves
  // as the key and has to differ between dialogs.
  render(
    <NavigationContainer ref={navigationRef}>
      <Stack.Navigator>
        <Stack.Screen name="LandingPage">{() => null}</Stack.Screen>
        {confirmationRoutes.map(route => (
          <Stack.Screen key={route.name} {...route} />
        ))}
      </Stack.Navigator>
      {dialogs.map(dialog => (
        <Wrapper key={dialog.confirmationText} visible routeName={modalViews.loginPointsModalPopup} {...dialog} />
      ))}
    </NavigationContainer>,
  );
}

/**
 * React Native delivers the back button through this emitter, so no device is needed.
 */
const pressHardwareBack = () => act(() => DeviceEventEmitter.emit('hardwareBackPress'));

test('a dialog leaves before its owner hears of it, and a double tap counts once', () => {
  const onCloseModal = jest.fn();
  const routeWhenConfirmed = jest.fn();
  // Notes the route at the moment the owner is told.
  openDialogs({ confirmationText: 'Shop', onCloseModal, onConfirm: () => routeWhenConfirmed(getCurrentRoute()) });
  expect(getCurrentRoute()).toBe('LoginPointsModalPopup');

  const button = screen.getByText('Shop');
  // The button is looked up once and pressed twice, since it is gone from the screen after the
  // first press.
  fireEvent.press(button);
  fireEvent.press(button);
  // One call for two taps, and LandingPage shows that the dialog's route had left before the
  // callback ran.
  expect(routeWhenConfirmed.mock.calls).toEqual([['LandingPage']]);
  // Confirming is not closing: the owner hears of one or the other.
  expect(onCloseModal).not.toHaveBeenCalled();
  // No entry may stay behind for a dialog that has left.
  expect(modalRefs.modals).toEqual({});
});

test.each([
  ['the close button', () => fireEvent.press(screen.getByTestId('btn_modal_close'))],
  ['hardware back', pressHardwareBack],
])('%s closes the dialog and tells the owner', (_name, close) => {
  const onCloseModal = jest.fn();
  openDialogs({ confirmationText: 'Shop', onCloseModal });
  close();
  expect(onCloseModal).toHaveBeenCalledTimes(1);
  expect(getCurrentRoute()).toBe('LandingPage');
  expect(modalRefs.modals).toEqual({});
});

// Both share one route name, so each press has to find its owner by the dialog and not by the
// route. The second lies on top and is confirmed first: the counts go from [0, 1] to [1, 1].
test('a second dialog of the same route opens over the first', () => {
  const [first, second] = [jest.fn(), jest.fn()];
  openDialogs({ confirmationText: 'First', onConfirm: first }, { confirmationText: 'Second', onConfirm: second });

  fireEvent.press(screen.getByText('Second'));
  expect([first, second].map(owner => owner.mock.calls.length)).toEqual([0, 1]);
  fireEvent.press(screen.getByText('First'));
  expect([first, second].map(owner => owner.mock.calls.length)).toEqual([1, 1]);
  expect(getCurrentRoute()).toBe('LandingPage');
});

// With autoHideDialogue off, confirming leaves the route in place and there is no close button.
test('an owner that closes the route itself gives the dialog no way to', () => {
  const onConfirm = jest.fn();
  const onCloseModal = jest.fn();
  openDialogs({ confirmationText: 'Retry', onConfirm, onCloseModal, autoHideDialogue: false });
  expect(screen.queryByTestId('btn_modal_close')).toBeNull();
  fireEvent.press(screen.getByText('Retry'));
  expect(onConfirm).toHaveBeenCalledTimes(1);
  expect(getCurrentRoute()).toBe('LoginPointsModalPopup');

  // Hardware back still removes the route, but onCloseModal stays silent.
  pressHardwareBack();
  expect(getCurrentRoute()).toBe('LandingPage');
  expect(onCloseModal).not.toHaveBeenCalled();
});

test('an iPhone: a dialog that waits for its turn goes with the session', async () => {
  // Both switches are set before the dialogs are rendered, as opening them already depends on the
  // platform and on timers.
  jest.useFakeTimers();
  globalThis.actsAsIPhone = true;
  openDialogs({ confirmationText: 'First' }, { confirmationText: 'Second' });
  // The async variant also lets promises settle between timers.
  const wait = () => act(async () => jest.advanceTimersByTimeAsync(5000));
  await wait();
  expect(getCurrentRoute()).toBe('LoginPointsModalPopup');
  // The session ends while the first dialog is open and the second still waits.
  await act(async () => void resetToScreen('LandingPage'));
  // Gives the waiting dialog ample time to open, if it were still in the queue.
  await wait();
  globalThis.actsAsIPhone = undefined;
  expect(getCurrentRoute()).toBe('LandingPage');
});

// Different texts but one id, so the button is found by its test id, whichever owner's dialog is
// shown.
test('an iPhone: a dialog that two owners ask for under one id opens once', async () => {
  jest.useFakeTimers();
  globalThis.actsAsIPhone = true;
  const dialog = { uniqueModalId: 'points' };
  openDialogs({ ...dialog, confirmationText: 'First' }, { ...dialog, confirmationText: 'Second' });
  const wait = () => act(async () => jest.advanceTimersByTimeAsync(5000));
  await wait();
  fireEvent.press(screen.getByTestId('confirmation_modal_try_again'));
  // After the press, a second dialog would have had time to appear. LandingPage shows that none
  // was queued.
  await wait();
  globalThis.actsAsIPhone = undefined;
  expect(getCurrentRoute()).toBe('LandingPage');
});
