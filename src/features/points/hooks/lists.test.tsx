/*
 * Runs the shared list tests on the points history hook, renaming its list to the `entries` they
 * read.
 */
import { testLists } from '@/testing/listTables';

import { usePointsBreakdown } from './usePointsBreakdown';

// Replaces `send` alone; the module's other exports stay real.
jest.mock('@/api/clients/send', () => ({ ...jest.requireActual('@/api/clients/send'), send: jest.fn() }));

testLists([
  {
    name: "the points' history",
    useList() {
      const { breakdownPointsList: entries, loadState } = usePointsBreakdown();
      return { entries, loadState };
    },
    answer: { 'activity/history/100': [200, { data: [{ id: 1, type: 'target', points: 1 }], totalCount: 1 }] },
  },
]);
