/*
 * Checks how `disabled`, `isLoading` and `useDisabledStyle` combine: the colour of the body,
 * whether a press gets through, and whether the title or the loader shows.
 */
import { fireEvent, render, screen } from '@testing-library/react-native';
import { StyleSheet } from 'react-native';

import { color } from '@/theme';

import { ButtonRightArrow } from './ButtonRightArrow';

const normal = color._0073DA;
const greyed = color._E0E4E8;

// The third row shows that `useDisabledStyle: false` keeps the colour but still lets no press
// through.
test.each([
  { state: {}, colour: normal, presses: 1, text: true },
  { state: { disabled: true }, colour: greyed, presses: 0, text: true },
  { state: { disabled: true, useDisabledStyle: false }, colour: normal, presses: 0, text: true },
  // Callers that must not hear presses meanwhile pass `disabled` too.
  { state: { isLoading: true }, colour: greyed, presses: 1, text: false },
])('with $state', ({ state, colour, presses, text }) => {
  const onPress = jest.fn();
  render(<ButtonRightArrow {...state} title="Continue" onPress={onPress} />);
  const body = screen.getByTestId('vw_arrow_button_register');
  // The body is a plain view, so the press climbs from it to the touchable that holds `onPress`.
  fireEvent.press(body);
  expect(onPress).toHaveBeenCalledTimes(presses);
  expect(StyleSheet.flatten(body.props.style).backgroundColor).toBe(colour);
  expect(!!screen.queryByText('Continue')).toBe(text);
  expect(!!screen.queryByTestId('activity_indicator')).toBe(!text);
});
