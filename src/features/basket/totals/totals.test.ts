/*
 * Checks by table what the basket shows and permits in different markets: the totals rows, the
 * credit that an order lacks, the warning cards beside the right to check out, and the levels of
 * credit use. The functions are called directly with plain values, so nothing is rendered.
 */
import { CountrySiteId, type Market } from '@/config/markets';
import { noSummary } from '@/features/basket/initialState';
import type { SummaryValues } from '@/features/basket/types';
import { getCreditUsageDetails } from '@/features/orders/creditUsage';
import type { CreditData, Store } from '@/features/session/types';
import { namedTexts } from '@/testing/namedTexts';

import { canCheckOut, creditCards, creditExcess } from './credit';
import { totalRows } from './totalRows';

// Mexico lists both taxes even at zero, while Colombia leaves out the levy and the IEPS amount it
// is given. A negative deposit still gets its row, because the amount only has to differ from
// zero. A subtotal of 0 skips the currency format, hence no dollar sign.
test.each<[Market, Partial<SummaryValues>, boolean, string]>([
  ['Colombia', { totalTax: 19, sugarLevy: 2, iepsTax: 8 }, true, 'Sub_Total $100, Tax $19'],
  ['Brazil', { totalTax: 19, finalAmount: 119 }, true, 'Sub_Total $119'],
  ['Mexico', {}, true, 'Sub_Total $100, Tax $0, IEPS $0'],
  ['Poland', { sugarLevy: 2, returnAmount: 5 }, true, 'Sub_Total $100, Returns - $5, Sugar_Levy $2'],
  ['Spain', { depositTotal: -15 }, true, 'Sub_Total $100, Deposits $-15'],
  ['Spain', { depositTotal: -15 }, false, 'Sub_Total $100'],
  ['Turkey', { subTotal: 0 }, true, 'Sub_Total 0'],
])('the totals in %s of %j', (market, amounts, showDeposits, expected) => {
  // The case's amounts come last, so they win over the defaults.
  const summary = { ...noSummary.basketSummary, subTotal: 100, totalTax: 0, iepsTax: 0, depositTotal: 0, ...amounts };
  const rows = totalRows(summary, {
    siteId: CountrySiteId[market],
    showDeposits,
    translate: namedTexts(),
    currencyFormat: amount => `$${amount}`,
  });
  expect(rows.map(({ title, value }) => `${title.replace(/^[^_]+_/, '')} ${value}`).join(', ')).toBe(expected);
});

// Turkey counts the tax too: 120.1 + 10 - 125 leaves 5.1, while Portugal sets 120.1 alone against
// the credit. Credit equal to the amount is enough.
test.each<[Market, CreditData | null, object]>([
  ['Portugal', { available: 100 }, { amount: 20.1, warning: true }],
  ['Portugal', { available: 120.1 }, { warning: false }],
  ['Portugal', { available: 0, used: 500 }, { amount: 120.1, warning: true }],
  ['Portugal', { available: 100, block: 'y' }, { warning: false }],
  ['Portugal', null, { warning: false }],
  ['Turkey', { available: 125, block: 'Y' }, { amount: 5.1, warning: true }],
  ['Poland', { available: 0, used: 0 }, { warning: true }],
])('in %s, 120.10 and 10 of tax against %j', (market, credit, expected) => {
  // Numbers are compared exactly, and 120.1 - 100 in floating point is not quite 20.1, so the
  // result has to be rounded to pass.
  expect(creditExcess(credit, { finalAmount: 120.1, taxAmount: 10 }, CountrySiteId[market])).toEqual(expected);
});

// Cards and the right to order are decided apart. In Poland a block stops the order even when its
// card is hidden or gives way to the exceeded one; Mexico shows the card and still lets the order
// through.
test.each<[Market, Partial<Store>, CreditData & { isExceeded?: boolean }, string[], boolean]>([
  ['Poland', {}, { used: 994, isExceeded: true }, ['exceeded'], true],
  ['Poland', {}, { used: 995, isExceeded: true }, ['exhausted'], true],
  ['Poland', {}, { block: 'y' }, ['creditBlock'], false],
  ['Poland', {}, { block: 'Y', isExceeded: true }, ['exceeded'], false],
  ['Poland', { showCredit: false }, { block: 'Y' }, [], false],
  ['Mexico', {}, { block: 'Y' }, ['creditBlock'], true],
  ['Argentina', {}, { block: 'Y' }, [], true],
  ['Chile', {}, { block: 'Y' }, [], true],
  ['Chile', { creditBlock: 'yes' }, {}, ['creditBlock'], false],
  ['Spain', { salesBlockStatus: true }, { block: 'Y', isExceeded: true }, ['exceeded', 'salesBlock'], false],
  ['Spain', { salesBlockStatus: true, permissions: 'CE' }, {}, [], false],
  ['Turkey', { afhStore: true }, { overdue: 1, isExceeded: true }, ['exceeded', 'overdue'], true],
  ['Turkey', {}, { overdue: 1 }, [], true],
])('the warnings in %s of %j with %j', (market, own, { isExceeded = false, ...credit }, cards, mayOrder) => {
  const store = { permissions: 'DO', showCredit: true, ...own };
  const usageLevel = getCreditUsageDetails(1000, credit.used).creditUsed;
  const standing = { store, credit, siteId: CountrySiteId[market] };
  expect(creditCards({ ...standing, usageLevel, isExceeded })).toEqual(cards);
  expect(canCheckOut(standing)).toBe(mayOrder);
});

// 795 of 1000 already counts as 80% and 895 as 90%, while 790 has no level. The flag gives 790 an
// icon all the same, but not a use of 0.
test.each([
  [0, true, null, undefined],
  [790, false, null, undefined],
  [790, true, null, 'alert-triangle'],
  [795, false, '80%', 'alert-triangle'],
  [895, false, '90%', 'alert-octagon'],
  [1200, false, 'all', 'alert-octagon'],
])('%d of 1000 used', (used, coloursNormalLevel, level, icon) => {
  const { creditUsed, alertIcon } = getCreditUsageDetails(1000, used, coloursNormalLevel);
  expect([creditUsed, alertIcon]).toEqual([level, icon]);
});
