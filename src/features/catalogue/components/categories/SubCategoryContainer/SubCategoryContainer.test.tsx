/*
 * Checks which presses on a sub-category reach the screen's handler: one on the selected entry is
 * dropped, but the entry that swaps categories reports even while selected. The gesture handler's
 * Jest setup is imported first, to be in place before the components load.
 */
import 'react-native-gesture-handler/jestSetup';

import { fireEvent, render, screen } from '@testing-library/react-native';

import { appProviders } from '@/testing/appProviders';
import { createTestStore } from '@/testing/createTestStore';

import { SubCategoryContainer } from './SubCategoryContainer';

/**
 * The text '3' and the number 3 stand on one page because only the number marks the swap entry.
 * The names cover both forms, a plain text and a map by language.
 */
const page = [
  { subCategoryId: 0, subCategoryName: 'All' },
  { subCategoryId: '3', subCategoryName: { es: 'Patatas' } },
  { subCategoryId: 3, subCategoryName: { es: 'Bebidas' }, subCategoryImageUrl: 'BEVERAGE' },
];

test.each([
  { selected: 0, pressed: 'All', reports: [] },
  { selected: 0, pressed: 'Patatas', reports: [['3']] },
  { selected: '3', pressed: 'Patatas', reports: [] },
  { selected: 3, pressed: 'Bebidas', reports: [[3]] },
])('with $selected selected, $pressed reports $reports', ({ selected, pressed, reports }) => {
  const report = jest.fn();
  render(
    <SubCategoryContainer
      allSubCategories={[page]}
      selectedSubCategoryId={selected}
      fetchSelectedBrandProducts={report}
      currentLanguageCode="es"
    />,
    { wrapper: appProviders(createTestStore()) },
  );
  fireEvent.press(screen.getByText(pressed));
  expect(report.mock.calls).toEqual(reports);
});
