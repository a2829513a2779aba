import * as v from 'valibot';

import { listOf, recordOf } from '@/api/shapes';
import type { OrderLineTypeCode } from '@/config/constants/orders';
import type { ProductsWithPromoPoints, PromotionKeys } from '@/pricing/basket/types';
import type { Id, PriorityDiscountStep, SaleUoms } from '@/pricing/products/types';
import type { OrderFacts, ReservedOrder, RewardChoices } from '@/state/storage/StorageService';
import type { ValueOf } from '@/utils/values';

export type Warehouse = 'Internal' | 'External';

/** A product that is sold, given, taken back or lent. Gifts carry no money. */
export interface PlaceOrderLine extends Partial<PromotionKeys> {
  id: Id | null | undefined;
  externalId: Id | null | undefined;
  categoryId: Id | null | undefined;
  isPromotional: boolean;
  promotionCode?: Id;
  orderLineTypeCode?: ValueOf<typeof OrderLineTypeCode>;
  baseUOM?: string | null;
  saleUoms?: Partial<SaleUoms> | null;
  /** Spelt as the back end spells it. */
  conversionMulitplierToBase: number | undefined;
  quantity: number;
  /** A money text on the line of a rack that is handed back. */
  basePrice?: number | string | null;
  finalPrice?: number;
  subTotal?: number;
  tax?: number;
  discountedPrice?: number;
  depositPrice?: number;
  discountedPercentage?: number;
  isReturnItem?: boolean;
  discounts?: readonly PriorityDiscountStep[];
  sugarLevy?: number;
  idAgreement?: string;
  depositTypeAFH?: boolean;
  /** The container of another line, whose `depositPrice` has charged it already. */
  type?: 'deposit';
}

/** An amount that the payment gateway holds on a card. */
export interface CardPayment {
  paymentId?: string;
  authorizationDate?: string;
  amount?: number;
  cardLast4Digits?: string;
  cardBrand?: string;
  status?: string | number;
  integrationType?: string;
}

export interface CardFields {
  paymentTransactionCardLastFourDigits?: string;
  paymentTransactionId?: string;
  transactionDateTime?: string;
  paymentTransactionAmount?: number;
  cardType?: string;
  paymentMethodCode?: 'DIGITAL_PAYMENT';
  paymentTransactionValue?: string | number;
  paymentTransactionSystem?: string;
}

export interface RouteIds {
  routeId: string;
  routeTypeId: Id;
  locationId: string;
}

/** One order for one warehouse. */
export interface PlaceOrderRequest extends Partial<RouteIds>, CardFields {
  orderType: 'ZOR';
  orderDate: string;
  subtotal: number;
  productDiscounts: number;
  totalTax: number;
  totalPrice: number;
  billingAddress: Partial<
    Record<'city' | 'countryCode' | 'customerName' | 'email' | 'externalId' | 'phone', string | null>
  >;
  browserCart: true;
  cartItems: PlaceOrderLine[];
  estimatedDeliveryDate?: string;
  splitType: Warehouse;
  promotionCode: (Id | null)[];
  estimatedPoints?: number | null;
  productsWithPromoPoints: ProductsWithPromoPoints[];
  shipToCustomerId: string | null;
  billToCustomerId: string | null;
  soldToCustomerId: string | null;
  alternateSoldToCustomerId: string | null;
  /** Redeemed rewards that come with this order. */
  rewardItems: { itemId: string; orderNumber?: string }[];
  busModel: string | null;
  paymentType?: string;
  customerRemarksText?: string;
  useNetAmount?: true;
}

export interface CreatedOrder extends Pick<CardFields, 'paymentTransactionCardLastFourDigits'> {
  orderId?: Id | null;
  estimatedPoints?: number | string | null;
  /** Of a reward, like the codes. */
  orderNumber?: Id | null;
  voucherCode?: string;
  /** Of a reserved order that was found again: the balance is lower by then. */
  pointDeduction?: number;
  /** It is the one of an earlier press, for which something else was chosen. */
  goesElsewhere?: boolean;
}

/** What the order service says to any order, taken or refused. */
export interface OrderAnswer {
  Internal?: CreatedOrder[] | null;
  External?: CreatedOrder[] | null;
  msg?: string;
  errorCode?: string | number;
  internalMaximumOrderLimitPerDay?: number | string;
  /** Why rewards were refused, one by one. */
  errors?: unknown;
}

export const orderAnswerShape = recordOf({ Internal: v.nullish(listOf()), External: v.nullish(listOf()) });

export interface PlacedOrders {
  success: true;
  msg: string;
  estimatedPoints: number;
  /** Separated by commas; '' for none. */
  internalOrderIds: string;
  externalOrderIds: string;
  /** Of a split basket: the part that did not become an order. */
  missingPart?: Warehouse;
  /** Also when an earlier press has paid. */
  isPaidByCard?: boolean;
  /** Of the press that has sent them. */
  facts?: OrderFacts;
}

export interface RefusedOrders {
  success: false;
  msg?: string;
  estimatedPoints: null;
  /** The store has ordered as much as it may in a day. Its user has not been told yet, unlike of any other refusal. */
  dailyLimit?: { amount: OrderAnswer['internalMaximumOrderLimitPerDay'] };
}

export type PlaceOrderResult = PlacedOrders | RefusedOrders;

/** What the user chose and the request does not tell as it was. */
export interface RewardDestination {
  /** For cash. The request itself names a beneficiary's only. */
  phone?: string;
  /** One of the user's own, in place of the store's. */
  address?: ReservedOrder['address'];
  /** What the next try opens with, should this one get no answer. */
  choices?: RewardChoices;
}

export interface RewardOrderCheckoutResult {
  success: boolean;
  msg?: string;
  /** The body of the answer, of a refusal too; empty without one. */
  data: OrderAnswer;
  /** The points that the store had when the order was sent. */
  balance?: number;
}
