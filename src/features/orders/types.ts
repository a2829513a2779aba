import type { CreditData } from '@/features/session/types';
import type { SplitRule } from '@/pricing/basket/types';
import type { Id, Texts } from '@/pricing/products/types';

/** One line of an order, as the back end sends it. */
export interface OrderLine {
  /** The catalogue product's id. */
  id: Id;
  name?: Texts;
  size?: Texts;
  /** Price of one sale unit. */
  basePrice?: number;
  /** Base units in one sale unit. Back ends send it under either spelling. */
  conversionMultiplierToBase?: number;
  converstionMultiplierToBase?: number;
  unitType?: string;
  saleUnit?: string;
  imageURL?: string;
  quantity?: number;
  quantityFulfilled?: number;
  acceptedQuantity?: number;
  rejectedQuantity?: number;
  unitPrice?: number;
  finalPrice?: number;
  finalNetPrice?: number;
  subTotal?: number;
  itemState?: string;
  isPromotional?: boolean;
  removeStatus?: boolean;
  additionalItemStatus?: boolean;
  isReturn?: boolean;
  IsDeposit?: boolean;
  IsNotDeliverableItem?: boolean;
  IsReplacementProduct?: boolean;
  depositTypeAFH?: boolean;
}

/** An order of the order list or of the sales history. */
export interface OrderRecord {
  id: Id;
  orderNumber?: string;
  /** The order id that the user sees. */
  sourceOrderId?: string;
  /** YYYY-MM-DD, like the other two dates. */
  orderDate?: string;
  deliveryDate?: string;
  estimatedDeliveryDate?: string;
  /** In any letter case, like the type. */
  orderStatus?: string;
  orderType?: string;
  /** Negative for a credit note. */
  itemCount?: number;
  /** The first entry counts. */
  categoryType?: string[];
  routeTypeId?: Id;
  routeTypeName?: Texts;
  invoiceDownload?: boolean;
  snackTotalCount?: number;
  bevTotalCount?: number;
  snackTotalAmt?: number;
  bevTotalAmt?: number;
  totalPrice?: number | string;
  totalNetPrice?: number | string;
  subtotal?: number | string;
  /** The amount that lists show; worked out when the order is loaded. */
  deliveryPrice?: number | string;
  estimatedPoints?: number;
  deliveredPoints?: number;
  promotionalPoint?: number;
  cancellationReason?: Texts;
  cardType?: string;
  paymentTransactionCardLastFourDigits?: string;
  items?: OrderLine[];
}

/** A code or voucher of a redeemed reward. */
export interface RewardCoupon {
  code?: string;
  codeExpiredDate?: string;
  expired?: boolean;
  /** The code is not issued yet. */
  partial?: boolean;
  /** Where the code is redeemed. */
  Url?: string;
}

/** One reward of a reward order, with what its order says about it. */
export interface RewardHistoryItem {
  /** The item's id and the order's id, joined by "_". */
  id: string;
  orderDate: string;
  orderNumber: string;
  orderStatus: string;
  cancellationReason: Texts | '';
  name?: Texts;
  rewardType?: string;
  quantity?: number;
  rewardStatus?: string;
  rewardExpirationDate?: string;
  rewardInStock?: boolean;
  imageURL?: string;
  displayOrder?: number | null;
  /** Spelt as the back end spells it. */
  counponInfo?: RewardCoupon[];
}

type OfItsOrder = 'orderDate' | 'orderNumber' | 'orderStatus' | 'cancellationReason';

/** An order of rewards, as the back end sends it. */
export interface RewardOrderRecord extends Omit<OrderRecord, 'items'> {
  items?: (Omit<RewardHistoryItem, 'id' | OfItsOrder> & { id: Id })[] | null;
}

/** Which orders are asked for. Every field that has a value is sent. */
export interface OrderQuery {
  limit?: number;
  offset?: number;
  /** The page continues the list instead of replacing it. */
  loadMore?: boolean;
  sortBy?: string;
  /** One of `ORDER_MODE`, or "REWARDS". */
  orderType?: string | null;
  status?: string | null;
  from?: string | null;
  till?: string | null;
  categoryType?: string | null;
  rewardType?: string | null;
  enableReturn?: boolean;
  enableNetPrice?: boolean;
}

/** Online orders, delivered ones, or invoices with their credit notes. */
export type HistoryTab = 'ZOR' | 'delivered' | 'return';

/** Which orders a screen lists: every page repeats the query. */
export interface OrderList {
  source: 'orderList' | 'salesHistory';
  query: Omit<OrderQuery, 'offset' | 'loadMore'>;
  /** With another one, the same query is loaded anew. */
  revision?: number;
}

export interface OrderPage {
  orders?: OrderRecord[] | null;
  /** How many there are on all pages. */
  metadata?: { totalItems?: number } | null;
}

export interface RewardOrderPage extends Omit<OrderPage, 'orders'> {
  orders?: RewardOrderRecord[] | null;
  rewardTypeCount?: number;
  /** The kinds of reward that the store has redeemed. */
  rewardType?: string[] | null;
}

/** A redeemed reward that the basket offers as free goods. */
export interface FreeGoodReward extends RewardHistoryItem {
  isRewardProduct: true;
  outStock: boolean;
  imageUrl?: string;
}

/** A delivery date that the store can still get when it orders before the cut-off time. */
export interface DeliveryDateEntry {
  orderCutOffTime: string;
  leadTime?: number;
  deliveryDate?: string;
  routeType?: string;
  routeId?: string;
  locationId?: string;
}

/** When a warehouse delivers. */
interface WarehouseDelivery extends Partial<DeliveryDateEntry> {
  /** HH:mm */
  cutoffTime?: string;
  hasOrderPlaced?: boolean;
}

export interface MinimumOrder {
  minAmount?: number | string;
}

export interface DeliveryEstimate {
  internal?: WarehouseDelivery | null;
  external?: WarehouseDelivery | null;
  deliveryDate?: string;
  moa?: MinimumOrder;
}

export interface OrderState {
  /** The loaded pages of the order list. */
  allOrders: OrderRecord[];
  /** Where the next page of the order list begins. */
  orderOffset: number;
  /** How many orders the back end has for the query. */
  orderBatchCount: number;
  salesHistory: OrderRecord[];
  salesHistoryOffset: number;
  salesHistoryBatchCount: number;
  rewardsHistory: RewardHistoryItem[];
  rewardsHistoryTotalCount: number;
  /** Reward orders loaded so far: the next page's offset. */
  rewardOrderCount: number;
  rewardTypeCount: number;
  rewardTypes: string[];
  estimatedDeliveryDate?: DeliveryEstimate | null;
  estimatedDeliveryDates?: DeliveryDateEntry[];
  /** When the delivery dates were stored, ISO 8601. */
  deliveryDateExpiration?: string | null;
  moa?: MinimumOrder;
  /** Points that the order, or its internal part, would earn. */
  estimatedPoints?: number | null;
  externalEstimatedPoints?: number | null;
  splitDecisionData: SplitRule[];
  /** The rule for the current store. */
  splitRule?: SplitRule | null;
  /** Empty after a reset, null after a failed load. */
  orderCredit?: CreditData | null;
  /** How often a sign-in, also a silent one, has emptied the lists. */
  resets: number;
}
