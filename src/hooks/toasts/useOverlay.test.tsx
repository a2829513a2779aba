/*
 * Follows one error through the hook: at first nothing shows, then the key's English text, and
 * after hiding the text alone remains.
 */
import { act, renderHook } from '@testing-library/react-native';

import { showOverlayAction } from '@/state/popups/overlay';
import { appProviders } from '@/testing/appProviders';
import { createTestStore } from '@/testing/createTestStore';

import { useOverlay } from './useOverlay';

test('an error is shown translated, and its text outlasts it', () => {
  jest.useFakeTimers();
  const store = createTestStore({ global: { currentLanguage: 'en', translation: { oops: { en: 'Sorry' } } } });
  const { result } = renderHook(useOverlay, { wrapper: appProviders(store) });
  expect(result.current).toMatchObject({ showOverlay: false, errorMsg: '' });

  store.dispatch(showOverlayAction('oops'));
  // Running the clock inside `act` finishes the renders that the dispatch or a timer causes before
  // the expectation reads the result.
  act(() => jest.advanceTimersByTime(500));
  expect(result.current).toMatchObject({ showOverlay: true, errorMsg: 'Sorry' });
  act(() => void result.current.handleHideOverlay());
  expect(result.current).toMatchObject({ showOverlay: false, errorMsg: 'Sorry' });
});
