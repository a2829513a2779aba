import { CASH_PAYMENT_CODE_POLAND } from '@/config/constants/orders';
import { marketOf, type SiteId } from '@/config/markets';

export const PaymentType = { BOLETO: 'Boleto', CASH: 'Cash', CREDIT: 'Credit' } as const;

/** Types of the business partners in a store's `relatedStore` list. */
export const BillingKeys = {
  BillToCustomerId: 'Bill-to party',
  ShipToCustomerId: 'Ship-to party',
  SoldToCustomerId: 'Sold-to party',
  Payer: 'Payer',
} as const;

const getPaymentCode = (paymentType: string) => (paymentType === PaymentType.CASH ? CASH_PAYMENT_CODE_POLAND : '');

/** The payment type as the market's order requests carry it. */
export const getPaymentType = (paymentType: string, siteId: SiteId) =>
  marketOf(siteId) === 'Poland' ? getPaymentCode(paymentType) : paymentType;
