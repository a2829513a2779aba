/*
 * Passes what went wrong with an order, and the number of one sent to payment, on to `note` as
 * texts under instrumentation keys.
 */
import { InstrumentationKeys as keys } from '@/config/codes/instrumentationKeys';
import { note } from '@/features/orders/placing/monitoring';
import type { OrderResponse } from '@/features/rewardOrders/types';
import { harmless } from '@/utils/harmless';

import { errorsOf } from './failure';

export const noteErrors = harmless((response: OrderResponse, orderNumber: string = 'N/A') => {
  // Two errors make two notes, and a response without errors makes none. A refused order may have
  // no number yet, and then shows 'N/A'.
  for (const { statusCode, statusMessage } of errorsOf(response)) {
    const text = `Order number: ${orderNumber}, Status code: ${statusCode}, Message: ${statusMessage}`;
    note({ rewardRedeemTopUpPaymentFailureMsg: [keys.RewardRedeemTopUpPaymentFailureMsg, text] });
  }
});

/** The number alone: the order holds a national id, a tax and a phone number. */
export const notePaymentRequest = (orderNumber: string) =>
  note({ RewardPaymentRequest: [keys.RewardPaymentRequest, `PaymentGateway rewardOrder: ${orderNumber}`] });
