/*
 * Presses Next on a form with two required fields and checks which one gets the focus and whether
 * the page scrolls. Layout is faked: `measure` answers from the numbers below, so FormScroll's
 * sums can be followed by hand.
 */
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { useForm } from 'react-hook-form';
import { ScrollView, Text, TextInput, View } from 'react-native';

import { ControlledInputField } from '@/components/molecules/InputField';

import { FormScroll } from './FormScroll';

/**
 * How far the page has scrolled already; FormScroll adds it to a field's measured place.
 */
const offset = 700;
const frame = { top: 100, height: 500 };
/**
 * Tops on the screen. With the frame at 100, the first field lies at -300, above the edge; the
 * second lies at 200 and ends at 240, within the height of 500.
 */
const places: Record<string, number> = { 'first-input-field': -200, 'second-input-field': 300 };

function Names() {
  const { control, handleSubmit } = useForm({ defaultValues: { first: '', second: '' } });
  return (
    <FormScroll>
      {(['first', 'second'] as const).map(name => (
        <ControlledInputField key={name} control={control} name={name} rules={{ required: 'needed' }} testID={name} />
      ))}
      <Text onPress={handleSubmit(() => {})}>Next</Text>
    </FormScroll>
  );
}

// With the first field empty both are faulty, and the upper one must win; with "Ada" only the
// second is.
test.each([
  { place: 'above the edge', first: '', field: 'first-input-field', isMoved: true },
  { place: 'in sight', first: 'Ada', field: 'second-input-field', isMoved: false },
])('the first faulty field, $place, gets the focus; the form scrolls: $isMoved', async ({ first, field, isMoved }) => {
  // Views and text fields share these in tests.
  jest.spyOn(View.prototype, 'measure').mockImplementation(function (this: View, tell) {
    const top = places[String(this.props.testID)];
    // A view without an entry in the table is taken for the frame.
    if (top === undefined) tell(0, 0, 390, frame.height, 0, frame.top);
    else tell(0, 0, 300, 40, 0, top);
  });
  const focus = jest.spyOn(TextInput.prototype, 'focus').mockClear();
  const scrollTo = jest.spyOn(ScrollView.prototype, 'scrollTo').mockClear();

  render(<Names />);
  fireEvent.changeText(screen.getByTestId('first-input-field'), first);
  // The event climbs from the text to the ScrollView, whose onScroll stores the offset.
  fireEvent.scroll(screen.getByText('Next'), { nativeEvent: { contentOffset: { y: offset } } });
  await act(async () => fireEvent.press(screen.getByText('Next')));

  // A set, because it matters which field gets the focus, not how often.
  expect(new Set(focus.mock.contexts.map(input => input.props.testID))).toEqual(new Set([field]));
  // Its title has room above it.
  const above = offset + (places[field] ?? 0) - frame.top - 90;
  // For the first field: 700 - 200 - 100 - 90 = 310.
  expect(scrollTo.mock.calls.slice(0, 1)).toEqual(isMoved ? [[{ y: above }]] : []);
});
