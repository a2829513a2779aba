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

/** Which of the user's phone numbers a reward order uses. */
export const Phone_TYPE = { DEFAULTPHONENUMBER: 1, ALTERNATEPHONENUMBER: 2 } as const;
