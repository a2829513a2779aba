/*
 * Checks the registration forms market by market with tables of examples. The first two tables
 * feed typed values to the field rules and compare the verdicts. The next test sends printed tax
 * numbers through the typing hook and then through the checks of the new-store and registration
 * forms. The last one describes the legal documents of a market as short strings and compares them
 * in order.
 */
import { act, renderHook } from '@testing-library/react-native';

import { useTyping } from '@/components/molecules/InputField/useTyping';
import { type ByMarket, CountrySiteId, type Market, markets } from '@/config/markets';
import { newStoreRules } from '@/features/stores/storeFields';
import { entryOf } from '@/state/global/contentEntries';
import { emptyTable } from '@/translations/lookup';
import { validationTexts } from '@/translations/texts/validation';
import { useTranslation } from '@/translations/useTranslation';

import { identityRules, phoneFirstRules } from './fieldChecks';
import { legalRows } from './legalRows';

type Message = keyof typeof validationTexts;
/**
 * Turns an expected message key into its text, since the rules are built with the texts
 * themselves. `true` and the empty string are verdicts rather than keys and pass through.
 */
const said = (verdict: Message | '' | true) =>
  verdict === true || verdict === '' ? verdict : validationTexts[verdict];

// Several rows fix the order of the checks. Poland's "12a" is both too short and not numeric, and
// the length is what gets told; "123456789a" has the ten characters and so reaches the check for
// digits.
test.each<[Market, 'personalId' | 'second', string, Message | true]>([
  ['Colombia', 'personalId', '', 'personalIdRequired'],
  ['Colombia', 'second', 'x', true],
  ['Brazil', 'personalId', '1234567890123', 'vatNoInvalidLength'],
  ['Brazil', 'personalId', '12ABC34501DE35', true],
  ['Poland', 'personalId', '12a', 'vatNoInvalidLength'],
  ['Poland', 'personalId', '123456789a', 'personalIdInvalid'],
  ['DominicanRepublic', 'personalId', '1', true],
  ['DominicanRepublic', 'second', '123456789', 'sapInvalidLength'],
  ['DominicanRepublic', 'second', '123456789a', 'sapNumberInvalid'],
  ['Argentina', 'personalId', '1234567', true],
  ['Argentina', 'personalId', '12345678', 'vatNoInvalidLength'],
  ['Thailand', 'personalId', '12345-7890', 'codeInvalid'],
  ['Thailand', 'second', '12345678901', 'invoiceInvalid'],
  ['Thailand', 'second', '12345-789012', 'invoiceInvalid'],
])("the shop's numbers in %s: %s %j", (market, field, typed, verdict) => {
  expect(identityRules(CountrySiteId[market], validationTexts)[field].check(typed)).toBe(said(verdict));
});

// An expected empty string means refused without a text, which differs from `true`. The rows for
// Russia separate the faults: ten digits from 8 on have a wrong start, nine digits from 9 on are
// too short, and a single 8 is both.
test.each<[Market, 'id' | 'phoneNumber', string, Message | '' | true]>([
  ['Spain', 'id', 'B2840909', ''],
  ['Spain', 'phoneNumber', '61234590', ''],
  ['Turkey', 'id', '123456789', 'vatNoInvalidLength'],
  ['Turkey', 'id', '123456789a', 'codeInvalid'],
  ['NewZealand', 'phoneNumber', '1', true],
  ['NewZealand', 'phoneNumber', '+1', 'codeInvalid'],
  ['Russia', 'phoneNumber', '', ''],
  ['Russia', 'phoneNumber', '8161234909', 'phoneNumberNotStartWith9'],
  ['Russia', 'phoneNumber', '916123490', 'invalidPhoneNumberLength10'],
  ['Russia', 'phoneNumber', '8', 'invalidPhoneNumberLengthAndNotStartWith9'],
])('phone first in %s: %s %j', (market, field, typed, verdict) => {
  expect(phoneFirstRules(CountrySiteId[market], validationTexts)[field].check(typed)).toBe(said(verdict));
});

/** As papers and messages have them, and as the back ends do. */
const taxNumbers: ByMarket<[printed: string, known: string]> = {
  Colombia: ['900 123 456-1', '900123456-1'],
  Brazil: ['12.345.678/0001-90', '12345678000190'],
  Spain: ['B-28.409.091', 'B28409091'],
  Turkey: ['412 345 67 89', '4123456789'],
  Russia: ['7701 234567', '7701234567'],
  Portugal: ['501 234 567', '501234567'],
  NewZealand: ['130 123 456', '130123456'],
  DominicanRepublic: ['1-31-23456-7', '131234567'],
  Romania: ['RO 18123425', 'RO18123425'],
  Mexico: ['HEL 800101 AB1', 'HEL800101AB1'],
  MexicoWholesaler: ['HEL 800101 AB1', 'HEL800101AB1'],
  Thailand: ['01234 56789', '0123456789'],
  Poland: ['526–123–09–09', '5261230909'],
  Chile: ['76123456 - 5', '76123456-5'],
  Argentina: ['30-71234567-8', '30-71234567-8'],
};

// What counts as clutter depends on the market: Colombia loses its spaces but keeps the hyphen,
// the Dominican Republic loses its hyphens, and Argentina's number stays as printed. Poland's
// separators are en dashes, not hyphens, so a clean-up that knows just the hyphen would fail here.
test.each(markets)('a tax number that is pasted as it is printed: %s', market => {
  const [printed, known] = taxNumbers[market];
  const siteId = CountrySiteId[market];
  const ofNewStore = newStoreRules(siteId, validationTexts).personalId;
  // Both kinds of registration form are built for a market, whichever of them it starts with, so a
  // change to either rule is tested against the same number.
  const ofNewUser = [identityRules(siteId, validationTexts).personalId, phoneFirstRules(siteId, validationTexts).id];
  // Chile has a first step of its own.
  for (const { check, ...field } of market === 'Chile' ? [ofNewStore] : [ofNewStore, ...ofNewUser]) {
    // The field's length is passed to the hook along with its clean-up. Brazil's printed number
    // has 18 characters and the cleaned one 14, so cutting to length before cleaning would lose
    // digits and fail this test.
    const onChangeText = jest.fn();
    const { result } = renderHook(() => useTyping({ ...field, value: '', onChangeText }));
    act(() => result.current.onChangeText(printed));
    expect(onChangeText).toHaveBeenCalledWith(known);
    // The cleaned number also has to pass the rule's own check. This catches a clean-up that
    // strips a character which the pattern or the length still needs.
    expect(check(known)).toBe(true);
  }
});

/**
 * The flags that a row starts from; its second column overrides some of them. With these alone the
 * terms have a box and data protection has one too, while the two optional documents are absent.
 */
const boxes = {
  Registration_UserDetail_TnCheckbox: true,
  Registration_UserDetail_GDPRWithoutCheckbox: false,
  Registration_UserDetail_PrivacyPolicyAndPrivacyNotice: false,
  Registration_UserDetail_GDPRAdditional: false,
  Registration_Privacy_Policy: 'https://policy',
};
const asLink = { Registration_UserDetail_GDPRWithoutCheckbox: true };
const withNotice = { Registration_UserDetail_PrivacyPolicyAndPrivacyNotice: true };

test.each<[Market, Partial<typeof boxes>, string[]]>([
  [
    'Spain',
    { ...withNotice, Registration_UserDetail_GDPRAdditional: true },
    ['box! T&C', 'box! privacypolicyandnotes', 'box! GDPR', 'box! GDPR additional'],
  ],
  ['Brazil', {}, ['box! https://terms-and-conditions', 'box! privacy-policy']],
  ['Brazil', asLink, ['box! https://terms-and-conditions', 'link https://privacy-policy']],
  ['Romania', { ...asLink, Registration_UserDetail_TnCheckbox: false }, ['link T&C', 'link https://gdpr']],
  ['NewZealand', asLink, ['box! T&C', 'link! GDPR with a box']],
  ['Poland', { ...asLink, ...withNotice }, ['box! T&C', 'box! https://privacypolicyandnotes']],
  ['Thailand', {}, ['lockedBox! popup', 'box! https://policy']],
])('the documents of %s with %j, "!" where they are required', (market, changes, expected) => {
  const siteId = CountrySiteId[market];
  const content = ['terms-and-conditions', 'privacy-policy', 'gdpr', 'privacypolicyandnotes'].map(id =>
    entryOf({ id, url: `https://${id}` }),
  );
  const rows = legalRows(
    { siteId, remote: { ...boxes, ...changes }, content },
    useTranslation(siteId, 'en', emptyTable).Translate,
  );
  // Texts, test ids and the `paper` field are left out of the description, so a change to those
  // doesn't fail this test.
  const described = rows.map(({ control, isRequired, reading }) => {
    const where =
      reading.in === 'screen'
        ? reading.tag + (reading.hasBox ? ' with a box' : '')
        : reading.in === 'browser'
          ? reading.address
          : reading.in;
    return `${control}${isRequired ? '!' : ''} ${where}`;
  });
  // Compares the order as well, which is the order on the screen.
  expect(described).toEqual(expected);
});
