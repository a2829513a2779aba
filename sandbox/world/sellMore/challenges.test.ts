/*
 * Checks the seeded challenges of the first user's first store. Each test builds its own world, so
 * orders and points from one do not reach the other. Settling a challenge can change the balance,
 * so the second test notes the balance before it settles anything.
 */
import { productId } from '@sandbox/world/catalogue/range';
import { pointsAccountOf } from '@sandbox/world/points/points';
import { createWorld } from '@sandbox/world/world';

import { racksTypes } from '@/features/sellMore/targetKinds';

import { challengesOf } from './challenges';
import { settleMustHave } from './mustHaves';

function firstStore() {
  const world = createWorld('Poland');
  const store = world.users[0]?.customer.contact[0];
  if (!store) throw new Error('Nobody has a store.');
  return { world, store, ...challengesOf(world, store.storeId) };
}

test('a store has a display target of every kind', () => {
  const types = firstStore().displays.map(({ mustHaveTargetType }) => mustHaveTargetType);
  expect(new Set(types)).toEqual(new Set(Object.values(racksTypes)));
});

test('an order counts unless it is cancelled, and a reached challenge is credited once', () => {
  const { world, store, mustHaves } = firstStore();
  const load = () => mustHaves.map(challenge => settleMustHave(world, store, challenge).actualAmount);
  // Replaces the store's whole order list, so the second call leaves no trace of the cancelled
  // order.
  const order = (orderStatus: string) =>
    world.orders.set(store.storeId, [{ id: '1', orderStatus, items: [{ id: productId('crisps-salt-40') }] }]);
  const balance = store.points ?? 0;

  order('Cancelled');
  expect([load(), store.points]).toEqual([[2, 1, 3, 1], balance]);
  order('In Progress');
  // The salted crisps are the third favourite, which lifts 2 to 3 and pays 150. The elements are
  // evaluated left to right, so the balance is read after two settlements and shows one credit.
  expect([load(), load()[0], store.points]).toEqual([[3, 1, 3, 1], 3, balance + 150]);
  expect(pointsAccountOf(world, store).at(-1)).toMatchObject({ points: 150 });
});
