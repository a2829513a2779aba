/*
 * Tests how a round button gathers quick presses, with fake timers so that its pause of 100 ms
 * passes on command.
 */
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { View } from 'react-native';

import { Icon } from '@/components/atoms/Icon';

import { CircleButton } from './CircleButton';

beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

const pass = (milliseconds: number) => act(() => jest.advanceTimersByTime(milliseconds));

const plus = (id: string, onPress: () => void) => (
  <CircleButton key={id} iconType={Icon.Types.Entypo} iconName="plus" testID={id} onPress={onPress} />
);
const press = (id: string) => fireEvent.press(screen.getByTestId(`circle_btn_${id}`));

// The press at 99 ms starts the pause anew, so the first call comes at 199 ms. The press after
// that stands alone and gets its own call.
test('counts a burst of presses as one, and slower ones each', () => {
  const onPress = jest.fn();
  render(plus('a', onPress));
  press('a');
  press('a');
  pass(99);
  press('a');
  expect(onPress).not.toHaveBeenCalled();
  pass(100);
  expect(onPress).toHaveBeenCalledTimes(1);
  press('a');
  pass(100);
  expect(onPress).toHaveBeenCalledTimes(2);
});

// The handler is looked up when the pause ends, so a redraw in between decides which one runs.
test('calls the handler that is the newest when the time is up', () => {
  const before = jest.fn();
  const after = jest.fn();
  const { rerender } = render(plus('a', before));
  press('a');
  rerender(plus('a', after));
  pass(100);
  expect(before).not.toHaveBeenCalled();
  expect(after).toHaveBeenCalledTimes(1);
});

// Drawing without b unmounts it, which clears its timer. The key keeps a the same button, with its
// pause still running.
test('has a time of its own for each button, which ends with the button', () => {
  const first = jest.fn();
  const second = jest.fn();
  const { rerender } = render(<View>{[plus('a', first), plus('b', second)]}</View>);
  press('a');
  press('b');
  rerender(<View>{[plus('a', first)]}</View>);
  pass(100);
  expect(first).toHaveBeenCalledTimes(1);
  expect(second).not.toHaveBeenCalled();
});
