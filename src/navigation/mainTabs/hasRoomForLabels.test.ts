/*
 * The first row sits just inside the limits, at 321 wide with 50 letters. The others break one
 * rule each: the width, the longest label (11) and the sum (54).
 */
import { hasRoomForLabels } from './hasRoomForLabels';

const labels = (...lengths: number[]) => lengths.map(length => 'x'.repeat(length));

test.each([
  { lengths: [10, 10, 10, 10, 10], width: 321, hasRoom: true },
  { lengths: [4, 4, 4], width: 320, hasRoom: false },
  { lengths: [11, 5, 5, 5, 5], width: 500, hasRoom: false },
  { lengths: [9, 9, 9, 9, 9, 9], width: 500, hasRoom: false },
])('labels of $lengths letters in a window $width wide: $hasRoom', ({ lengths, width, hasRoom }) => {
  expect(hasRoomForLabels(labels(...lengths), width)).toBe(hasRoom);
});
