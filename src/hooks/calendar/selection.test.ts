/*
 * Replays taps on days of March 2025 through the selection rules, then counts the days that get a
 * mark. Today is set to the 31st, so the results don't depend on the date of the run.
 */
import { CalendarSelectionType } from '@/config/constants/screens';

import { marksOf, noSelection, selectionAfterTap } from './selection';

const { SINGLE, MULTIPLE } = CalendarSelectionType;
/**
 * Without a day it gives the empty text, which is how a selection writes an end not chosen yet.
 */
const march = (day?: number) => (day ? `2025-03-${String(day).padStart(2, '0')}` : '');

// A single date adds a mark for today, so day 3 gives two marks but day 31 only one. In the last
// row, 3 to 20 becomes 1 to 3, which is three days.
test.each([
  { type: SINGLE, taps: [10, 3], start: 3, end: 3, marked: 2 },
  { type: SINGLE, taps: [31], start: 31, end: 31, marked: 1 },
  { type: MULTIPLE, taps: [10], start: 10, end: undefined, marked: 1 },
  { type: MULTIPLE, taps: [10, 10], start: 10, end: 10, marked: 1 },
  { type: MULTIPLE, taps: [10, 3], start: 3, end: 10, marked: 8 },
  { type: MULTIPLE, taps: [3, 10, 20], start: 3, end: 20, marked: 18 },
  { type: MULTIPLE, taps: [3, 10, 20, 1], start: 1, end: 3, marked: 3 },
])('type $type, taps on $taps: from $start to $end', ({ type, taps, start, end, marked }) => {
  const selection = taps.reduce((before, day) => selectionAfterTap(type, before, march(day)), noSelection);
  expect(selection).toEqual({ start: march(start), end: march(end) });
  expect(Object.keys(marksOf(type, selection, march(31)))).toHaveLength(marked);
});

// In much of Europe 26 October 2025 lasts 25 hours, so stepping through local time could miss a
// day.
test('a range keeps its start on the day when the clocks go back', () => {
  expect(marksOf(MULTIPLE, { start: '2025-10-26', end: '2025-10-28' }, '2025-11-01')).toEqual({
    '2025-10-26': expect.objectContaining({ startingDay: true }),
    '2025-10-27': expect.objectContaining({ startingDay: false }),
    '2025-10-28': expect.objectContaining({ endingDay: true }),
  });
});
