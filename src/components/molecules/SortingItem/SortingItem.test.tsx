import { render, screen } from '@testing-library/react-native';

import { RadioButton } from '@/components/atoms/RadioButton';

import { SortingItem } from './SortingItem';

const orders = ['Relevance', 'A-Z'].map((sortType, index) => ({ sequence: index + 1, sortType }));

test.each([
  { chosen: 0, marks: [true, false] },
  { chosen: 'A-Z', marks: [false, true] },
  { chosen: '1', marks: [false, false] },
  { chosen: undefined, marks: [false, false] },
])('$chosen marks $marks', ({ chosen, marks }) => {
  render(<SortingItem optionArr={orders} sortOptionValue={chosen} handleSortOption={() => {}} />);
  expect(screen.UNSAFE_getAllByType(RadioButton).map(radio => radio.props.value)).toEqual(marks);
});
