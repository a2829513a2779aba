/*
 * Seeds a store's must-have challenges and works out their progress from the products bought at
 * the start and those in its orders. Progress is computed afresh on every settlement; what is
 * remembered is whether the challenge has been credited. Settling is therefore more than a read:
 * the first time a target is found reached, it changes the store's points. The challenge object
 * must be kept between calls, or the same target would be paid again.
 */
import { articleOf, externalIdOf, productId } from '@sandbox/world/catalogue/range';
import { kindNames } from '@sandbox/world/catalogue/words';
import { picture } from '@sandbox/world/content/picture';
import { byLocale, inOwnLanguage, type Text } from '@sandbox/world/languages';
import { ordersOf } from '@sandbox/world/orders/orders';
import { changePoints, targetReward } from '@sandbox/world/points/points';
import type { World } from '@sandbox/world/world';

import type { MustHaveTarget } from '@/features/activities/types';
import type { Store } from '@/features/session/types';

import { challengeTexts as says } from './texts';

export interface MustHave {
  type: 'product' | 'product-minimum' | 'product-layered' | 'product-group';
  name: Text;
  drawing: string;
  /** Keys of the range. Any one product of a list counts once; only a challenge by groups has several in one. */
  lists: string[][];
  /** Products to buy and the points for them; the last level is the target. */
  levels: [products: number, points: number][];
  /**
   * Passed on as minThreshold for display; it does not hold back the points here.
   */
  minimum?: number;
  /** Bought before the sandbox started. */
  start: string[];
  /**
   * Set before the points are changed, and not cleared here. If an order is cancelled later, the
   * amount falls but a second credit does not follow.
   */
  isCredited: boolean;
}

/** A product that no store can order any more. */
const discontinued = { [externalIdOf('0999')]: false };

export function seedMustHaves(isAhead: boolean): MustHave[] {
  // Puts each key in a list of its own, so that each product counts separately.
  const each = (...keys: string[]) => keys.map(key => [key]);
  // The pair in bought says how many lists start out bought, first for an ordinary store, then for
  // one that is ahead.
  const challenges: (Omit<MustHave, 'start' | 'isCredited'> & { bought: [number, number] })[] = [
    {
      type: 'product',
      name: says.favourites,
      drawing: 'product-crisps-paprika',
      lists: each(
        'crisps-paprika-40',
        'tortilla-cheese-150',
        'crisps-salt-40',
        'nuts-salted-60',
        'crisps-barbecue-130',
      ),
      levels: [[3, 150]],
      bought: [2, 3],
    },
    {
      type: 'product-minimum',
      name: says.refreshing,
      drawing: 'product-cola-classic',
      lists: each(
        'cola-classic-500',
        'cola-zero-500',
        'soda-orange-500',
        'energy-original-250',
        'water-still-500',
        'icedtea-peach-500',
      ),
      levels: [[6, 300]],
      minimum: 3,
      bought: [1, 4],
    },
    {
      type: 'product-layered',
      name: says.sweet,
      drawing: 'product-chocolate-milk',
      lists: each(
        'chocolate-milk-45',
        'chocolate-hazelnut-45',
        'chocolate-caramel-45',
        'biscuits-butter-75',
        'biscuits-cocoa-75',
        'biscuits-oat-75',
      ),
      levels: [
        [2, 50],
        [4, 120],
        [6, 250],
      ],
      bought: [3, 0],
    },
    {
      type: 'product-group',
      name: says.variety,
      drawing: 'product-popcorn-butter',
      lists: [
        ['popcorn-butter-35', 'popcorn-caramel-35'],
        ['nuts-honey-60', 'nuts-cashew-60', 'nuts-mix-60', 'nuts-mix-180'],
        ['crackers-cheese-100', 'crackers-sesame-100'],
      ],
      levels: [[3, 90]],
      bought: [1, 0],
    },
  ];
  return challenges.map(({ bought, ...challenge }) => {
    // Takes the first key of each bought list, so start holds one key per list and its length can
    // be compared with the levels. Favourites start with 2 of 3 in an ordinary store and with 3 in
    // one ahead, which is then already credited.
    const start = challenge.lists.slice(0, bought[isAhead ? 1 : 0]).flatMap(list => list.slice(0, 1));
    // What was reached before the start is in the store's opening balance.
    return { ...challenge, start, isCredited: challenge.levels.every(([products]) => start.length >= products) };
  });
}

/**
 * Order lines carry product ids, not range keys. An order without a status counts, and the pattern
 * ignores case and covers both 'Cancelled' and 'Canceled'. Returned lines are left out, and the
 * set makes repeated orders of a product count once.
 */
function orderedProducts(world: World, storeId: string): Set<string> {
  const lines = ordersOf(world, storeId)
    .filter(({ orderStatus }) => !/^cancel/i.test(orderStatus ?? ''))
    .flatMap(({ items }) => items ?? []);
  return new Set(lines.filter(({ isReturn }) => !isReturn).map(({ id }) => String(id)));
}

function credit(world: World, store: Store, challenge: MustHave, points: number): void {
  challenge.isCredited = true;
  changePoints(world, store, targetReward(byLocale(world.market, challenge.name), points));
}

/** A challenge after all that the store has ordered. One that is found reached is credited. */
export function settleMustHave(world: World, store: Store, challenge: MustHave): MustHaveTarget {
  const { type, name, drawing, lists, levels, minimum, start } = challenge;
  const ordered = orderedProducts(world, store.storeId);
  // The start list holds range keys but orders hold product ids, so the key is converted for the
  // second lookup only.
  const isBought = (key: string) => start.includes(key) || ordered.has(productId(key));
  const marked = (keys: string[]) => keys.map(key => ({ [externalIdOf(productId(key))]: isBought(key) }));
  // Counts lists, not products: honey nuts and cashews are in one group and together add 1.
  const actualAmount = lists.filter(list => list.some(isBought)).length;
  const [targetAmount = 0, points = 0] = levels.at(-1) ?? [];
  // Relies on levels in ascending order. With 3 sweet products the last level reached is 2, worth
  // 50, so 200 of the 250 points are left to earn.
  const earned = levels.findLast(([products]) => products <= actualAmount)?.[1] ?? 0;
  const isLayered = levels.length > 1;
  const hasGroups = type === 'product-group';
  // Pays the last level's points in one sum; reaching a lower level credits nothing.
  if (actualAmount >= targetAmount && !challenge.isCredited) credit(world, store, challenge, points);

  // The first key gives the name and picture for the whole group, so the products of a group
  // should be of one kind.
  const group = (keys: string[]) => {
    const { kind, picture: first } = articleOf(keys[0] ?? '');
    return {
      productGroupName: inOwnLanguage(world.market, kindNames[kind]),
      productGroupImage: picture(first),
      productList: marked(keys),
    };
  };
  return {
    mustHaveTargetType: type,
    targetName: byLocale(world.market, name),
    targetDescription: byLocale(world.market, hasGroups ? says.buyGroups : says.buyProducts),
    targetImage: picture(drawing),
    targetActiveStartDate: `${new Date().toISOString().slice(0, 7)}-01`,
    targetAmount,
    actualAmount,
    minThresholdFlag: minimum !== undefined,
    minThreshold: minimum,
    isLayered,
    tierTable: isLayered ? levels.map(([dollarTarget, pointsToAward]) => ({ dollarTarget, pointsToAward })) : [],
    maxPointsAwarded: points,
    totalPointAvailable: points,
    pointsToEarn: isLayered ? points - earned : points,
    targetProductFlag: !hasGroups,
    productList: hasGroups ? [] : [...marked(lists.flat()), discontinued],
    targetProductGroupFlag: hasGroups,
    productGroupList: hasGroups ? lists.map(group) : [],
  };
}
