/*
 * Turns one order into the props of OrderProducts by way of orderRow, and binds the row's two
 * presses to that order.
 */
import { memo } from 'react';

import { OrderProducts } from '@/components/molecules';
import { type OrderSetting, orderRow } from '@/features/orders/history/list/orderRow';
import type { OrderRecord } from '@/features/orders/types';

interface OrderRowProps {
  order: OrderRecord;
  setting: OrderSetting;
  onOpen: (order: OrderRecord) => void;
  onInvoice: (number?: string, date?: string, status?: string) => void;
}

/**
 * memo skips a row whose props are all the same by reference, so the view must keep the setting
 * and both handlers stable.
 */
export const OrderRow = memo(function OrderRow({ order, setting, onOpen, onInvoice }: OrderRowProps) {
  // invoiceDate is split off because only the invoice press needs it; the rest becomes props.
  const { invoiceDate, ...row } = orderRow(order, setting);
  return (
    <OrderProducts
      {...row}
      onPress={() => onOpen(order)}
      onGenerateInvoicePress={() => onInvoice(order.orderNumber, invoiceDate, order.orderStatus)}
    />
  );
});
