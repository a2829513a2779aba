/*
 * Sums the delivery prices of orders into weekly bars that run from Sunday to Saturday, ending
 * with the current week. Week bounds and order dates are compared as text written year first,
 * which sorts like the dates themselves.
 */
import type { Dayjs } from 'dayjs';

import { ORDER_STATUS } from '@/config/codes/orderVocabulary';
import { OrderHistoryGraphConstants } from '@/config/constants/orders';
import type { OrderRecord } from '@/features/orders/types';
import { exactSumOf } from '@/pricing/amounts';
import { DateFormat } from '@/utils/dateTime';

export interface OrderWeeks {
  /** Oldest first, each named by its Sunday. */
  sixWeekOrderHistory: { label: string; value: number }[];
  graphTitleDateRange: string;
}

const { numWeeks } = OrderHistoryGraphConstants;

export const countsForWeeks = ({ orderStatus }: OrderRecord) =>
  orderStatus?.toLowerCase() !== ORDER_STATUS.NOT_DELIVERED;

/** What was delivered, or is expected, in this week and the five before it. */
export function orderWeeks(orders: readonly OrderRecord[], today: Dayjs): OrderWeeks {
  // Not the start of the week, which depends on the language.
  const lastSunday = today.subtract(today.day(), 'day');
  // With six weeks, index 5 is the current week and index 0 the Sunday five weeks before.
  const sundayAt = (week: number) => lastSunday.subtract(numWeeks - 1 - week, 'week');

  const sixWeekOrderHistory = Array.from({ length: numWeeks }, (_, week) => {
    const from = sundayAt(week).format(DateFormat.GGGG_MM_DD);
    const before = sundayAt(week + 1).format(DateFormat.GGGG_MM_DD);
    const ofWeek = orders.filter(order => {
      // The actual delivery date wins over the expected one. An order with neither becomes empty
      // text, which sorts before every bound and so falls in no week.
      const day = order.deliveryDate || order.estimatedDeliveryDate || '';
      return countsForWeeks(order) && day >= from && day < before;
    });
    // A missing or unreadable price counts as zero instead of spoiling the sum.
    const value = Number(exactSumOf(ofWeek, ({ deliveryPrice }) => Number(deliveryPrice) || 0));
    return { label: sundayAt(week).format('DD/MM'), value };
  });
  const graphTitleDateRange = [sundayAt(0), lastSunday].map(day => day.format(DateFormat.DDMMYYYY)).join(' - ');
  return { sixWeekOrderHistory, graphTitleDateRange };
}
