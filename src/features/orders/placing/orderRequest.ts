/*
 * Writes the request for the part of a basket that one warehouse delivers, and the card fields
 * that can go with it. Reward products are split off first and listed by id only, while the rest
 * becomes order lines through `PrepareCartItems`. The totals are then summed from those lines, and
 * the taxes on gifts are added, since gift lines carry no amounts. The line amounts and the gift
 * taxes both follow `splitType`, so they have to be given the same one.
 */
import { BillingKeys } from '@/config/byMarket/payments';
import { ORDER_MODE } from '@/config/codes/orderVocabulary';
import type { SiteId } from '@/config/markets';
import type { Customer, Store } from '@/features/session/types';
import { CalculateTaxesFreeProducts } from '@/pricing/basket/summaryParts';
import type { CartItem, CartPricing, CartProduct } from '@/pricing/basket/types';
import { GetCurrentDateInServerFormat } from '@/utils/dates';
import { convertToFixed, GetTotal } from '@/utils/decimals';

import { PrepareCartItems } from './cartItems';
import type { CardFields, CardPayment, PlaceOrderRequest, Warehouse } from './types';

type Buyer = Pick<Customer, 'userId' | 'externalId' | 'phone'> & { fullName?: string | null };

/** The part of a basket that one warehouse delivers. */
export interface PlaceOrderParams {
  /**
   * Still holds the reward products; they are taken out when the request is written.
   */
  products: CartPricing;
  customer: Buyer | null;
  currentStore: Partial<Store>;
  deliveryEstimateDeliveryDate?: string;
  splitType: Warehouse;
  estimatedPoints?: number | null;
  /**
   * Applies to the total price only; the subtotal has 2 places in any case.
   */
  totalDecimalPlaces?: number;
  IncludeContractualDiscountInSubTotal: boolean;
  deposits?: readonly CartItem[];
  returnableProducts?: CartPricing;
  /** Turkey's beverages: they come from the external warehouse, at the prices that `splitType` names. */
  isBeverageCart?: boolean;
}

const GetUserAddress = (customer: Buyer | null, { addresses }: Partial<Store>) => ({
  city: addresses?.city,
  countryCode: addresses?.country,
  customerName: customer?.fullName,
  email: customer?.userId,
  externalId: customer?.externalId,
  phone: customer?.phone,
});

/**
 * A product without the flag is an ordinary one and is charged.
 */
const isReward = ({ product }: CartProduct) => product.isRewardProduct === true;

export function PreparePlaceOrderRequest(
  params: PlaceOrderParams,
  siteId: SiteId,
  isBFFEnabled: boolean,
): PlaceOrderRequest {
  const { products, currentStore, splitType, IncludeContractualDiscountInSubTotal } = params;
  // The copy replaces only the product lines, so the gifts and promotions of the basket stay in
  // place and the caller's object is not changed.
  const cartItems = PrepareCartItems(
    { ...products, cartproducts: products.cartproducts.filter(line => !isReward(line)) },
    { splitType, IncludeContractualDiscountInSubTotal, siteId, isBFFEnabled },
    params.deposits,
    params.returnableProducts,
  );
  // Container lines have a `type` and are left out, because the final price of a product already
  // includes its deposit. Returns and racks stay in and count as negative: lines of 93, -20 and
  // -30 with 1.5 of tax on gifts make a total of 44.5.
  const charged = cartItems.filter(({ type }) => !type);
  // The last argument chooses the external prices, in step with the lines. Of the result, `vat`
  // enters both the tax and the total price, but the intermediate tax enters the total price
  // alone, as it does within a line.
  const onGifts = CalculateTaxesFreeProducts(products.cartproducts, products.freeProducts, splitType === 'External');
  // Null, and not undefined, when the store has no related store of that type, so the field stays
  // in the request as JSON.
  const partner = (type: string) => currentStore.relatedStore?.find(({ typeCode }) => typeCode === type)?.erpId ?? null;

  // A reward's id is cut at its first underscore: "123_456" is sent as "123".
  return {
    orderType: ORDER_MODE.ONLINE,
    orderDate: GetCurrentDateInServerFormat(),
    subtotal: convertToFixed(GetTotal(charged, 'subTotal'), 2),
    productDiscounts: GetTotal(charged, 'discountedPrice'),
    totalTax: GetTotal(charged, 'tax') + onGifts.vat,
    totalPrice: convertToFixed(
      GetTotal(charged, 'finalPrice') + onGifts.intermediateExternalTax + onGifts.vat,
      params.totalDecimalPlaces,
    ),
    billingAddress: GetUserAddress(params.customer, currentStore),
    browserCart: true,
    cartItems,
    estimatedDeliveryDate: params.deliveryEstimateDeliveryDate,
    splitType: params.isBeverageCart ? 'External' : splitType,
    promotionCode: products.promoIds,
    estimatedPoints: params.estimatedPoints,
    productsWithPromoPoints: products.productsWithPromoPoints ?? [],
    shipToCustomerId: partner(BillingKeys.ShipToCustomerId),
    billToCustomerId: partner(BillingKeys.BillToCustomerId),
    soldToCustomerId: currentStore.storeId ?? null,
    alternateSoldToCustomerId: partner(BillingKeys.SoldToCustomerId),
    rewardItems: products.cartproducts
      .filter(isReward)
      .map(({ id, product }) => ({ itemId: String(id).replace(/_.*/, ''), orderNumber: product.orderNumber })),
    busModel: currentStore.businessModelCode ?? null,
  };
}

/**
 * Without a card payment the result is an empty object, so no card field appears, not even an
 * empty one.
 */
export function prepareStripeRequest(payment: CardPayment | undefined): CardFields {
  if (!payment) return {};
  return {
    paymentTransactionCardLastFourDigits: payment.cardLast4Digits,
    paymentTransactionId: payment.paymentId,
    transactionDateTime: payment.authorizationDate,
    paymentTransactionAmount: payment.amount,
    cardType: payment.cardBrand,
    paymentMethodCode: 'DIGITAL_PAYMENT',
    paymentTransactionValue: payment.status,
    paymentTransactionSystem: payment.integrationType,
  };
}
