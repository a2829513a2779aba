import type { FreeGoodReward, RewardHistoryItem, RewardOrderRecord } from '@/features/orders/types';
import { GetSortedProductsWithOutStock } from '@/pricing/products/stockOrder';

/** One record for each reward of each order. */
export const rewardLinesOf = (orders: readonly RewardOrderRecord[] | null | undefined): RewardHistoryItem[] =>
  (orders ?? []).flatMap(order =>
    (order.items ?? []).map(item => ({
      ...item,
      id: `${item.id}_${order.id}`,
      orderDate: order.orderDate ?? '',
      orderNumber: order.orderNumber ?? '',
      orderStatus: order.orderStatus ?? '',
      cancellationReason: order.cancellationReason ?? '',
    })),
  );

/** Redeemed rewards as the basket offers them: those in stock first. */
export const asFreeGoods = (lines: readonly RewardHistoryItem[]): FreeGoodReward[] =>
  GetSortedProductsWithOutStock(
    lines.map(line => ({
      ...line,
      outStock: line.rewardInStock !== true,
      isRewardProduct: true,
      imageUrl: line.imageURL,
    })),
  );
