/**
 * Names the filters of the reward catalogue and pairs them with numeric ids; it also numbers the
 * phone choices of a reward order.
 */
export const REWARDS_FILTER_TYPE = {
  ALL: 'All',
  CASH: 'Cash',
  PRODUCT: 'Product',
  DIGITALCOUPON: 'Digital',
  DIGITALPREORDER: 'Digital Pre-Order',
  TANGIBLEPRODUCTS: 'Physical',
  VISA_CARDS: 'Visa Card',
  DALVERO_VOUCHER: 'Dalvero Voucher',
} as const;

/**
 * REWARDS_FILTER_TYPE.ALL has no entry, so a search of this table by value finds nothing for
 * 'All'. The Ids run from 1 to 7.
 */
export const rewardCatalogueFilters = {
  CASH: { Id: 1, value: REWARDS_FILTER_TYPE.CASH },
  PRODUCT: { Id: 2, value: REWARDS_FILTER_TYPE.PRODUCT },
  DIGITAL_COUPON: { Id: 3, value: REWARDS_FILTER_TYPE.DIGITALCOUPON },
  DIGITAL_PRE_ORDER: { Id: 4, value: REWARDS_FILTER_TYPE.DIGITALPREORDER },
  TANGIBLE_PRODUCT: { Id: 5, value: REWARDS_FILTER_TYPE.TANGIBLEPRODUCTS },
  VISA_CARDS: { Id: 6, value: REWARDS_FILTER_TYPE.VISA_CARDS },
  DALVERO_VOUCHER: { Id: 7, value: REWARDS_FILTER_TYPE.DALVERO_VOUCHER },
} as const;

/** Which of the user's phone numbers a reward order uses. */
export const Phone_TYPE = { DEFAULTPHONENUMBER: 1, ALTERNATEPHONENUMBER: 2 } as const;
