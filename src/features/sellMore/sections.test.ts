/*
 * Checks which sections the sell-more tab lists, and in what order. `ids` sorts the entries with
 * `inDisplayOrder`, drops those that `isListed` refuses for the given activity state, and returns
 * the ids left.
 */
import { DefaultSellMoreDisplayOrderArr } from '@/config/constants/activities';
import type { ActivityState } from '@/features/activities/types';
import { createTestStore } from '@/testing/createTestStore';

import { inDisplayOrder, isListed, type OrderEntry } from './sections';

const ids = (order: readonly OrderEntry[], parts: Partial<ActivityState> = {}, hasRecommendations = true) => {
  const { activity } = createTestStore({ activity: parts }).getState();
  return inDisplayOrder(order)
    .filter(entry => isListed(entry, { activity, hasRecommendations }))
    .map(({ id }) => id);
};

/**
 * Without these two kinds the default order comes down to the five ids in `all`, in that sequence.
 */
const challenges = DefaultSellMoreDisplayOrderArr.filter(({ id }) => id !== 'vistrel' && id !== 'StoreExecution');
const all = ['availability', 'musthaves', 'firstpositionchallenge', 'recommendations', 'racksandcoolerstarget'];

// The last column names the sections that must be gone. A part that is absent or not yet loaded
// keeps its section; an empty list, a failed load or a challenge without visits removes it. Racks
// and coolers feed two sections, so their empty list removes both.
test.each<[string, Partial<ActivityState>, string[]]>([
  ['nothing is loaded', {}, []],
  ['a part is absent', { mustHaveProducts: undefined }, []],
  ['all have data', { mustHaveProducts: { data: [{}] }, firstPositionData: { visits: [{}] } }, []],
  ['a list is empty', { racksAndCoolersData: { data: [] } }, ['availability', 'racksandcoolerstarget']],
  ['a load failed', { mustHaveProducts: { hasFailed: true } }, ['musthaves']],
  ['a challenge has no visits', { firstPositionData: { totalVisit: 2 } }, ['firstpositionchallenge']],
])('the sections when %s', (_, parts, gone) => {
  expect(ids(challenges, parts)).toEqual(all.filter(id => !gone.includes(id)));
});

// The flag alone decides here: the entry is still in the order passed in.
test('without recommendations there is no section for them', () => {
  expect(ids(challenges, {}, false)).not.toContain('recommendations');
});

// A `displayOrder` of 0 ranks as no number, so that entry ends up behind `availability`, as they
// were given. The text "10" is compared as a number: as text it would come before 2.
test("the content's order: entries without a number last, unknown kinds not at all, any letter case", () => {
  const order = [
    { id: 'availability' },
    { id: 'firstpositionchallenge', displayOrder: 0 },
    { id: 'MustHaves', displayOrder: '10' },
    { id: 'Cooler Shelf Participation', displayOrder: 1 },
    { id: 'recommendations', displayOrder: 2 },
  ];
  expect(ids(order)).toEqual(['recommendations', 'MustHaves', 'availability', 'firstpositionchallenge']);
});

// Equal ids must not lead to equal keys, so the set has to hold both.
test('two entries of one kind have keys of their own', () => {
  expect(new Set(inDisplayOrder([{ id: 'musthaves' }, { id: 'musthaves' }]).map(({ key }) => key)).size).toBe(2);
});
