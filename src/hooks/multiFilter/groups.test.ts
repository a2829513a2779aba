/*
 * Applies updates to the default groups and checks the changed group, the badge number and which
 * groups are open. The updates carry fixed positions, which must match the order that
 * `defaultGroups` gives.
 */
import type { FilterUpdate } from '@/filters/filterTypes';

import { defaultGroups } from './defaultGroups';
import { applyFilterUpdate, countFilters, toggleExpanded } from './groups';

const checkBoxList = [{ id: 1 }, { id: 2 }];
/**
 * Built anew at each call, so that a test can compare its groups with untouched ones.
 */
const start = () => defaultGroups({}, { checkBoxList, switchComp: { enabled: true, list: [{ id: 'stock' }] } });

const oldest: FilterUpdate = { index: 0, type: 'radio', item: { sequence: 2 } };
/**
 * With neither entry nor dates no preset matches, which gives -1: this is what removing the chip
 * sends.
 */
const noDates: FilterUpdate = { index: 1, type: 'calendar' };
const preset = { ...noDates, item: { id: 2 } };
/**
 * All three fields are needed: without marks in `period` the dates do not count as a range.
 */
const range = { ...noDates, startDate: '2025-03-03', endDate: '2025-03-10', period: { '2025-03-03': {} } };
const inStock: FilterUpdate = { index: 2, type: 'switchButton', item: { id: 'stock' } };
const tick = (id: number): FilterUpdate => ({ index: 3, type: 'checkbox', item: { id } });
const noRange = { startDate: '', endDate: '', period: {} };

// The columns are the name, the updates in order, some fields of the group updated last, and the
// badge. The badge starts at 1, a preset or range adds one and so does each tick: a preset with
// one tick gives 3. Switches add nothing.
test.each<[string, FilterUpdate[], object, number]>([
  ['a sort order', [oldest], { selected: 1 }, 1],
  ['the chip of a radio group', [oldest, { index: 0, type: 'radio' }], { selected: 0 }, 1],
  ['a preset after a range', [range, preset], { selected: 1, ...noRange }, 2],
  ['a range after a preset', [preset, range], { selected: -1, chipTitle: '03/03/2025-10/03/2025' }, 2],
  ['a range without marks', [preset, { ...range, period: {} }], { selected: -1, chipTitle: '', ...noRange }, 1],
  ['the chip of a range', [range, noDates], { selected: -1, chipTitle: '', ...noRange }, 1],
  ['a switch', [inStock], { list: [{ isSelected: true }] }, 1],
  ['a tick beside a preset', [preset, tick(2)], { list: [{ id: 1 }, { isSelected: true }] }, 3],
  ['a tick taken back', [tick(1), tick(2), tick(1)], { list: [{ isSelected: false }, { isSelected: true }] }, 2],
  ['an entry that is not there', [tick(9)], { list: checkBoxList }, 1],
])('%s', (_, updates, group, badge) => {
  const before = start();
  const groups = updates.reduce(applyFilterUpdate, before);
  expect(groups[updates.at(-1)?.index ?? -1]).toMatchObject(group);
  expect(countFilters(groups)).toBe(badge);
  // The updates must copy what they change, since the sheet keeps earlier groups to go back to.
  expect(before).toEqual(start());
});

test('a disabled group does not count', () => {
  const groups = defaultGroups({}, { checkBoxList, checkbox: { enabled: false } });
  expect(countFilters(applyFilterUpdate(groups, tick(1)))).toBe(1);
});

test.each([
  { taps: [0, 3], open: ['checkbox'] },
  { taps: [3, 3], open: [] },
])('after taps on $taps the open groups are $open', ({ taps, open }) => {
  // A tap opens its group and closes the others, so 0 then 3 leaves the check boxes open, while 3
  // twice closes them again.
  expect(taps.reduce(toggleExpanded, start()).flatMap(group => (group.expanded ? group.type : []))).toEqual(open);
});
