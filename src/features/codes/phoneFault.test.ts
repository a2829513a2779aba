/*
 * Runs `phoneFault` over a table of market, number and expected fault. The length comes from the
 * market's own configuration, while the two start rules are set here by market name. Faults are
 * compared by message name, so the wording may change freely.
 */
import { PhoneNumberLengths } from '@/config/fields/fieldRules';
import { CountrySiteId, type Market } from '@/config/markets';
import { validationTexts } from '@/translations/texts/validation';
import { mapValues } from '@/utils/values';

import { phoneFault } from './phoneFault';

/** Each message is its own name. */
const messages = mapValues(validationTexts, key => key);
/**
 * The empty fault of an empty Russian number has no name and comes back as it is.
 */
const nameOf = (text: string) => Object.entries(validationTexts).find(([, key]) => key === text)?.[0] ?? text;

// "50123410" is one short for Poland, while "50123410a" is long enough and fails on the pattern.
test.each<[Market, string, string | true]>([
  ['Poland', '', 'phoneRequired'],
  ['Poland', '50123410', 'invalidPhoneNumber'],
  ['Poland', '50123410a', 'phoneInvalid'],
  ['Poland', '501234101', true],
  ['Argentina', '+5', true],
  ['Argentina', '1', 'phoneInvalid'],
  ['NewZealand', '21', 'phoneNumberInstructions'],
  ['NewZealand', '021', true],
  ['Russia', '', ''],
  ['Russia', '8123456789', 'phoneNumberNotStartWith9'],
  ['Russia', '912345678', 'invalidPhoneNumberLength10'],
  ['Russia', 'number', 'invalidPhoneNumberLengthAndNotStartWith9'],
  ['Russia', '9123456789', true],
])('%s: "%s" is %s', (market, phone, fault) => {
  const siteId = CountrySiteId[market];
  const rules = {
    siteId,
    length: PhoneNumberLengths[siteId],
    startsWith0: market === 'NewZealand',
    startsWith9: market === 'Russia',
  };
  const found = phoneFault(phone, rules, messages);
  expect(found === true || nameOf(found)).toBe(fault);
});
