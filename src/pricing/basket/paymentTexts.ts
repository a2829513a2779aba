/*
 * Chooses the title, footer and description of a payment method by its type, and fills the number
 * of days into the templates that mention it. A footer of null stands for a method that has none.
 */
import { PaymentType } from '@/config/byMarket/payments';
import { getMessageFromTemplate } from '@/utils/texts';

type Text = string | null | undefined;

interface PaymentTranslations {
  PaymentMethod_cash?: Text;
  PaymentMethod_cash_pay?: Text;
  PaymentMethod_Credit?: Text;
  PaymentMethod_footer?: Text;
  PaymentMethod_boleto_due_in_day?: Text;
  PaymentMethod_credit_due_in_day?: Text;
}

interface PaymentTexts {
  title: Text;
  footerMessage: Text;
  descriptionMessage: Text;
}

/** The texts of a payment method in the checkout; `title` is the store's own name for its bank slips. */
export function GetPaymentTypeData(
  translations: PaymentTranslations,
  paymentType: Text,
  days: string | number,
  title: Text,
): PaymentTexts {
  const withDays = (template: Text) => getMessageFromTemplate(template, { days });
  // Both sides are lowercased, so "BOLETO" and "boleto" match alike. A missing type gives
  // undefined and ends in the default.
  switch (paymentType?.toLowerCase()) {
    case PaymentType.BOLETO.toLowerCase():
      return {
        title,
        footerMessage: withDays(translations.PaymentMethod_footer),
        descriptionMessage: withDays(translations.PaymentMethod_boleto_due_in_day),
      };
    // Cash has no days to fill in, and its missing translations become empty strings.
    case PaymentType.CASH.toLowerCase():
      return {
        title: translations.PaymentMethod_cash ?? '',
        footerMessage: null,
        descriptionMessage: translations.PaymentMethod_cash_pay ?? '',
      };
    case PaymentType.CREDIT.toLowerCase():
      return {
        title: translations.PaymentMethod_Credit ?? '',
        footerMessage: withDays(translations.PaymentMethod_footer),
        descriptionMessage: withDays(translations.PaymentMethod_credit_due_in_day),
      };
    // Unknown types get empty texts instead of an error.
    default:
      return { title: '', footerMessage: null, descriptionMessage: null };
  }
}
