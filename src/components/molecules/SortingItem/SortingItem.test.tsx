/*
 * Reads the chosen mark from each RadioButton's value, then checks that a press on words or mark
 * hands over the whole option once.
 */
import { render, screen, userEvent } from '@testing-library/react-native';

import { RadioButton } from '@/components/atoms/RadioButton';

import { SortingItem } from './SortingItem';

const orders = ['Relevance', 'A-Z'].map((sortType, index) => ({ sequence: index + 1, sortType, title: sortType }));

// A number chooses by index, so 0 marks the first option although its sequence is 1. A string is
// matched with sortType, so '1' marks none.
test.each([
  { chosen: 0, marks: [true, false] },
  { chosen: 'A-Z', marks: [false, true] },
  { chosen: '1', marks: [false, false] },
  { chosen: undefined, marks: [false, false] },
])('$chosen marks $marks', ({ chosen, marks }) => {
  render(<SortingItem optionArr={orders} sortOptionValue={chosen} handleSortOption={() => {}} />);
  expect(screen.UNSAFE_getAllByType(RadioButton).map(radio => radio.props.value)).toEqual(marks);
});

test('the words of an option choose it as its mark does, once', async () => {
  const choose = jest.fn();
  render(<SortingItem optionArr={orders} handleSortOption={choose} />);
  await userEvent.press(screen.getByText('A-Z'));
  // This id ends in 1 for the first option, so the calls arrive as A-Z, then Relevance.
  await userEvent.press(screen.getByTestId('product_summary_radio_button1'));
  expect(choose.mock.calls).toEqual([[orders[1]], [orders[0]]]);
});
