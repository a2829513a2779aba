import { marketTerms, roundSum } from '@sandbox/world/catalogue/marketTerms';
import type { World } from '@sandbox/world/world';

import type { Market } from '@/config/markets';
import type { OrderRecord, RewardHistoryItem } from '@/features/orders/types';
import type { Product } from '@/pricing/products/types';

import { deliveryDay } from './deliveries';
import { isCancelled } from './orderRecords';

/** A redeemed product goes into a basket only when it is in stock, and its type and route must be those of the basket's products. */
export interface RewardLine
  extends Omit<RewardHistoryItem, 'orderDate' | 'orderNumber' | 'orderStatus' | 'cancellationReason'> {
  quantity: number;
  /** Of all its units. */
  points: number;
  categoryType?: string;
  routeTypeId?: Product['routeTypeId'];
}

export interface RewardOrder extends Omit<OrderRecord, 'items'> {
  items: RewardLine[];
}

/** How the order service behaves. */
export interface Ordering {
  /** What a store may order in a day. */
  dailyLimit?: number;
  /** Of the next split order only the first part is created. */
  losesNextSecondPart: boolean;
}

export const createOrdering = (market: Market): Ordering => ({
  dailyLimit: market === 'Spain' ? 1500 : undefined,
  losesNextSecondPart: false,
});

/** What a store has ordered since the sandbox started. */
export const ordersOf = ({ orders }: World, storeId: string) => orders.get(storeId) ?? [];

export function hasOrderForNextDelivery(world: World, storeId: string): boolean {
  const day = deliveryDay(world.deliveryRounds[0]);
  return ordersOf(world, storeId).some(
    order => !isCancelled(order) && (order.estimatedDeliveryDate ?? order.deliveryDate) === day,
  );
}

/** Two points for goods worth a euro, whether they are estimated or earned. */
export const pointsFor = (market: Market, amount: number) => Math.floor((amount * 2) / marketTerms(market).euro);

export const minimumOrderOf = (market: Market) => roundSum(market, 25);
