/*
 * Runs the bar on fake timers and collects the values it reports, first without a usable width and
 * then with one.
 */
import { act, fireEvent, render, screen } from '@testing-library/react-native';

import { ScaleProgressBar } from './ScaleProgressBar';

const layOut = (width: number) =>
  fireEvent(screen.getByTestId('sclae_progress_bar_layout_view'), 'layout', { nativeEvent: { layout: { width } } });

test('fills within a second once it has a width, and tells of each step', () => {
  jest.useFakeTimers();
  const values: number[] = [];
  render(<ScaleProgressBar value={50} maxValue={100} onAnimatedValue={value => values.push(value)} />);
  layOut(0);
  // Longer than the fill takes, so a fill that had started would have reported by now.
  act(() => jest.advanceTimersByTime(1100));
  expect(values).toEqual([]);

  layOut(300);
  act(() => jest.advanceTimersByTime(1100));
  expect(values.length).toBeGreaterThan(10);
  // Equal to its sorted copy, the list never falls.
  expect(values).toEqual(values.toSorted((one, other) => one - other));
  expect(values.at(-1)).toBe(50);
});
