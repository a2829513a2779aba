import { named } from '@/testing/namedTexts';
import { validationTexts } from '@/translations/texts/validation';

import { beneficiaryChecks } from './beneficiary';
import { recipientOf } from './recipient';

const ana = { beneficiaryPhone: '333', beneficiaryName: 'Ana', beneficiaryIDType: 'CC', beneficiaryTaxID: '1' };

test.each([
  [{ isOtherChosen: false, beneficiary: ana }, false, '111', '111', null],
  [{ isOtherChosen: false, alternateNumber: '222' }, false, '111', '111', null],
  [{ isOtherChosen: true, alternateNumber: '222' }, true, '222', '222', null],
  [{ isOtherChosen: true, beneficiary: ana }, true, '333', '111', ana],
  [{ isOtherChosen: true }, false, '111', '111', null],
])('who gets the cash with %j', (cards, isOther, phone, namedPhone, beneficiary) => {
  expect(recipientOf({ userPhone: '111', ...cards })).toEqual({ isOther, phone, namedPhone, beneficiary });
});

test.each([
  ['mobile', '', 10, /Required/],
  ['mobile', '300111223', 10, /Format/],
  ['mobile', '300111223a', 10, /Format/],
  ['mobile', '300', undefined, /true/],
  ['name', 'Ana Silva ', 10, /true/],
  ['name', ' Ana', 10, /Name/],
  ['name', 'José', 10, /Name/],
  ['taxID', '52-1', 10, /Format/],
] as const)('the beneficiary’s %s "%s"', (field, value, phoneLength, verdict) => {
  expect(String(beneficiaryChecks(named(validationTexts), phoneLength)[field](value))).toMatch(verdict);
});
