/** Order types as the order service names them. */
export const ORDER_MODE = {
  OFFLINE: 'OFFLINE',
  ONLINE: 'ZOR',
  SALESREP: 'SALES REP',
  E_ORDER: 'E-ORDER',
  ALL: 'ALL',
  CREDIT_NOTE: 'CREDIT NOTE',
  RETURN: 'RETURN',
} as const;

/** Statuses of orders and of their lines. */
export const ORDER_STATUS = {
  COMMITTED: 'committed',
  CANCELLED: 'cancelled',
  INPROGRESS: 'in progress',
  DELIVERED: 'delivered',
  RECEIVED: 'received',
  PARTIALLY_DELIVERED: 'partially delivered',
  EMPTY: '',
  PARTIALLYACCEPTED: 'partially accepted',
  REJECTED: 'rejected',
  IN_TRANSIT: 'in-transit',
  OUT_OF_STOCK: 'out-of-stock',
  NOT_CREATED: 'not created',
  NOT_DELIVERED: 'not delivered',
  RETURN: 'return',
  BLOCKED: 'blocked',
  FAILED: 'failed',
  /** Reward orders; upper case, unlike the others. */
  REDEEMED: 'REDEEMED',
} as const;

/** Sections of an order's details, in display order. */
export const Order_Sections = {
  DELIVERED: 0,
  REJECTED: 1,
  OUTOFSTOCK: 2,
  RETURN: 3,
  ADDED: 4,
  REMOVED: 5,
} as const;

export const ProductCategoryType = { SNACK: 'snack', BEVERAGE: 'beverage' } as const;

/** Order types of sales targets. */
export const TARGET_ORDER_TYPE = { ONLINE: 'online', OFFLINE: 'offline' } as const;

/** Page size of the order lists. */
export const orderbatchSize = 20;
