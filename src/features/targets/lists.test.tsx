/*
 * Puts the targets hook through the shared list tests, with one monthly target as its answer.
 */
import { targetTypes } from '@/config/codes/targetTypes';
import { useTargetView } from '@/features/targets/hooks/useTargetView';
import { testLists } from '@/testing/listTables';

jest.mock('@/api/clients/send', () => ({ ...jest.requireActual('@/api/clients/send'), send: jest.fn() }));

const monthly = { type: targetTypes.monthlyTarget, displayStartDate: '2000-01-01', displayEndDate: '2999-01-01' };

testLists([
  {
    name: 'the targets',
    // The shared tests read entries, so the monthly list is passed under that name, and the answer
    // has to hold a monthly target.
    useList() {
      const { monthlyTargets: entries, loadState } = useTargetView();
      return { entries, loadState };
    },
    answer: { 'targets/100': [200, { data: [{ ...monthly, salesTargetId: '1' }] }] },
  },
]);
