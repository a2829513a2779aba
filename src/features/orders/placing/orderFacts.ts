import { useEnv } from '@/config/build';
import { isBeverageOrder } from '@/features/basket/lines/oneOrder';
import { linesByOrder } from '@/pricing/basket/warehouses';
import type { OrderFacts } from '@/state/storage/StorageService';
import type { RootState } from '@/state/types';
import { createHashCode } from '@/utils/hashes';

import type { OrderChoices } from './requestList';

/** YYYY-MM-DD. The aggregation back end knows internal dates only, for Turkey's beverages too. */
export function shownDeliveryDate({ order, productCart }: Pick<RootState, 'order' | 'productCart'>) {
  const { internal, external } = order.estimatedDeliveryDate ?? {};
  const isExternal = isBeverageOrder(productCart, useEnv().API_SITE_ID);
  return (isExternal && external?.deliveryDate) || internal?.deliveryDate;
}

/** What will be told of the order that the basket becomes: the store's state moves on, and a success empties it. */
export function orderFacts(state: RootState, choices: OrderChoices & { isPaidBefore?: boolean }): OrderFacts {
  const { productCart: basket, order } = state;
  const { paymentType, orderNote, stripePaymentObject, isPaidBefore } = choices;
  const isPaidByCard = Boolean(stripePaymentObject || isPaidBefore);
  return {
    choices: createHashCode([isPaidByCard || paymentType, orderNote?.trim() || null]),
    paymentType,
    isPaidByCard,
    deliveryDate: shownDeliveryDate(state) ?? order.estimatedDeliveryDate?.external?.deliveryDate,
    points: basket.promoRewardPoints,
    amount: basket.foodSummaryDataValue.checkoutSummary.finalAmount,
    hasSplitRule: Boolean(order.splitRule),
    lines: linesByOrder(basket).map(lines =>
      lines.map(({ item, quantity, displayRank }) => ({
        item: { externalId: item?.externalId },
        quantity,
        displayRank,
      })),
    ),
  };
}
