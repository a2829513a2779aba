/*
 * Checks that an error thrown by a row's layout handler stays inside Row.
 */
import { fireEvent, render, screen } from '@testing-library/react-native';

import { Row } from './Row';

test('a size that comes when its row has gone from the list does no harm', () => {
  const measure = jest.fn(() => {
    throw new Error('index out of bounds, not enough layouts');
  });
  render(<Row testID="row" onLayout={measure} />);
  fireEvent(screen.getByTestId('row'), 'layout', { nativeEvent: { layout: { width: 1, height: 1 } } });
  // Shows that the handler did run and throw, so the test can't pass by skipping it.
  expect(measure).toHaveBeenCalled();
});
