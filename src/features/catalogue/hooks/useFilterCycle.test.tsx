/*
 * Tests the filter sheet's cycle of opening, editing, showing, closing and clearing on a list of
 * three products. Each test starts from an open sheet with one brand ticked and a sort order
 * chosen, neither applied yet, and then compares the sheet's state with the list behind it.
 */
import { act, renderHook } from '@testing-library/react-native';

import type { ProductFacts } from '@/pricing/products/types';
import { SortType } from '@/utils/sortType';

import { type FilterSheet, useFilterCycle } from './useFilterCycle';

const base: ProductFacts[] = [
  { id: 1, brandId: 'a', details: { size: 'S' } },
  { id: 2, brandId: 'a', details: { size: 'L' } },
  { id: 3, brandId: 'b', details: { size: 'S' } },
];
const brandA = { parentId: 1, id: 'a' };
/**
 * Reversing stands for Z to A, so an applied sort shows in the order of the ids.
 */
const sort = (sortType: SortType | undefined, products: ProductFacts[]) =>
  sortType === SortType.ZTOA ? [...products].reverse() : products;

function open() {
  const { result, rerender } = renderHook((listKey: string) => useFilterCycle(base, sort, listKey), {
    initialProps: 'all',
  });
  // Reads the sheet at each press, since a redraw replaces its handlers; act lets the redraw
  // finish before the next press.
  const inSheet = (press: (sheet: FilterSheet) => void) => act(() => press(result.current.sheet));
  inSheet(sheet => sheet.onFilterButtonClick());
  inSheet(sheet => sheet.handleProductFilterCheckbox(brandA));
  inSheet(sheet => sheet.handleSortOption(SortType.ZTOA));
  return { result, rerender, inSheet, shown: () => result.current.products.map(({ id }) => id) };
}

test('a tick counts and disables at once, and changes the list only with the show button', () => {
  const { result, inSheet, shown } = open();
  // Products 1 and 2 have brand a, hence a count of 2. The badge stays 0 because it follows what
  // is applied, not what is edited.
  expect(result.current.sheet).toMatchObject({ productsCount: 2, badgeCount: 0, didAnyChange: true, canClear: true });
  expect(result.current.sheet.selectedProductFilters[0]?.items).toMatchObject([
    { id: 'a', isSelected: true, isInteractionEnable: true },
    { id: 'b', isSelected: false, isInteractionEnable: false },
  ]);
  expect(shown()).toEqual([1, 2, 3]);

  inSheet(sheet => sheet.handleShowProducts());
  // The brand leaves 1 and 2, and the sort turns them round. The badge is 1 although a sort order
  // was applied as well.
  expect(shown()).toEqual([2, 1]);
  expect(result.current.sheet).toMatchObject({ showFilter: false, badgeCount: 1 });
});

test('closing forgets what was edited, and taking a change back leaves nothing to show', () => {
  const { result, inSheet } = open();
  inSheet(sheet => sheet.onFilterPopupClose());
  inSheet(sheet => sheet.onFilterButtonClick());
  // The tick and the sort were never applied, so the reopened sheet counts all three products
  // again.
  expect(result.current.sheet).toMatchObject({ productsCount: 3, sortOptionValue: 'Relevance', canClear: false });

  inSheet(sheet => sheet.handleProductFilterCheckbox(brandA));
  // The second press unticks the brand, which brings the edit back to what is applied.
  inSheet(sheet => sheet.handleProductFilterCheckbox(brandA));
  expect(result.current.sheet.didAnyChange).toBe(false);
});

test('clear-all changes the list at once, behind the sheet, and closing does not undo it', () => {
  const { result, inSheet, shown } = open();
  inSheet(sheet => sheet.handleShowProducts());
  inSheet(sheet => sheet.onFilterButtonClick());
  inSheet(sheet => sheet.handleClearAllOnSelectedFilter());
  // The sheet stays open and still reports a change, although nothing is left to clear.
  expect(result.current.sheet).toMatchObject({ showFilter: true, badgeCount: 0, didAnyChange: true, canClear: false });
  inSheet(sheet => sheet.onFilterPopupClose());
  expect(shown()).toEqual([1, 2, 3]);
});

test('another list starts without a filter, and so does the first one when it comes back', () => {
  const { result, rerender, inSheet, shown } = open();
  inSheet(sheet => sheet.handleShowProducts());
  // Going away and back without a press in between shows that the applied filter is not kept for
  // its list key.
  rerender('crisps');
  rerender('all');
  expect(shown()).toEqual([1, 2, 3]);
  expect(result.current.sheet).toMatchObject({ badgeCount: 0, sortOptionValue: 'Relevance' });
});
