/*
 * Checks the verdicts on a nickname and on the two numbers of a new store: true accepts, a text
 * refuses with that message, and an empty text refuses silently.
 */
import { CountrySiteId } from '@/config/markets';
import { validationTexts as messages } from '@/translations/texts/validation';

import { newStoreRules, nickNameCheck } from './storeFields';

// "CORNER" passes because the comparison with the store's own name is exact, while "Kiosk" is
// lowered first and so meets "kiosk".
test.each([
  [' ', messages.storeNicknameRequired],
  ['Corner', ''],
  ['CORNER', true],
  ['Kiosk', messages.store_nickname_exists_error],
])('the nickname %p in place of "Corner": %p', (typed, verdict) => {
  expect(nickNameCheck('Corner', ['kiosk'], messages)(typed)).toBe(verdict);
});

// For Poland nine digits fail on length, and "123456789A" has the ten characters but fails on the
// letter. For Turkey neither test applies, though an empty number is still refused.
test.each([
  ['Poland', 'personalId', '', messages.personalIdRequired],
  ['Poland', 'personalId', '123456789', messages.vatNoInvalidLength],
  ['Poland', 'personalId', '123456789A', messages.personalIdInvalid],
  ['Poland', 'personalId', '1234567890', true],
  ['Poland', 'sapNumber', '123456789', messages.sapInvalidLength],
  ['Poland', 'sapNumber', '123456789A', messages.sapNumberInvalid],
  ['Turkey', 'personalId', 'A-1', true],
  ['Turkey', 'sapNumber', '', messages.sapNumberRequired],
  ['Turkey', 'sapNumber', 'B', true],
] as const)('%s, %s of a new store, %p: %p', (market, field, typed, verdict) => {
  expect(newStoreRules(CountrySiteId[market], messages)[field].check(typed)).toBe(verdict);
});
