/*
 * Turns rewards into order lines and invents the orders that stores have already made.
 * createRewardOrders takes a list of past orders for each store, gives them numbers and dates, and
 * lets pastLine add the state of codes and products to what rewardLineOf builds. New orders use
 * rewardLineOf as well, so both kinds look alike. withWaitingProducts filters copies and leaves
 * the stored orders as they are.
 */
import { routeTypeOf } from '@sandbox/world/catalogue/marketTerms';
import { createExperiments } from '@sandbox/world/flags/experiments';
import { inDays } from '@sandbox/world/inDays';
import { byLocale, inLanguages } from '@sandbox/world/languages';
import type { RewardLine, RewardOrder } from '@sandbox/world/orders/orders';
import type { User } from '@sandbox/world/session/users';
import { ownerAndPlace } from '@sandbox/world/stores/stores';

import { OrderType, RewardStatus } from '@/config/codes/rewardTypes';
import type { Market } from '@/config/markets';
import type { RewardCoupon } from '@/features/orders/types';
import { ProductsType } from '@/pricing/basket/warehouses';

import type { Reward, Rewards } from './rewards';

/**
 * Ids follow from the order of the designs in rewards.ts, where cola is third: 101 + 2. Moving a
 * design there changes what this and the past orders below refer to.
 */
const cola = 103;

/** A reward as a line of an order. A product can travel with the next order for two months. */
export function rewardLineOf(market: Market, reward: Reward, quantity: number): RewardLine {
  // The points are those of the whole line: two cases of 150 give 300. Whoever adds up lines must
  // not multiply again.
  const { id, title, rewardType, thumbnailImage, points } = reward;
  const line = {
    id: String(id),
    name: title,
    rewardType,
    quantity,
    imageURL: thumbnailImage,
    points: points * quantity,
  };
  // Only products get a status and an end date here; the codes of other rewards are added by the
  // callers.
  if (rewardType !== 'Product') return line;
  return {
    ...line,
    rewardStatus: createExperiments(market)['free-goods-redemption']?.defaultValue
      ? RewardStatus.Redeemed
      : RewardStatus.Delivered,
    rewardExpirationDate: inDays(60),
    rewardInStock: reward.stock > 0,
    categoryType: id === cola ? ProductsType.BEVERAGES : ProductsType.SNACKS,
    routeTypeId: routeTypeOf(market, id === cola ? 'fizzy' : 'salty'),
  };
}

interface PastLine {
  /** A market that lacks the reward leaves it out. */
  rewardId: number;
  /**
   * One when left out. It does not set the number of codes, which is the length of the list below.
   */
  quantity?: number;
  /** For each issued code, the days until its end. */
  codes?: number[];
  isLink?: boolean;
  /** Of a product that has not travelled with an order. */
  endsIn?: number;
}

type PastOrder = [status: string, ...lines: PastLine[]];

/** Newest first. */
const recent: PastOrder[] = [
  ['Delivered', { rewardId: 101, codes: [90] }],
  ['Delivered', { rewardId: 102, quantity: 2, endsIn: 55 }, { rewardId: cola, endsIn: 12 }],
  ['In progress', { rewardId: 109 }, { rewardId: 106 }],
  ['Delivered', { rewardId: 107, codes: [10] }],
  ['Partially delivered', { rewardId: 108, quantity: 3, codes: [20] }],
  ['Cancelled', { rewardId: 113 }],
  ['Delivered', { rewardId: 104, quantity: 2, codes: [120, 120], isLink: true }],
  ['Received', { rewardId: 112 }],
  ['Delivered', { rewardId: 105, endsIn: 40 }],
  ['Delivered', { rewardId: 101, quantity: 2, codes: [-3, -3] }],
  ['Delivered', { rewardId: 118 }],
  ['Delivered', { rewardId: 201 }],
  ['', { rewardId: 110 }],
  ['Delivered', { rewardId: 102, endsIn: -5 }],
  ['Delivered', { rewardId: 110, codes: [45] }],
];

/**
 * The copies share the same PastOrder objects, which does no harm as orderOf only reads them.
 */
const times = (count: number, ...orders: PastOrder[]) => Array.from({ length: count }, () => orders).flat();

const older = times(
  11,
  ['Delivered', { rewardId: 101, codes: [-20] }],
  ['Delivered', { rewardId: 102 }],
  ['Delivered', { rewardId: 106 }],
);

function pastOrdersAt(market: Market, storeId: string): PastOrder[] {
  const { owner, place } = ownerAndPlace(storeId);
  // 15 recent orders and 11 × 3 older ones make 48.
  if (owner === 101) return [...recent, ...older];
  // For this owner only the first store has orders: 24 in Turkey and 4 elsewhere.
  if (owner !== 202 || place > 0) return [];
  // Turkey lists only what is delivered, of which the first page then holds nothing.
  return [...times(market === 'Turkey' ? 21 : 1, ['In progress', { rewardId: 106 }]), ...older.slice(0, 3)];
}

const soldOut = inLanguages(
  'Sold out at the supplier|Agotado en el proveedor|Brak towaru u dostawcy|Esgotado no fornecedor|Stoc epuizat la furnizor|Закончилось у поставщика|สินค้าหมดที่ผู้จัดจำหน่าย|Tedarikçide tükendi|供应商缺货',
);

function pastLine(market: Market, reward: Reward, past: PastLine, orderNumber: string): RewardLine {
  const { quantity = 1, codes, isLink, endsIn } = past;
  const line = rewardLineOf(market, reward, quantity);
  // Holds only for products in markets where the experiment is on. There endsIn decides: 55 leaves
  // the line redeemed, -5 makes it expired, and none means used, with an end date ten days ago. An
  // endsIn of 0 still counts as redeemed.
  if (line.rewardStatus === RewardStatus.Redeemed) {
    const rewardStatus =
      endsIn === undefined ? RewardStatus.Used : endsIn < 0 ? RewardStatus.Expired : line.rewardStatus;
    return { ...line, rewardStatus, rewardExpirationDate: inDays(endsIn ?? -10) };
  }
  // The place is that of the code within its line, so two codes end in -1 and -2. A code that ends
  // today has not expired yet.
  const coupon = (days: number, place: number): RewardCoupon => {
    const code = `RW${orderNumber.slice(-4)}-${place + 1}`;
    return {
      code,
      codeExpiredDate: inDays(days),
      expired: days < 0,
      Url: isLink ? `https://example.com/vouchers/${code}` : undefined,
    };
  };
  return { ...line, counponInfo: codes?.map(coupon) };
}

/** What the stores have redeemed in the last eight months, by their ids and oldest first. */
export function createRewardOrders(market: Market, users: readonly User[], { catalogue, bonusRewards }: Rewards) {
  // Bonus rewards are included because past orders name them by id too.
  const rewards = new Map([...catalogue, ...bonusRewards].map(reward => [reward.id, reward]));
  // Counts on across all stores, so that no two orders share a number. The first is 6100001, well
  // below those of placeRewardOrder.
  let ordersMade = 0;

  // Runs as the callback of map, which passes the place and the whole list. The dates spread over
  // 240 days by the length of that list: with 48 orders they are five days apart, the first today
  // and the last 235 days ago.
  const orderOf = ([orderStatus, ...lines]: PastOrder, place: number, all: readonly PastOrder[]): RewardOrder => {
    const id = String(6_100_000 + ++ordersMade);
    return {
      id,
      orderNumber: id,
      orderType: OrderType.REWARDS,
      orderDate: inDays((-240 * place) / all.length),
      orderStatus,
      cancellationReason: orderStatus === 'Cancelled' ? byLocale(market, soldOut) : undefined,
      items: lines.flatMap(line => {
        // A reward that the market lacks gives no line. The order for 201, for example, is left
        // empty where there are no bonus rewards, and ordersAt drops it.
        const reward = rewards.get(line.rewardId);
        return reward ? pastLine(market, reward, line, id) : [];
      }),
    };
  };
  const ordersAt = (storeId: string) =>
    pastOrdersAt(market, storeId)
      .map(orderOf)
      .filter(({ items }) => items.length > 0)
      .reverse();

  // A store without past orders is still listed, with an empty array.
  return new Map(
    users.flatMap(({ customer }) => customer.contact.map(({ storeId }) => [storeId, ordersAt(storeId)] as const)),
  );
}

/** The orders with products that have not travelled with an order yet, and of each only those. */
export const withWaitingProducts = (orders: readonly RewardOrder[]): RewardOrder[] =>
  orders
    .map(order => ({
      ...order,
      items: order.items.filter(
        ({ rewardStatus }) => rewardStatus === RewardStatus.Redeemed || rewardStatus === RewardStatus.Expired,
      ),
    }))
    .filter(({ items }) => items.length > 0);
