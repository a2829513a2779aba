/*
 * Pins down the rules that need no screen: which games are listed and what their cards say, where
 * the wheel stops and which slice wins, and how answers are shuffled. The card tests share one
 * open game under a fixed clock and lay each case's changes over it.
 */
import type { ActivityGame } from '@/features/activities/types';

import { listedGames } from './listedGames';
import { shuffle } from './shuffle';
import { endAngle, knobAngle, sliceIndex, winnerAt } from './wheel';

describe("a game's card", () => {
  // Local time, as `todayAt` sets local hours. Months count from 0, so this is Tuesday, 4 March.
  const now = new Date(2025, 2, 4, 14, 0);
  // The display period ends exactly at `now`, which still counts as displayed.
  const game: ActivityGame = {
    Id: 1,
    GameType: 'Free Kick',
    Status: 'Active',
    DisplayStartDate: '2025-01-01T00:00:00Z',
    DisplayEndDate: now.toISOString(),
    StartTime: '09:00',
    EndTime: '18:00',
    AvailableDailyLimit: '2',
  };
  const wheel = (Budget?: number | string, SliceSettings = [{ Point: 5 }, { Point: 1000 }]) => ({
    GameType: 'Spin The wheel',
    GameSettings: { Budget, SliceSettings },
  });
  // The weekday is Tuesday in Polish, so 'WTOREK' closes the game and 'TUESDAY' doesn't.
  const listed = (change: Partial<ActivityGame>) => listedGames([{ ...game, ...change }], now, 'Wtorek');

  // The first period is over; null and 'soon' parse to NaN, which fails every comparison.
  test.each([{ DisplayEndDate: '2025-03-01T00:00:00Z' }, { DisplayStartDate: null }, { DisplayStartDate: 'soon' }])(
    'is not listed with %j',
    change => expect(listed(change)).toEqual([]),
  );

  test.each<[Partial<ActivityGame>, object]>([
    [{}, { enabled: true, hasLimit: true, displayLimit: '2', disableDueToBudget: false, sliceSettingsNotFound: false }],
    [{ StartTime: '14:00' }, { enabled: false }],
    [{ EndTime: '14:00' }, { enabled: false }],
    [{ StartTime: '13:00', EndTime: '02:00' }, { enabled: false }],
    [{ StartTime: '' }, { enabled: false }],
    [{ Status: 'active' }, { enabled: false }],
    [{ DaysOfTheWeekUnavailable: ['WTOREK'] }, { enabled: false }],
    [{ DaysOfTheWeekUnavailable: ['TUESDAY'] }, { enabled: true }],
    [{ AvailableDailyLimit: 0 }, { enabled: true, hasLimit: false }],
    [{ AvailableDailyLimit: null }, { hasLimit: false, displayLimit: '' }],
    [wheel(999), { disableDueToBudget: true }],
    [wheel('1000'), { disableDueToBudget: false, sliceSettingsNotFound: false }],
    [wheel('plenty'), { disableDueToBudget: false }],
    [wheel(), { disableDueToBudget: true }],
    [wheel(10, []), { disableDueToBudget: false, sliceSettingsNotFound: true }],
  ])('with %j says %j', (change, card) => expect(listed(change)).toMatchObject([card]));
});

describe('the wheel', () => {
  // For index 2: 360 + 5 - 90 + 1080 = 1355, which leaves 275° after whole turns, or 6 slices, and
  // 8 - 6 = 2. The half second in 2500 ms adds half a turn, so slice 4 wins instead of 0.
  test.each([
    { index: 2, duration: 3000, angle: 1355, winner: 2 },
    { index: 0, duration: 10_000, angle: 3965, winner: 0 },
    { index: 0, duration: 2500, angle: 1265, winner: 4 },
  ])('of eight slices, sent to $index in $duration ms, stops at $angle°', ({ index, duration, angle, winner }) => {
    expect([endAngle(index, 8, duration), winnerAt(angle, 8)]).toEqual([angle, winner]);
  });

  test.each([1, 2, 7, 12, 35])('of %i slices lands on each that it is sent to', slices => {
    const all = Array.from({ length: slices }, (_, index) => index);
    expect(all.map(index => winnerAt(endAngle(index, slices, 3000), slices))).toEqual(all);
  });

  test('knows only its own slices', () => {
    expect([1, 8, '3'].map(won => sliceIndex(won, 8))).toEqual([0, 7, 2]);
    // `flatMap` drops each undefined, so an empty list means that none was accepted.
    expect([0, 9, 1.5, undefined, null, '', true].flatMap(won => sliceIndex(won, 8) ?? [])).toEqual([]);
  });

  test('flicks its knob at a border', () => {
    // Eight slices are 45° wide and centred, so the first border is at 22.5°.
    expect([0, 22.5, 33.75, 50].map(angle => knobAngle(angle, 8))).toEqual([0, -35, -17.5, 0]);
  });
});

test('answers never keep their order, unless there is no other', () => {
  // Two answers have one other order; twenty rounds make a lucky pass unlikely.
  for (let round = 0; round < 20; round += 1) expect(shuffle(['a', 'b'])).toEqual(['b', 'a']);
  expect(shuffle(['a', 'b', 'b', 'c']).sort()).toEqual(['a', 'b', 'b', 'c']);
  expect([shuffle(['a', 'a']), shuffle([])]).toEqual([['a', 'a'], []]);
});
