/** Line types of an order request. */
export const OrderLineTypeCode = {
  SELLABLE: 'SELLABLE',
  FREE_GOODS: 'FREE_GOODS',
} as const;

export const ProductType = {
  STANDARD: 'Standard',
  DEPOSIT: 'Deposit',
} as const;

/** What clearing a basket empties. */
export const ClearBasketType = {
  Products: 'Products',
  Deposits: 'Deposits',
  Returns: 'Returns',
} as const;

export const AddAllToBasketType = {
  OneClick: 'OneClick',
  AlreadyInBasket: 'AlreadyInBasket',
} as const;

export const ExpressOrderPopUpType = {
  ExpressOrder: 'ExpressOrder',
  SOExpressOrder: 'SOExpressOrder',
  RepeatExpressOrder: 'RepeatExpressOrder',
  SwitchingCategory: 'SwitchingCategory',
  AddingProductsFromOtherCategory: 'AddingProductsFromOtherCategory',
} as const;

export const SplitOrderType = {
  snack: 'snack',
  beverage: 'beverage',
} as const;

export const OrderHistoryGraphConstants = {
  numWeeks: 6,
} as const;

/** Defaults of the order history's bar chart. */
export const BarChartConstants = {
  xLabelOffsetDefault: 35,
  yStartDefault: 100,
  numLinesDefault: 4,
  xStartDefault: 20,
  bottomPaddingDefault: 20,
  canvasDimensionDefault: 350,
  graphBarWidthDefault: 20,
  strokeColorDefault: '#ffae0e',
  axisColorDefault: '#9ea1a6',
  gridColorDefault: '#e7ecf1',
  lineWidthDefault: 2,
  backgroundColorDefault: '#f1f8fd',
  defaultFontSize: 16,
  defaultYAxisOffset: 3,
  xBarSubtractionOffset: 7,
  animationDuration: 1600,
} as const;

export const OrderPaymentMethod = {
  COD: 'COD',
  CARD: 'CARD',
} as const;

export const PaymentMode = {
  OFFLINE: 'OFFLINE',
  ONLINE: 'ONLINE',
} as const;

/** The payment code for cash in Poland's order requests. */
export const CASH_PAYMENT_CODE_POLAND = 'NT00';

/** Payment term codes of stores that pay cash. */
export const CASH_PAYMENT_TERM_CODE: readonly string[] = ['Z150', 'NT00'];

// A set credit block arrives in either form.
export const CREDIT_BLOCK_YES = 'yes';
export const CREDIT_BLOCK_Y = 'Y';

/** The whole percentages of the credit limit at which the used credit reaches its next level. */
export const CREDIT_PERCENTAGE_WARNING = {
  PRIMARY: 100,
  SECONDARY: 90,
  TERTIARY: 80,
} as const;

/** Levels of the used credit. */
export const CREDIT_THRESHOLD = {
  ALL: 'all',
  HUNDRED: '100%',
  EIGHTY: '80%',
  NINETY: '90%',
  NORMAL: 'normal',
} as const;

/** The card payment provider's decline codes that the checkout recognises. */
export const StripeDeclineErrorCodes = {
  CARD_DECLINED: 'card_declined',
  BANK_ACCOUNT_DECLINED: 'bank_account_declined',
  PAYMENT_METHOD_CURRENCY_MISMATCH: 'payment_method_currency_mismatch',
  INSUFFICIENT_FUNDS: 'insufficient_funds',
  INVALID_CHARGE_AMOUNT: 'invalid_charge_amount',
  PAYMENT_METHOD_PROVIDER_DECLINE: 'payment_method_provider_decline',
  TESTMODE_CHARGES_ONLY: 'testmode_charges_only',
  AMOUNT_TOO_LARGE: 'amount_too_large',
  AMOUNT_TOO_SMALL: 'amount_too_small',
  BALANCE_INSUFFICIENT: 'balance_insufficient',
  CARD_VELOCITY_EXCEEDED: 'card_velocity_exceeded',
  GENERIC_DECLINE: 'generic_decline',
  LOST_CARD: 'lost_card',
  STOLEN_CARD: 'stolen_card',
} as const;

/** Delivery addresses of reward orders. */
export const AddressTypes = {
  DefaultAddress: 'DefaultAddress',
  PreferredAddress: 'PreferredAddress',
} as const;
