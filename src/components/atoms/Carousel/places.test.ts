/*
 * Pins down where cards rest, how an endless row wraps and how far a swipe must go to turn. Cards
 * of 300 in a slider of 360 leave a gap of 60.
 */
import { Alignment, cardAfterSwipe, placeOf } from './places';

const { START, CENTER, END, CENTER_ONLY } = Alignment;
const row = { count: 3, isEndless: false, sliderWidth: 360, itemWidth: 300 };

// With CENTER the first card would rest at 30, but the row is held at 0. For the last, -570 is
// held at 360 - 900 = -540, so it rests at 600 - 540 = 60.
test.each([
  { alignment: START, places: [0, 0, 60] },
  { alignment: CENTER, places: [0, 30, 60] },
  { alignment: END, places: [0, 60, 60] },
  { alignment: CENTER_ONLY, places: [30, 30, 30] },
])('$alignment: the first, second and last card rest at $places', ({ alignment, places }) => {
  expect([0, 1, 2].map(card => placeOf(card, card, { ...row, alignment }))).toEqual(places);
});

test('an endless row shows the last card before the first, however far it was turned', () => {
  const endless = { ...row, isEndless: true, alignment: START };
  expect([0, 1, 2].map(card => placeOf(card, 0, endless))).toEqual([0, 300, -300]);
  // Card 2 is in front at -7: the distance 9 loses three rounds of 3 and becomes 0.
  expect([0, 1, 2].map(card => placeOf(card, -7, endless))).toEqual([300, -300, 0]);
});

test.each([
  { pulledTo: 0.1, isForward: true, card: 0 },
  { pulledTo: 0.2, isForward: true, card: 1 },
  { pulledTo: 0.8, isForward: false, card: 0 },
  { pulledTo: 0.9, isForward: false, card: 1 },
  { pulledTo: -0.3, isForward: false, card: -1 },
])('a swipe that ends at $pulledTo turns to card $card', ({ pulledTo, isForward, card }) => {
  // `Math.ceil(0.1 - 1 / 7)` is -0, which `toBe(0)` would reject.
  expect(cardAfterSwipe(pulledTo, isForward)).toBeCloseTo(card);
});
