/*
 * Checks that points earned before the sandbox started are told in the history but not paid a
 * second time. It credits a fresh store, then compares its targets, its points history and its
 * balance.
 */
import { pointsAccountOf } from '@sandbox/world/points/points';
import { createWorld } from '@sandbox/world/world';

import { sumOf } from '@/pricing/amounts';

import { creditTargets, salesTargetOf, targetsOf } from './targets';

test('what was reached before the start stands in the points history once, within the balance', () => {
  const world = createWorld('Poland');
  const store = world.users[0]?.customer.contact[0];
  if (!store) throw new Error('Nobody has a store.');
  // Read before crediting, so that a second payment would show as a difference.
  const balance = store.points;
  creditTargets(world, store);

  const account = pointsAccountOf(world, store);
  const paid = targetsOf(world, store.storeId)
    .map(target => salesTargetOf(world, store.storeId, target))
    .filter(({ pointsAwarded }) => pointsAwarded);
  // Targets 3, 12 and 15 of the first owner's plans; without this count the loop could pass with
  // nothing to check.
  expect(paid).toHaveLength(3);
  for (const { title, pointsAwarded } of paid) {
    const entries = account.filter(({ display_content }) => display_content?.en?.title === title?.en);
    expect(entries).toMatchObject([{ type: 'target', points: pointsAwarded }]);
  }
  // The history has to add up to the balance, and crediting must have left both alone.
  expect([store.points, sumOf(account, ({ points }) => points)]).toEqual([balance, balance]);
});
