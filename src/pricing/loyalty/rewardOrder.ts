/*
 * Builds the two bodies that the order service gets for a reward order: the request that places it
 * and the update that tells how its payment ended. CreateRewardOrder turns the bag into items
 * through orderItem and, with the top-up enabled, adds the split into points and money from
 * reservation. CreateRewardUpdate is for later, once the payment page has answered. Nothing is
 * sent or stored here.
 */
import { DeliveryType, OrderType } from '@/config/codes/rewardTypes';
import type { TermsAcceptedEntry } from '@/features/session/types';
import type { Id } from '@/pricing/products/types';
import { GetCurrentDateInServerFormat } from '@/utils/dates';

import { GetCheckoutRewardPoints, GetTotalRewardPoints } from './checkout';
import { linePoints } from './topUp';
import type { CartReward, TopUpSettings } from './types';

interface RewardOrderItem {
  id: Id;
  quantity: number;
  deliveryMethod: typeof DeliveryType.Shipment;
  /**
   * Present only with the top-up enabled, as are the two point figures below; a plain item has
   * just its id, quantity and delivery.
   */
  taxRate?: number;
  pointsPerItem?: number;
  totalPoints?: number;
}

/** Who receives a cash reward; empty when that is the user. */
export interface RewardOrderBeneficiary {
  beneficiaryPhoneNumber?: string;
  beneficiaryName?: string;
  beneficiaryIdType?: string;
  beneficiaryIdNumber?: string;
}

export interface RewardOrderRequest {
  orderType: typeof OrderType.REWARDS;
  orderDate: string;
  /** Of the whole bag, whatever the balance. */
  totalPoints: number;
  browserCart: true;
  cartItems: RewardOrderItem[];
  vendorId?: Id;
  beneficiary?: RewardOrderBeneficiary;
  soldTo?: object;
  termsAccepted?: readonly TermsAcceptedEntry[];
  /** The order waits for the payment page. The spelling is the back end's. */
  isResereved?: true;
  /**
   * Set together with the reservation flag and the payment amount, so the three are either all
   * present or all absent.
   */
  pointDeduction?: number;
  topUpPaymentAmount?: string;
}

function orderItem(reward: CartReward, withTopUp = false): RewardOrderItem {
  const { id, quantity, taxRate, points } = reward;
  const item = { id, quantity, deliveryMethod: DeliveryType.Shipment };
  // For 2 pieces at 500 points, pointsPerItem is 500 and totalPoints 1000.
  return withTopUp ? { ...item, taxRate, pointsPerItem: points, totalPoints: linePoints(reward) } : item;
}

function reservation(rewards: readonly CartReward[], settings: TopUpSettings, balance: number) {
  const { points, totalTopUpAmount } = GetCheckoutRewardPoints(rewards, settings, balance);
  // The amount leaves as text with two decimals, so 77 becomes "77.00".
  return { isResereved: true, pointDeduction: points, topUpPaymentAmount: totalTopUpAmount.toFixed(2) } as const;
}

/** The order service takes a list of this one order. */
export function CreateRewardOrder(
  rewards: readonly CartReward[],
  vendorId?: Id | null,
  soldTo?: object | null,
  settings: TopUpSettings = {},
  balance = 0,
  termsAccepted: readonly TermsAcceptedEntry[] | null = null,
  beneficiary: RewardOrderBeneficiary | null = null,
): [RewardOrderRequest] {
  // Spreading false, null or undefined adds no key, so an absent option leaves no field behind.
  // The vendor is compared with null alone, which lets an id of 0 through.
  return [
    {
      orderType: OrderType.REWARDS,
      orderDate: GetCurrentDateInServerFormat(),
      totalPoints: GetTotalRewardPoints(rewards),
      browserCart: true,
      cartItems: rewards.map(reward => orderItem(reward, settings.enabled)),
      ...(vendorId != null && { vendorId }),
      ...(beneficiary && { beneficiary }),
      ...(soldTo && { soldTo }),
      ...(termsAccepted && { termsAccepted }),
      ...(settings.enabled && reservation(rewards, settings, balance)),
    },
  ];
}

/** What the payment page says about a payment. */
export interface PaymentGatewayResult {
  paymentTransactionId?: Id;
  sfOrderId?: Id;
  qelOrderId?: Id;
  status?: string;
  orderItems?: unknown;
  errors?: unknown;
}

/** Tells the order service how the payment of a reserved order ended. */
export function CreateRewardUpdate(order: { orderNumber?: Id }, payment: PaymentGatewayResult) {
  // JSON drops undefined fields, but errors falls back to null and so stays in the body.
  return {
    orderId: order.orderNumber,
    paymentTransactionId: payment.paymentTransactionId,
    sfOrderId: payment.sfOrderId,
    QELOrderId: payment.qelOrderId,
    status: payment.status,
    orderItems: payment.orderItems,
    errors: payment.errors ?? null,
  };
}

export type RewardOrderUpdateRequest = ReturnType<typeof CreateRewardUpdate>;
