/*
 * Pins the edges of the three basket rules: when a product reward is within reach, which rewards
 * can still be added, and when one counts as added.
 */
import { getRewardProductsAvailableCount, isQelProductAvailable, isRewardsProductAdded } from './rewardCounts';

test.each([
  [{ rewardType: 'product', points: 500 }, 500, true],
  [{ rewardType: 'Product', points: 500 }, 499, false],
  [{ rewardType: 'Product', points: 0 }, 500, false],
  [{ rewardType: 'Cash', points: 5 }, 500, false],
])('%p within %p points: %p', (reward, balance, available) => {
  expect(isQelProductAvailable([reward], balance)).toBe(available);
});

// Id 1 is in the bag and id 3 is expired, whatever the case of its status, so only id 2 is left.
test('rewards in the bag and expired ones cannot be added', () => {
  const rewards = [{ id: 1 }, { id: 2 }, { id: 3, rewardStatus: 'EXPIRED' }];
  expect(getRewardProductsAvailableCount(rewards, [{ id: 1 }])).toBe(1);
  expect(getRewardProductsAvailableCount(null)).toBe(0);
});

test('a reward product counts as added only where the feature is on', () => {
  const lines = [{ product: null }, { product: { isRewardProduct: true } }];
  expect(isRewardsProductAdded(true, lines)).toBe(true);
  expect(isRewardsProductAdded(false, lines)).toBe(false);
});
