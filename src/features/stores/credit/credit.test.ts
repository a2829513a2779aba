/*
 * Checks three steps from credit figures to what the user sees: the formatted amounts, the state
 * of the credit card and the toasts for a store. Tables of cases sit close to the limits, where
 * rounding or a rule that outranks another decides the result.
 */
import { CountrySiteId, type Market } from '@/config/markets';
import type { CreditData } from '@/features/session/types';
import { namedTexts } from '@/testing/namedTexts';

import { creditCardState, getCreditDataValues } from './creditFigures';
import { type CreditStanding, creditToasts } from './creditToasts';

// An unset use counts as 0. Amounts aren't capped, so 1100.1 of 1000 leaves -100.1, but
// percentages stop at 100% and 0%. The two percentages add up to 100: 79.5 becomes 80 and leaves
// 20, whereas rounding the free 20.5 by itself would give 21.
test.each([
  { used: 795, inPercent: false, shown: ['$795', '$205'] },
  { used: undefined, inPercent: false, shown: ['$0', '$1000'] },
  { used: 1100.1, inPercent: false, shown: ['$1100.1', '$-100.1'] },
  { used: 795, inPercent: true, shown: ['80%', '20%'] },
  { used: 1100, inPercent: true, shown: ['100%', '0%'] },
])('$used of 1000 is shown as $shown', ({ used, inPercent, shown }) => {
  const values = getCreditDataValues({ limit: 1000, used }, amount => `$${amount}`, inPercent);
  expect([values.usedCredit, values.availableCredit]).toEqual(shown);
});

// The limits apply to the rounded percentage: 794 is 79% and plain, 795 is 79.5, so 80%, and
// warns. Likewise 899 counts as 90% and gets the stronger icon. A block outranks the usage, is
// read in either case and shows even where usage warnings are off.
test.each<[CreditData, boolean, object]>([
  [{ used: 794 }, true, { kind: 'plain' }],
  [{ used: 795 }, true, { kind: 'warning', percentUsage: '80%', look: { alertIcon: 'alert-triangle' } }],
  [{ used: 899 }, true, { kind: 'warning', percentUsage: '90%', look: { alertIcon: 'alert-octagon' } }],
  [{ used: 1100 }, true, { kind: 'warning', percentUsage: 'all' }],
  [{ used: 1100 }, false, { kind: 'plain' }],
  [{ used: 1100, block: 'y' }, true, { kind: 'blocked' }],
  [{ block: 'Y' }, false, { kind: 'blocked' }],
])('the card of %j, where warnings of usage are %p', (credit, warnsOfUsage, state) => {
  expect(creditCardState({ limit: 1000, ...credit }, warnsOfUsage)).toMatchObject(state);
});

const texts = namedTexts();
/**
 * These defaults raise nothing in Poland, as the first case shows, so a toast there comes from
 * what a case overrides.
 */
const toastsOf = (market: Market, standing: Partial<CreditStanding>) =>
  creditToasts(
    { loginstatus: true, storeType: 'CEDO', showCredit: true, limit: 1000, used: 100, ...standing },
    CountrySiteId[market],
    texts,
  );

/**
 * 950 of 1000 is 95%, enough for a usage warning next to the overdue one.
 */
const inDebt = { afhStore: true, overdue: 5, used: 950 };

// 850 of 1000 is 85%, which warns in Poland but not in Mexico. A block takes the place of the
// usage toast. Hiding the credit silences the credit block in Poland, yet leaves the overdue toast
// in Turkey.
test.each<[Market, Partial<CreditStanding>, string[]]>([
  ['Poland', {}, []],
  ['Poland', { used: 850 }, ['usage']],
  ['Mexico', { used: 850 }, []],
  ['Poland', { used: 850, salesBlockStatus: true }, ['salesBlock']],
  ['Poland', { used: 850, block: 'y' }, ['salesBlock']],
  ['Poland', { block: 'Y', showCredit: false }, []],
  ['Poland', { salesBlockStatus: true, loginstatus: false }, []],
  ['Poland', { block: 'Y', salesBlockStatus: true, storeType: 'CE' }, []],
  ['Chile', { block: 'Y', storeType: 'CE' }, ['salesBlock']],
  ['Argentina', { ...inDebt, block: 'Y' }, ['overdue']],
  ['Turkey', inDebt, ['usage', 'overdue']],
  ['Turkey', { ...inDebt, showCredit: false }, ['overdue']],
  ['Turkey', { ...inDebt, afhStore: false }, ['usage']],
  ['Turkey', { ...inDebt, block: 'Y' }, ['salesBlock']],
])('%s raises for %j the toasts %j', (market, standing, kinds) => {
  // The keys are compared as a list, so their order counts too: usage comes before overdue.
  expect(Object.keys(toastsOf(market, standing))).toEqual(kinds);
});

// With both blocks set in Turkey, the credit block gives the title and the toast stays. The sales
// block alone hides by itself in Poland.
test.each([
  ['Poland', { salesBlockStatus: true }, true, 'Sales_Block_Title'],
  ['Turkey', { salesBlockStatus: true, block: 'Y' }, false, 'Store_Credit_Block_Error_Message_Bold'],
] as const)('in %s the toast for %j hides by itself: %p', (market, standing, autoHide, title) => {
  expect(toastsOf(market, standing).salesBlock).toMatchObject({ autoHide, customProps: { title } });
});
