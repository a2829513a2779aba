/**
 * Holds the string codes for the kinds and states of rewards, for order types and for deliveries.
 * Letter case varies between the kinds, as in 'cash' beside 'Bonus Products', so a strict
 * comparison needs the exact spelling.
 */
export const RewardsType = {
  Cash: 'cash',
  Product: 'product',
  DigitalCoupon: 'digital',
  PreOrderVoucher: 'digital pre-order',
  TangibleProducts: 'physical',
  VisaCards: 'visa card',
  DalveroVoucher: 'dalvero voucher',
  Loyalty: 'Loyalty',
  BonusProducts: 'Bonus Products',
} as const;

/** The kinds that Turkey names otherwise. */
export const TurkeyRewardsType = {
  DigitalCoupon: 'digital coupon',
  DalveroVoucher: 'qel voucher',
} as const;

/** How a payment card reaches the store. */
export const VisaRewardType = { digital: 'digital', physical: 'physical' } as const;

export const RewardStatus = {
  Expired: 'Expired',
  ExpiredSoon: 'ExpiredSoon',
  Pending: 'Pending',
  Redeemed: 'Redeemed',
  Used: 'Used',
  Delivered: 'Delivered',
  Cancelled: 'Cancelled',
} as const;

/**
 * Here the e-order is 'E-Order', but ORDER_MODE spells it 'E-ORDER'; the two are unequal unless
 * letter case is folded.
 */
export const OrderType = {
  ZOR: 'ZOR',
  REWARDS: 'REWARDS',
  SALESREP: 'SALES REP',
  EORDER: 'E-Order',
} as const;

export const DeliveryType = { Shipment: 'Shipment' } as const;
