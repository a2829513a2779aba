/*
 * Checks two filter sheets through their shared footer: one with a single list, and one for orders
 * with a sort list and types. `shown` records the lists handed to the owner. Since the lists come
 * from `types`, a whole result can be compared in one step.
 */
import { fireEvent, render, screen } from '@testing-library/react-native';

import { applyDefaultFilter } from '@/filters/filterSelection';
import { appProviders } from '@/testing/appProviders';
import { createTestStore } from '@/testing/createTestStore';

import { FilterBottomSheet } from './FilterBottomSheet';
import { OrderFilter } from './OrderFilter';

const shown = jest.fn();
/**
 * Builds options with the ids 0 and 1. `types('Offline')` selects the one with id 1, `types()`
 * selects none.
 */
const types = (chosen?: string) =>
  ['Online', 'Offline'].map((title, id) => ({ id, title, filterType: title, isSelected: title === chosen }));
const sheet = {
  visible: true,
  applyFilterLogic: applyDefaultFilter,
  onShowResultAction: shown,
  // Does nothing, so the sheet stays open after a footer button and a test can go on pressing.
  onCloseFilerAction: () => {},
  clearButtonTitle: 'Clear',
};
/**
 * The footer's test ID finds the button that shows the results.
 */
const results = () => screen.getByTestId('filterBottomSheet_Footer');

beforeEach(() => shown.mockClear());

// The first choice is dropped by hiding and showing the sheet, so the button is disabled again.
test("one list: a choice without results is forgotten, and never touches the owner's options", () => {
  const options = types();
  render(<FilterBottomSheet {...sheet} filterOptionArr={options} />);
  fireEvent.press(screen.getByTestId('radio_button0'));
  for (const visible of [false, true]) {
    screen.rerender(<FilterBottomSheet {...sheet} visible={visible} filterOptionArr={options} />);
  }
  expect(results()).toBeDisabled();

  // The second choice is shown and then cleared, which gives two calls: one with Offline selected,
  // one with nothing selected. The owner's own list is still as it was built.
  fireEvent.press(screen.getByTestId('radio_button1'));
  fireEvent.press(results());
  fireEvent.press(screen.getByText('Clear'));
  expect(shown.mock.calls).toEqual([[types('Offline')], [types()]]);
  expect(options).toEqual(types());
});

/**
 * The permission is the only thing that varies; Online is the type selected at the start.
 */
function openOrderFilter(permission: string) {
  render(
    <OrderFilter
      {...sheet}
      optionArr={[]}
      filterOptionArr={types('Online')}
      selectedOrderType={types()[0]}
      user_permission={permission}
      applySortLogic={list => list}
      onClearAll={() => {}}
      disableButtons={{ clearAll: false, showResults: false }}
    />,
    { wrapper: appProviders(createTestStore()) },
  );
}

// Only the chip of the current type is pressed, and Offline takes its place. The owner gets the
// sort list first, empty here, and then the types.
test('orders: the chip of one type switches to the other', () => {
  openOrderFilter('CEDO');
  fireEvent.press(screen.getByText('Online'));
  expect(screen.getByText('Offline')).toBeTruthy();
  fireEvent.press(results());
  expect(shown.mock.calls).toEqual([[[], types('Offline')]]);
});

// With this permission neither a type nor the clear button is rendered, although the same options
// are passed in.
test('orders: a store that cannot order gets no types and nothing to clear', () => {
  openOrderFilter('CE');
  expect(screen.queryByText(/Online|Clear/)).toBeNull();
});
