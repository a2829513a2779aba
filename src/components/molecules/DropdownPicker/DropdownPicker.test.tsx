/*
 * Opens the picker under four settings, presses one choice, then compares what `onChange` received
 * and whether the sheet still shows its rows. Where the sheet ends with a button, that is pressed
 * last and has to close it.
 */
import { render, screen, userEvent } from '@testing-library/react-native';

import { DropdownPicker } from './DropdownPicker';

const items = [
  { label: 'Order', value: 'o' },
  { label: 'Points', value: 'p' },
];

test.each([
  { props: {}, chosen: 1, isOpen: false },
  { props: { keepOpenOnSelect: true }, chosen: 1, isOpen: true },
  { props: { useManualBottomButton: true, bottomButtonText: 'Done' }, chosen: 1, isOpen: true },
  { props: { disabled: true }, chosen: 0, isOpen: false },
])('with $props, a choice leaves the sheet open: $isOpen', async ({ props, chosen, isOpen }) => {
  const onChange = jest.fn();
  const user = userEvent.setup();
  // No item has the value "x", so the field shows the placeholder, which the next press looks for.
  render(<DropdownPicker {...props} items={items} placeholder="About" value="x" onChange={onChange} testID="reason" />);
  await user.press(screen.getByText('About'));
  const row = screen.queryByText('Points');
  // A disabled picker shows no row to press; `chosen` 0 then expects an empty list of calls.
  if (row) await user.press(row);
  expect(onChange.mock.calls).toEqual(Array(chosen).fill([items[1]]));
  expect(!!screen.queryByText('Points')).toBe(isOpen);

  if (props.bottomButtonText) {
    await user.press(screen.getByText(props.bottomButtonText));
    expect(screen.queryByText('Points')).toBeNull();
  }
});
