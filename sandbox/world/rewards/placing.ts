/*
 * Checks, places and finishes orders of rewards. refusalOf only reads, while placeRewardOrder
 * changes stock, quota, orders and points without checking again, so refusalOf has to be asked
 * first. An order that is not reserved is issued at once; a reserved one waits in
 * world.rewards.reservations until endReservation issues it or gives everything back.
 */
import { inDays } from '@sandbox/world/inDays';
import type { RewardOrder } from '@sandbox/world/orders/orders';
import { changePoints, redemption } from '@sandbox/world/points/points';
import type { World } from '@sandbox/world/world';

import { responseStatus } from '@/config/codes/responseStatus';
import { OrderType, RewardStatus } from '@/config/codes/rewardTypes';
import type { Store } from '@/features/session/types';
import type { RewardOrderRequest } from '@/pricing/loyalty/rewardOrder';

import { rewardLineOf } from './rewardOrders';
import type { Line, Reward } from './rewards';

/**
 * Unknown rewards and quantities of zero or less drop out, which refusalOf notices by the shorter
 * list. The lines point at the catalogue's own Reward objects, so takeStock changes the shared
 * stock.
 */
function linesOf({ rewards }: World, { cartItems }: RewardOrderRequest): Line[] {
  const known = [...rewards.catalogue, ...rewards.bonusRewards];
  return cartItems.flatMap(({ id, quantity }) => {
    const reward = known.find(each => each.id === id);
    return reward && quantity > 0 ? { reward, quantity } : [];
  });
}

/**
 * A reserved order may take only a part of its price in points, or none when pointDeduction is
 * absent.
 */
const pointsAsked = (request: RewardOrderRequest) =>
  request.isResereved ? (request.pointDeduction ?? 0) : request.totalPoints;

const takenBy = ({ storeId }: Store, { quota }: Reward) => quota?.taken.get(storeId) ?? 0;

/** Why the order is not taken. */
export function refusalOf(world: World, store: Store, request: RewardOrderRequest) {
  const lines = linesOf(world, request);
  const refusal = (status: 200 | 400, msg: string, errorCode?: string | number) => ({
    status,
    body: { errorCode, msg },
  });
  const price = lines.reduce((total, { reward, quantity }) => total + reward.points * quantity, 0);
  // The test for no lines is needed for an empty cart with a total of 0, which would pass the
  // other two.
  if (lines.length === 0 || lines.length < request.cartItems.length || price !== request.totalPoints) {
    return refusal(400, 'The rewards or their points are not those of the catalogue.');
  }
  // This refusal has status 200, so only the error code in its body tells it from a success.
  if (lines.some(({ reward, quantity }) => quantity > reward.stock)) {
    return refusal(200, 'A reward is out of stock.', responseStatus.CONFLICT);
  }
  // With a quota of 1 and none taken, one unit passes (0 + 1 = 1) and two are refused.
  if (lines.some(({ reward, quantity }) => reward.quota && takenBy(store, reward) + quantity > reward.quota.units)) {
    return refusal(400, 'The store has had its share of a reward.', responseStatus.QUOTA_LIMIT_EXCEEDED);
  }
  return pointsAsked(request) > (store.points ?? 0) ? refusal(400, 'The store has too few points.') : undefined;
}

/** One for each unit of a coupon or voucher. */
export function codesOf({ reward: { codeStyle }, quantity }: Line, orderNumber: string, place: number): string[] {
  if (!codeStyle) return [];
  return Array.from({ length: quantity }, (_, unit) => {
    // The third unit of the second line of order 6200001 gets RW0001-23.
    const code = `RW${orderNumber.slice(-4)}-${place + 1}${unit + 1}`;
    return { plain: code, marks: `R&B*${code}*`, link: `https://example.com/vouchers/${code}` }[codeStyle];
  });
}

/**
 * A sign of 1 takes units and -1 returns them, so both directions move stock and quota by the same
 * amounts.
 */
function takeStock(store: Store, lines: readonly Line[], sign: 1 | -1): void {
  for (const { reward, quantity } of lines) {
    reward.stock -= sign * quantity;
    reward.quota?.taken.set(store.storeId, takenBy(store, reward) + sign * quantity);
  }
}

/**
 * Replaces the pending lines with new ones. It changes the order object itself, so the store's
 * list of orders shows the result.
 */
function issue({ market }: World, order: RewardOrder, lines: readonly Line[]): void {
  order.items = lines.map((line, place) => {
    const coupons = codesOf(line, String(order.orderNumber), place).map(code => ({
      code: code.replace(/^.*\//, ''),
      codeExpiredDate: inDays(180),
      expired: false,
      Url: line.reward.codeStyle === 'link' ? code : undefined,
    }));
    return {
      ...rewardLineOf(market, line.reward, line.quantity),
      counponInfo: coupons.length > 0 ? coupons : undefined,
    };
  });
}

/** Takes points and stock. A reserved order gets its codes and free goods only when it is paid. */
export function placeRewardOrder(world: World, store: Store, request: RewardOrderRequest) {
  const lines = linesOf(world, request);
  // The number counts the orders of all stores: after 40 orders the next is 6200041. It stays
  // unique only while no order is removed, which is why a cancelled one keeps its place.
  const orderNumber = String(6_200_001 + [...world.rewardOrders.values()].flat().length);
  const codes = request.isResereved ? [] : lines.flatMap((line, place) => codesOf(line, orderNumber, place));
  // One code is enough for the whole order to count as at hand. A reserved order of products alone
  // passes too, hence the second test at orderStatus.
  const isAtHand = codes.length > 0 || lines.every(({ reward }) => reward.rewardType === 'Product');
  const order: RewardOrder = {
    id: orderNumber,
    orderNumber,
    orderType: OrderType.REWARDS,
    orderDate: inDays(0),
    orderStatus: isAtHand && !request.isResereved ? 'Delivered' : 'Received',
    items: lines.map(({ reward, quantity }) => ({
      ...rewardLineOf(world.market, reward, quantity),
      rewardStatus: RewardStatus.Pending,
    })),
  };
  const points = pointsAsked(request);
  // Stock goes down before issue runs, because rewardLineOf reads what is left.
  takeStock(store, lines, 1);
  if (request.isResereved)
    world.rewards.reservations.set(orderNumber, { storeId: store.storeId, order, lines, points });
  else issue(world, order, lines);
  world.rewardOrders.set(store.storeId, [...(world.rewardOrders.get(store.storeId) ?? []), order]);
  // redemption gives the full price, so its points are replaced by those really asked.
  changePoints(world, store, { ...redemption(order), points: -points });
  return { orderId: orderNumber, orderNumber, voucherCode: codes.join(',') || undefined };
}

/** Completes a reserved order, or gives its points and stock back. False where the store has no such order. */
export function endReservation(world: World, store: Store, orderNumber: string, isPaid: boolean): boolean {
  const reservation = world.rewards.reservations.get(orderNumber);
  // A missing reservation and one of another store end alike, and the latter stays untouched.
  if (reservation?.storeId !== store.storeId) return false;
  const { order, lines, points } = reservation;
  // Removed before anything is given back, so a second call returns false and cannot refund twice.
  world.rewards.reservations.delete(orderNumber);
  order.orderStatus = isPaid ? 'Delivered' : 'Cancelled';
  if (isPaid) issue(world, order, lines);
  else {
    takeStock(store, lines, -1);
    // Adds a second entry and leaves the first: -200 at placing is followed by 200 here.
    changePoints(world, store, { ...redemption(order), points });
  }
  return true;
}
