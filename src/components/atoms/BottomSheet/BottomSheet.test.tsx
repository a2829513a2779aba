/*
 * Traces how an open sheet closes: setVisible gets false at once, while onDismiss waits for the
 * slide of 500 ms to end.
 */
import { act, fireEvent, render, screen } from '@testing-library/react-native';

import { InSafeArea } from '@/testing/InSafeArea';

import { BottomSheet } from './BottomSheet';

test("the system's back closes the sheet at once and reports when it has slid out", () => {
  jest.useFakeTimers();
  const setVisible = jest.fn();
  const onDismiss = jest.fn();
  render(<BottomSheet visible setVisible={setVisible} onDismiss={onDismiss} />, { wrapper: InSafeArea });
  // Lets the opening slide of 300 ms finish first.
  act(() => jest.advanceTimersByTime(400));

  fireEvent(screen.getByTestId('bottom_sheet_modal'), 'requestClose');
  expect(setVisible.mock.calls).toEqual([[false]]);
  act(() => jest.advanceTimersByTime(400));
  expect(onDismiss).not.toHaveBeenCalled();
  // The 400 ms so far fall short of the slide's 500; another 200 pass its end.
  act(() => jest.advanceTimersByTime(200));
  expect(onDismiss).toHaveBeenCalledTimes(1);
});
