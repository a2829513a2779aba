import { CountrySiteId, type Market } from '@/config/markets';
import { emptyTable } from '@/translations/lookup';
import { validationTexts } from '@/translations/texts/validation';
import { useTranslation } from '@/translations/useTranslation';

import { identityRules, phoneFirstRules } from './fieldChecks';
import { legalRows } from './legalRows';

type Message = keyof typeof validationTexts;
const said = (verdict: Message | '' | true) =>
  verdict === true || verdict === '' ? verdict : validationTexts[verdict];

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
  const content = ['terms-and-conditions', 'privacy-policy', 'gdpr', 'privacypolicyandnotes'].map(id => ({
    id,
    url: `https://${id}`,
  }));
  const rows = legalRows(
    { siteId, remote: { ...boxes, ...changes }, content },
    useTranslation(siteId, 'en', emptyTable).Translate,
  );
  const described = rows.map(({ control, isRequired, reading }) => {
    const where =
      reading.in === 'screen'
        ? reading.tag + (reading.hasBox ? ' with a box' : '')
        : reading.in === 'browser'
          ? reading.address
          : reading.in;
    return `${control}${isRequired ? '!' : ''} ${where}`;
  });
  expect(described).toEqual(expected);
});
