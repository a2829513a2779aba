/*
 * Sends failures to the store and checks the words of the toast that `ToastMessage` shows for
 * them, with fake timers moving its appearance and disappearance along.
 */
import { act, fireEvent, render, screen } from '@testing-library/react-native';

import { showOverlayAction } from '@/state/popups/overlay';
import { appProviders } from '@/testing/appProviders';
import { createTestStore } from '@/testing/createTestStore';

import { ToastMessage } from './ToastMessage';

test('a call that fails again right after its message was closed is told again', () => {
  jest.useFakeTimers();
  const translation = { failed: { en: 'It failed' } };
  const store = createTestStore({ global: { translation, currentLanguage: 'en', isInternetConnected: true } });
  render(<ToastMessage />, { wrapper: appProviders(store) });
  const wait = () => act(() => jest.advanceTimersByTime(600));

  // Both rounds send the same key, so the second toast comes only if the component reacts to a new
  // overlay object and not to changed fields.
  for (let failures = 0; failures < 2; failures += 1) {
    store.dispatch(showOverlayAction('failed'));
    wait();
    wait();
    expect(screen.getByText('It failed')).toBeTruthy();
    fireEvent.press(screen.getByTestId('min_order_description_card_close_image_touchable'));
    wait();
    expect(screen.queryByText('It failed')).toBeNull();
  }
});

test('a failure whose text the market lacks is told in the usual words', () => {
  jest.useFakeTimers();
  // The key sent below is left out of these texts on purpose, so the general sentence has to take
  // its place.
  const translation = { 'authenticate.something_went_wrong': { en: 'Something went wrong' } };
  const store = createTestStore({ global: { translation, currentLanguage: 'en', isInternetConnected: true } });
  render(<ToastMessage />, { wrapper: appProviders(store) });
  store.dispatch(showOverlayAction('order.may_have_arrived'));
  act(() => jest.advanceTimersByTime(600));
  expect(screen.getByText('Something went wrong')).toBeTruthy();
});
