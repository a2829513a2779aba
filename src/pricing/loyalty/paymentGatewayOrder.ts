/*
 * Builds the payload for the payment page from lines that the checkout has already priced. Each
 * line becomes an item with rounded net and tax amounts; the taxes are then gathered by rate, and
 * the totals are summed from these rounded figures. Customer and address are put together from the
 * given address, the order, the store and the user, each field with its own order of preference.
 */
import type { Store } from '@/features/session/types';
import { exactSumOf, plus } from '@/pricing/amounts';
import { convertToFixed } from '@/utils/decimals';

import {
  addressValue,
  type Buyer,
  type BuyerAddress,
  getAddressLine,
  getFullName,
  getTaxNumber,
  type RewardOrderDetail,
} from './buyer';
import type { PricedCartReward } from './types';

interface PlacedRewardOrder {
  userDetail?: Buyer | null;
  selectedStore?: Partial<Store>;
  /** The `lines` of `GetCheckoutRewardPoints`. */
  cartRewards?: readonly PricedCartReward[];
  orderDetail?: RewardOrderDetail;
  IDNumber?: string | null;
  pointsPerCurrencyUnit?: number | null;
  customAddress?: BuyerAddress | null;
}

/**
 * Net and tax are rounded to four decimals, the total is not: 0.12345 becomes 0.1235 while the
 * total stays 0.145671. A line paid in points alone has no amounts and gets zeros.
 */
const gatewayItem = (line: PricedCartReward) => ({
  rewardId: line.id ? line.rewardId : '',
  quantity: line.quantity,
  netLineAmount: convertToFixed(line.topUpAmountWithoutTax ?? 0, 4),
  taxLineAmount: convertToFixed(line.topUpTax ?? 0, 4),
  taxRate: line.taxRate ?? 0,
  totalAmount: line.topUpAmount ?? 0,
  paidPoint: line.topUpPoints ?? 0,
});

/** A field for each rate, in the order in which the rates are met. */
function taxByRate(items: readonly ReturnType<typeof gatewayItem>[]) {
  const taxes: Record<`totalTaxAmount${number}`, number> = {};
  for (const { taxRate, taxLineAmount } of items) {
    // A rate or tax of 0 adds no field.
    if (!taxRate || !taxLineAmount) continue;
    const field = `totalTaxAmount${taxRate}` as const;
    // Lines of one rate share a field: taxes of 1 and 2 at 10% give `totalTaxAmount10` = 3.
    taxes[field] = plus(taxes[field] ?? 0, taxLineAmount);
  }
  return taxes;
}

/** The money part of an order, for the payment page. It holds a national id, a tax and a phone number: never log it. */
export function createPGOrder(order: PlacedRewardOrder = {}) {
  const { userDetail, selectedStore: store, cartRewards = [], orderDetail, customAddress } = order;
  // A given address replaces the order's as a whole, so a value it lacks comes out empty, not from
  // the order.
  const inAddress = (key: keyof BuyerAddress) => addressValue(key, customAddress, orderDetail?.customerAddress);
  const items = cartRewards.map(gatewayItem);
  const taxes = taxByRate(items);
  const totalNetAmount = exactSumOf(items, item => item.netLineAmount);
  const totalTaxAmount = exactSumOf(Object.values(taxes), tax => tax);

  // `taxes` must stay last: it overwrites the zeros for 20 and 10, which are there so that both
  // fields exist without such lines. The amount to pay is net plus tax, 300 + 30 = 330, or 0 where
  // the net is 0. An empty id or flat number falls through to the next source, because `||` is
  // used there and not `??`.
  return {
    customer: {
      customerId: String(store?.storeId ?? ''),
      citizenshipId: order.IDNumber || orderDetail?.customerAddress?.IDNumber || '',
      companyName: store?.companyName ?? '',
      taxNo: getTaxNumber(store),
      taxOffice: inAddress('taxAreaCode'),
    },
    customerAddress: {
      fullName: getFullName(customAddress, store, orderDetail, userDetail),
      phoneNumber: userDetail?.userIdMobile ?? '',
      city: inAddress('city'),
      subProvince: store?.province || inAddress('province'),
      addressLine: getAddressLine(customAddress, store),
      district: inAddress('district'),
      aptNumber: inAddress('buildingNumber') || store?.buildingNumber || '',
      doorNumber: '',
    },
    QELOrderId: orderDetail?.orderNumber ?? '',
    items,
    totalNetAmount,
    totalTaxAmount20: 0,
    totalTaxAmount10: 0,
    totalTaxAmount,
    totalPosAmount: totalNetAmount ? plus(totalNetAmount, totalTaxAmount) : 0,
    createdDate: orderDetail?.orderDate ?? '',
    totalPaidPoints: exactSumOf(items, item => item.paidPoint),
    conversionRate: order.pointsPerCurrencyUnit ?? 0,
    ...taxes,
  };
}

export type PaymentGatewayOrder = ReturnType<typeof createPGOrder>;
