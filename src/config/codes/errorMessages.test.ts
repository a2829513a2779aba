/*
 * Pins how failure codes turn into translation keys and texts, above all that a number and a text
 * with the same digits are told apart.
 */
import { baseMessages, getAPIErrorMessage, getAPIErrorMessages, getBaseMessage } from './errorMessages';

// 406 as a number has a message and "406" has none; "128" as a text has one and the number 128 has
// none.
test.each([
  [406, 'authentication.reset_new_password_text'],
  ['406', 'authenticate.something_went_wrong'],
  [400, 'authenticate.something_went_wrong'],
  ['SALESLOCKED', 'order.sales_blocked'],
  ['MAYHAVEARRIVED', 'order.may_have_arrived'],
  ['127', 'error.error_title_129'],
  ['128', 'error.error_title_128'],
  [128, 'authenticate.something_went_wrong'],
  ['131', 'error.error_title_123'],
  [undefined, 'authenticate.something_went_wrong'],
])('the message of code %p is %s', (code, key) => {
  expect(getAPIErrorMessage(code)).toBe(key);
});

// A status without an entry, such as 502, gives undefined instead of a general text.
test.each([
  [400, baseMessages.invalidRequestDetails],
  [500, baseMessages.networkError],
  [600, 'authentication.number_password_wrong_error'],
  [502, undefined],
])('the fallback text of status %p', (status, text) => {
  expect(getBaseMessage(status)).toBe(text);
});

// The rows sit on the edges of the explained ranges, and "1340" checks that the whole code has to
// match.
test.each([
  ['099', 'general'],
  ['100', '100'],
  ['119', '119'],
  ['126', '126'],
  ['127', 'general'],
  ['134', '134'],
  ['1340', 'general'],
  [101, 'general'],
  [undefined, 'general'],
])('the failure popup explains code %p with the %s texts', (code, entry) => {
  expect(getAPIErrorMessages(code)).toEqual({
    errorTitle: `error.error_title_${entry}`,
    errorDescription: `error.error_description_${entry}`,
  });
});
