/*
 * Checks three things about cash rewards: who receives the cash and which number is named, what
 * the recipient's fields accept, and whether a stored recipient survives the opening of an
 * account. The first two call plain functions; the last runs the real account actions against a
 * test store, with the answer of the call supplied.
 */
import { getAccountAction, updateAccountAction } from '@/features/session/account/account';
import { forgetBeneficiary } from '@/features/session/account/beneficiary';
import { createReduxApi } from '@/state/calls/reduxApi';
import { answerCalls } from '@/testing/answerCalls';
import { createTestStore } from '@/testing/createTestStore';
import { named } from '@/testing/namedTexts';
import { validationTexts } from '@/translations/texts/validation';

import { beneficiaryChecks, storedBeneficiary } from './beneficiary';
import { recipientOf } from './recipient';

// Replaces send alone and keeps the rest of the module real. Jest lifts this call above the
// imports, so the actions already load with the mock.
jest.mock('@/api/clients/send', () => ({ ...jest.requireActual('@/api/clients/send'), send: jest.fn() }));

const ana = { beneficiaryPhone: '333', beneficiaryName: 'Ana', beneficiaryIDType: 'CC', beneficiaryTaxID: '1' };

// In the fourth row the cash goes to 333, but the named number stays 111, the user's own. In the
// last row the other card is chosen with nothing behind it, so the user gets the cash.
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
  // String turns a passing true into "true", so one pattern can match both verdicts and messages.
  // The number 300 passes without a length, because it is then compared with its own.
  expect(String(beneficiaryChecks(named(validationTexts), phoneLength)[field](value))).toMatch(verdict);
});

// A record saved without an account id is kept for whichever account opens next.
test.each([
  { savedBy: '7', next: '7', isKept: true },
  { savedBy: '7', next: '8', isKept: false },
  { savedBy: undefined, next: '8', isKept: true },
])('what the account $savedBy saved is there for the account $next: $isKept', async ({ savedBy, next, isKept }) => {
  const { dispatchApi } = createReduxApi(createTestStore({ user: { loginstatus: true } }));
  answerCalls({ account: [200, { customers: { id: next, contact: [{ storeId: '1', default: true }] } }] });
  // An account whose stores may do something new opens by an update.
  for (const open of [() => dispatchApi(getAccountAction, {}), () => dispatchApi(updateAccountAction, {})]) {
    // Each round forgets and saves anew, so the second way of opening is not judged by what the
    // first one left behind.
    await forgetBeneficiary();
    await storedBeneficiary.save(ana, savedBy);
    await open();
    const expected = isKept ? ana : null;
    // The copy has to share the record's fate, or a removed recipient could still be brought back
    // for another account.
    expect([storedBeneficiary.read(), storedBeneficiary.readCopy()]).toEqual([expected, expected]);
  }
});
