/*
 * Checks when the list unfolds and which callbacks run, in which order. A helper renders the
 * dropdown with callbacks that write into one shared log, so a test can compare the whole sequence
 * at once.
 */
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { createRef } from 'react';

import { Dropdown, type DropdownHandle } from './Dropdown';

/**
 * The extra `province` shows that a choice returns the record itself, not just its label and
 * value.
 */
const gdansk = { label: 'Gdańsk', value: 1, province: 'Pomerania' };
const krakow = { label: 'Kraków', value: 2, province: 'Lesser Poland' };

/**
 * `props` are spread last, so a test can replace any default.
 */
function open(props: Partial<Parameters<typeof Dropdown>[0]> = {}) {
  const calls: unknown[] = [];
  const ref = createRef<DropdownHandle>();
  render(
    <Dropdown
      data={[gdansk, krakow]}
      selectedValue={gdansk}
      placeholder="City"
      onChangeText={option => calls.push(option)}
      onBlur={() => calls.push('blur')}
      onClearError={() => calls.push('clear')}
      ref={ref}
      {...props}
    />,
  );
  const pressBox = () => fireEvent.press(screen.getByTestId('touchable_dropdown_container'));
  const closeFromOutside = () => act(() => ref.current?.toggleList());
  // Kraków isn't the selected value, so its text can only come from an open list.
  const isOpen = () => !!screen.queryByText('Kraków');
  return { calls, pressBox, closeFromOutside, isOpen };
}

test('a choice comes back whole, and the field counts as left whenever the list is closed', () => {
  const { calls, pressBox, closeFromOutside, isOpen } = open();
  // On a closed list the handle does nothing and logs nothing.
  closeFromOutside();
  expect(isOpen()).toBe(false);
  pressBox();
  // While open, the box shows the placeholder in place of the choice.
  expect(screen.getByTestId('txt_selected_label_City')).toBeOnTheScreen();
  fireEvent.press(screen.getByText('Kraków'));
  pressBox();
  closeFromOutside();
  expect(isOpen()).toBe(false);
  // The first blur comes from mounting. Opening logs a clear, choosing logs the option and then a
  // blur, the second opening a clear, and closing from outside the last blur.
  expect(calls).toEqual(['blur', 'clear', krakow, 'blur', 'clear', 'blur']);
});

test('the list can mark the choice, which the box goes on to show', () => {
  open({ isShowSelectedValue: true }).pressBox();
  expect(screen.getByTestId('txt_selected_label_Gdańsk')).toBeOnTheScreen();
  expect(screen.getAllByTestId('icon_check')).toHaveLength(1);
});

test('with one choice, or a handler of its own, a tap unfolds nothing', () => {
  const single = open({ isSingleValue: true });
  single.pressBox();
  // The press still clears the error, but the state stays closed, so no second blur follows.
  expect([single.isOpen(), single.calls]).toEqual([false, ['blur', 'clear']]);
  // Without this the next press would find two boxes with the same id.
  screen.unmount();

  const onPress = jest.fn();
  const own = open({ onPress });
  own.pressBox();
  // A handler of its own ends the press early, so no clear is logged.
  expect([own.isOpen(), own.calls, onPress.mock.calls.length]).toEqual([false, ['blur'], 1]);
});
