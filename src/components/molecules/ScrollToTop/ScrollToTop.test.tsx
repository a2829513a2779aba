/*
 * Drives the button by passing lastOffset straight in, with no real list to scroll, and runs its
 * fade on fake timers.
 */
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { SafeAreaProvider } from 'react-native-safe-area-context';

import { ScrollToTop, type ScrollToTopLook } from './ScrollToTop';

/**
 * The bottom inset of 34 is what the last table adds: 40 + 34 = 74.
 */
const metrics = { frame: { x: 0, y: 0, width: 390, height: 844 }, insets: { top: 0, right: 0, bottom: 34, left: 0 } };
const list = { scrollToOffset: jest.fn() };

/**
 * A current of null plays the list that is not mounted yet.
 */
const draw = (lastOffset: number, current: typeof list | null = list, style?: ScrollToTopLook['style']) => (
  <SafeAreaProvider initialMetrics={metrics}>
    <ScrollToTop scrollRef={{ current }} lastOffset={lastOffset} style={style} />
  </SafeAreaProvider>
);

const button = () => screen.queryByTestId('pressable-back-to-top-icon');
/**
 * A hidden button stays drawn while it fades, so the tests look for it only after this time.
 */
const afterFading = () => act(() => jest.advanceTimersByTime(400));

beforeEach(() => jest.useFakeTimers());

test('the button shows below its offset, and fades out above it', () => {
  const { rerender } = render(draw(0));
  // Against the default offset of 300, 250 hides and 301 shows. Exactly 300 changes nothing, so
  // the button stays, and 299 hides it.
  const isShownAt = [250, 301, 300, 299].map(offset => {
    rerender(draw(offset));
    afterFading();
    return button() !== null;
  });
  expect(isShownAt).toEqual([false, true, true, false]);
});

test('a press leads to the top and takes the button away, unless there is no list yet', () => {
  // With no list the press returns early and the button must remain, or it would vanish without
  // having scrolled.
  const { rerender } = render(draw(500, null));
  fireEvent.press(screen.getByTestId('pressable-back-to-top-icon'));
  afterFading();
  expect(button()).not.toBeNull();

  rerender(draw(500));
  fireEvent.press(screen.getByTestId('pressable-back-to-top-icon'));
  afterFading();
  expect(list.scrollToOffset).toHaveBeenCalledWith({ offset: 0, animated: true });
  expect(button()).toBeNull();
});

// A bottom of 0 gets no inset added and stays 0.
test.each([
  { bottom: 40, placed: 74 },
  { bottom: 0, placed: 0 },
])("a caller's bottom of $bottom places it at $placed", ({ bottom, placed }) => {
  render(draw(500, list, { bottom }));
  expect(button()).toHaveStyle({ bottom: placed });
});
