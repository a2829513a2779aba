import { PaymentType } from '@/config/byMarket/payments';
import { CASH_PAYMENT_TERM_CODE, OrderPaymentMethod, PaymentMode } from '@/config/constants/orders';
import { TypeOfCustomer } from '@/config/constants/stores';
import { useLocalFeatureFlag } from '@/config/flags/featureFlags';
import { isCreditBlocked } from '@/features/session/stores/credit';
import type { CreditData, Store } from '@/features/session/types';
import { GetPaymentTypeData } from '@/pricing/basket/paymentTexts';
import type { RootState } from '@/state/types';
import type { Translations } from '@/translations/useTranslation';
import type { ValueOf } from '@/utils/values';

export type Mode = ValueOf<typeof PaymentMode>;

/** One way to pay on delivery. */
export interface PaymentMethodOption {
  sequence: number;
  /** As a rule one of `PaymentType`. */
  sortType: string;
  title: string;
  footerMessage?: string | null;
  descriptionMessage?: string | null;
}

/** The account's payment types, or cash alone where the store's credit or terms allow nothing else. */
export function paymentTypesOf({ user, order, store }: RootState, exceedsCredit: boolean): string[] {
  const { paymentsTermCode: terms } = store.currentStore;
  const hasCashTerms = terms ? CASH_PAYMENT_TERM_CODE.includes(terms) : useLocalFeatureFlag().isPoland;
  const isCashOnly = exceedsCredit || hasCashTerms || isCreditBlocked(order.orderCredit);
  return user.paymentTypes.filter(type => !isCashOnly || type === PaymentType.CASH);
}

/** A choice that has left the list gives way to its first entry. */
export const typeAmong = (types: readonly string[], chosen: string | undefined) =>
  types.find(type => type === chosen) ?? types[0];

export function paymentOption(
  sortType: string,
  { Days, paymentMethodCodeTitle }: Partial<Store>,
  texts: Translations['Translate'],
  languageCode: string,
): Omit<PaymentMethodOption, 'sequence'> {
  const { title, ...messages } = GetPaymentTypeData(
    texts,
    sortType,
    Days ?? '',
    paymentMethodCodeTitle?.[languageCode],
  );
  return { sortType, title: title ?? '', ...messages };
}

export function exceedsCreditLimit(credit: CreditData | null | undefined, amount: number): boolean {
  const limit = Number.parseFloat(String(credit?.limit));
  return amount > limit;
}

/** Where cards are taken, such a store pays by card alone. */
export const isCashCustomer = ({ paymentsTermCode }: Partial<Store>) => paymentsTermCode === TypeOfCustomer.CASH;

export const lastPaymentMethodOf = (store: Partial<Store>) => store.lastOrderPaymentMethod ?? OrderPaymentMethod.COD;

/** As the store paid last time, where it still can. */
export const defaultMode = (store: Partial<Store>): Mode =>
  lastPaymentMethodOf(store) === OrderPaymentMethod.COD && !isCashCustomer(store)
    ? PaymentMode.OFFLINE
    : PaymentMode.ONLINE;
