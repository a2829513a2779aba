/*
 * Checks how a selection moves and clears within a list of options, and how products grouped by
 * sub-brand become options. The lists are reduced to the fields that the functions read.
 */
import { applyDefaultFilter, clearFilterArray, createFilterType } from './filterSelection';

// Choosing 'a' again keeps it selected, while a value that no option has leaves nothing selected.
test.each([
  ['c', ['c']],
  ['a', ['a']],
  ['unknown', []],
])('with "a" selected, choosing %p leaves %p selected', (value, selected) => {
  const options = ['a', 'b', 'c'].map(filterType => ({ filterType, isSelected: filterType === 'a' }));
  const changed = applyDefaultFilter(options, value);
  expect(changed.filter(option => option.isSelected).map(option => option.filterType)).toEqual(selected);
  expect(changed).not.toBe(options);
  // The list is a new one, but its options are the same objects, changed in place.
  expect(changed[0]).toBe(options[0]);
});

test('clearing unselects the option and the month', () => {
  const options = [{ isSelected: false }, { isSelected: true }, {}, { monthIsSelected: true }];
  expect(clearFilterArray(options)).toEqual([
    { isSelected: false },
    { isSelected: false },
    {},
    { monthIsSelected: false },
  ]);
});

test('a sub-brand is named and pictured by its first product', () => {
  const products = { b2: [{ subBrand: 'Lime', subBrandImageUrl: 'lime.png' }, { subBrand: 'Other' }] };
  expect(createFilterType(products, 7)).toEqual([
    { parentId: 7, id: 'b2', title: 'Lime', imageUrl: 'lime.png', isSelected: false },
  ]);
});
