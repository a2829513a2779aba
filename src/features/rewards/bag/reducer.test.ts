/*
 * Plays lists of actions through the bag's reducer and checks the lines, their count, the kind of
 * reward and the number of changes that result. Small helpers make the rewards and the actions,
 * and another plays a list from an empty bag, so no test leaves state for the next. The lines are
 * compared as short text: "1×3" is id 1 with a quantity of 3. The kind is read through the
 * selector, because the state's own field can still name a kind whose last line has gone.
 */
import { getRewardFormattedData } from '@/pricing/loyalty/formattedReward';
import { LOGOUT_USER_SUCCESS, RESET_DATA, STORE_REPLACED } from '@/state/sharedActionTypes';

import { emptyCartAction, updateCartAction, updateFormattedRewardsAction } from './actions';
import { rewardCartReducer } from './reducer';
import { selectRewardCartType } from './selectors';

type Action = Parameters<typeof rewardCartReducer>[1];

/**
 * The tables give "Physical" here and expect "physical" back. Neither the reducer nor the selector
 * changes the case, so the formatter has to.
 */
const reward = (id: number, rewardType: string, points = 100) =>
  getRewardFormattedData({ id, rewardType, points, inStock: true });
const [mug, cash, bonus] = [reward(1, 'Physical'), reward(2, 'Cash'), reward(3, 'Bonus Products')];

/**
 * The quantity of 1 counts for a new line only; one that stands grows through isAdd.
 */
const add = (item: typeof mug) => updateCartAction({ id: item.id, item, quantity: 1, isAdd: true });
const set = (id: number | string, quantity: number, item?: typeof mug) => updateCartAction({ id, quantity, item });
const refresh = (formattedRewards: (typeof mug)[], isBonusUnknown = false) =>
  updateFormattedRewardsAction({ formattedRewards, isBonusUnknown });

/**
 * An undefined state makes the reducer begin with its own empty bag.
 */
const after = (...actions: Action[]) =>
  actions.reduce(rewardCartReducer, rewardCartReducer(undefined, { type: RESET_DATA }));

// Each row has its actions, then the lines, count and kind expected. With mug and cash in the bag,
// setting id 2 to 0 removes cash, so mug is the last line again and the kind goes back to
// "physical".
test.each<[string, Action[], string, number, string | null]>([
  ['adding again counts up', [add(mug), add(mug), add(mug)], '1×3', 3, 'physical'],
  ['a quantity for a new id makes a line', [set(2, 4, cash), set(1, 0, mug)], '2×4', 4, 'cash'],
  ['a line keeps its place', [add(mug), add(cash), set(1, 5)], '1×5 2×1', 6, 'cash'],
  ['the last line gives the type', [add(mug), add(cash), set(2, 0)], '1×1', 1, 'physical'],
  ['ids match strictly', [add(mug), set('1', 0)], '1×1', 1, 'physical'],
  ['a bonus reward leaves the type', [add(cash), add(bonus)], '2×1 3×1', 2, 'cash'],
  ['bonus rewards alone have no type', [add(cash), add(bonus), set(2, 0)], '3×1', 1, null],
  ['emptied', [add(mug), emptyCartAction()], '', 0, null],
  ['sold out or gone', [add(mug), add(cash), refresh([{ ...mug, inStock: false }])], '', 0, null],
  ['a bonus reward that is gone', [add(mug), add(bonus), refresh([mug])], '1×1', 1, 'physical'],
  ['a bonus reward that is unknown', [add(mug), add(bonus), refresh([], true)], '3×1', 1, null],
  ['signed out', [add(mug), { type: LOGOUT_USER_SUCCESS }, { type: STORE_REPLACED }], '1×1', 1, 'physical'],
])('%s', (_, actions, lines, count, type) => {
  const rewardCart = after(...actions);
  expect(rewardCart.rewardsData.map(({ id, quantity }) => `${id}×${quantity}`).join(' ')).toBe(lines);
  expect(rewardCart.rewardsCount).toBe(count);
  expect(selectRewardCartType({ rewardCart })).toBe(type);
});

test.each<[string, Action[], number]>([
  ['another number', [set(1, 2)], 1],
  ['one more', [add(mug)], 1],
  ['another reward', [add(cash)], 1],
  ['a reward that goes', [set(1, 0)], 1],
  ['a new bag', [emptyCartAction(), add(mug)], 2],
  ['a number that is left as it was', [set(1, 1, mug)], 0],
  ['new rewards, of which one has sold out', [refresh([{ ...mug, inStock: false }, bonus])], 0],
  ['a start of the app', [{ type: RESET_DATA }, { type: LOGOUT_USER_SUCCESS }, refresh([mug])], 0],
])('an order whose answer was lost is found by the changes of its bag: %s', (_, actions, changes) => {
  // The first mug is itself a change, so it is taken off. Emptying and adding again then gives 3 -
  // 1 = 2, while a refresh that drops the mug gives 1 - 1 = 0.
  expect(after(add(mug), ...actions).changes - after(add(mug)).changes).toBe(changes);
});

test("only a refresh replaces a line's reward", () => {
  const dearer = reward(1, 'Physical', 200);
  expect(after(add(mug), set(1, 2, dearer)).rewardsData).toEqual([{ id: 1, item: mug, quantity: 2 }]);
  // The list has id 1 twice, at 200 and at 100 points, and the first of them wins.
  expect(after(set(1, 2, mug), refresh([dearer, mug])).rewardsData).toEqual([{ id: 1, item: dearer, quantity: 2 }]);
});

test('the start of the app forgets the catalogue of the bag and keeps its lines', () => {
  const bag = after(add(mug), refresh([mug]));
  expect(bag.formattedRewards).toEqual([mug]);
  expect(rewardCartReducer(bag, { type: RESET_DATA })).toEqual({ ...bag, formattedRewards: [] });
});
