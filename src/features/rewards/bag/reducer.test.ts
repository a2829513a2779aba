import { LOGOUT_USER_SUCCESS, RESET_DATA } from '@/state/sharedActionTypes';

import { rewardCartReducer } from './reducer';

test('the start of the app forgets the catalogue of the bag and keeps its lines', () => {
  const mug = { id: 'R1', taxRate: 0, pointsDisplay: '100 pts', topUpPoints: 0, topUpAmountDisplay: '' };
  const bag = {
    rewardsData: [{ id: 'R1', item: mug, quantity: 2 }],
    rewardsCount: 2,
    formattedRewards: [mug],
    rewardCartType: 'physical',
  };
  expect(rewardCartReducer(bag, { type: LOGOUT_USER_SUCCESS })).toBe(bag);
  expect(rewardCartReducer(bag, { type: RESET_DATA })).toEqual({ ...bag, formattedRewards: [] });
});
