/*
 * Checks which slides each kind of store and customer sees, and in which order.
 */
import { entriesIn } from '@/state/global/contentEntries';

import { slidesFor } from './slides';

/**
 * The input is out of order on purpose. The slide without a displayOrder must come last, and the
 * two that share 2 must keep the order they have here.
 */
const slides = entriesIn([
  { id: 'last', tags: ['CE', 'DO'] },
  { id: 'points', tags: ['CE', 'DO', 'Rewards'], displayOrder: 2 },
  { id: 'orders', tags: ['DO'], displayOrder: 2 },
  { id: 'first', tags: ['CE', 'DO'], displayOrder: 0 },
]);

// CEDO fits none of the tags, as they are compared whole. The points slide goes only where the
// market has a segment and the customer is outside it or has 0 points; undefined points keep it.
test.each([
  { storeType: 'DO', hasSegment: false, isInSegment: false, welcomePoints: 0, shown: 'first points orders last' },
  { storeType: 'CEDO', hasSegment: false, isInSegment: true, welcomePoints: 150, shown: '' },
  { storeType: 'CE', hasSegment: true, isInSegment: true, welcomePoints: 150, shown: 'first points last' },
  { storeType: 'CE', hasSegment: true, isInSegment: true, welcomePoints: undefined, shown: 'first points last' },
  { storeType: 'CE', hasSegment: true, isInSegment: true, welcomePoints: 0, shown: 'first last' },
  { storeType: 'CE', hasSegment: true, isInSegment: false, welcomePoints: 150, shown: 'first last' },
])('$storeType, segment $hasSegment, in it $isInSegment, $welcomePoints points: $shown', ({ shown, ...audience }) => {
  // Joined ids check the choice and the order in one comparison.
  expect(
    slidesFor(slides, audience)
      .map(({ id }) => id)
      .join(' '),
  ).toBe(shown);
});
