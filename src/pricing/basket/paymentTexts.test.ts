/*
 * Checks the texts of each payment type, in differing letter case, and of an unknown one.
 */
import { GetPaymentTypeData } from './paymentTexts';

/**
 * The doubled placeholder shows that one is filled; the absent credit texts show the fallbacks.
 */
const translations = {
  PaymentMethod_footer: '{days} days, not {days}',
  PaymentMethod_boleto_due_in_day: 'Due in {days} days',
  PaymentMethod_cash_pay: 'Pay the driver',
};

test.each([
  ['BOLETO', 'Slip', '30 days, not {days}', 'Due in 30 days'],
  ['cash', '', null, 'Pay the driver'],
  ['Credit', '', '30 days, not {days}', undefined],
  ['Barter', '', null, null],
])('%s', (type, title, footerMessage, descriptionMessage) => {
  expect(GetPaymentTypeData(translations, type, 30, 'Slip')).toEqual({ title, footerMessage, descriptionMessage });
});
