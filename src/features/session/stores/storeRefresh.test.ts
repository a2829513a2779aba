/*
 * Runs refreshStores and isStoreGone over tables of accounts: which store becomes the default one,
 * whether it replaces the current one, when its blocks are lifted, and how a partner changes a
 * store's rights. A row names only what matters to its case; the test bodies fill in the rest,
 * such as no store in use and a market with both switches off.
 */
import type { Store } from '@/features/session/types';

import { isStoreGone, refreshStores } from './storeRefresh';

/**
 * Only this one has the default mark, so where the second is chosen, being in use has decided it.
 */
const first: Store = { storeId: '1', name: 'First', default: true, permissions: 'CE' };
const second: Store = { storeId: '2', name: 'Second', permissions: 'DO' };
const elsewhere = { isJiraStatusAPICall: false, updateDOPermissionAFH: false };
const russia = { ...elsewhere, isJiraStatusAPICall: true };
/**
 * This store and the next are both marked, so only the status tells them apart. Where the market
 * ignores it, the first marked one in the list wins.
 */
const inProgress = { ...first, enrolledJiraStatus: 'In Progress' as const };
const done = { ...second, default: true, enrolledJiraStatus: 'Done' as const };

// Among several stores the one in use wins only in the survey or a renewal. When it is gone, the
// survey chooses none, while a renewal falls back to the mark. With a single store the id plays no
// part. The status is checked only when the mark decides, so the Russian renewal keeps store 1
// although that is still in progress.
test.each([
  { what: 'one store', stores: [first], chosen: '1' },
  { what: 'one store that is not marked', stores: [second], chosen: undefined },
  { what: 'no store', stores: [], chosen: undefined },
  { what: 'several stores', stores: [second, first], id: '2', chosen: '1' },
  { what: 'the survey', stores: [first, second], id: '2', useCurrentAsDefault: true, chosen: '2' },
  { what: 'the survey, store gone', stores: [first, second], id: '3', useCurrentAsDefault: true, chosen: undefined },
  { what: 'the survey, one store', stores: [first], id: '3', useCurrentAsDefault: true, chosen: '1' },
  { what: 'a renewal', stores: [first, second], id: '2', options: { isRenewal: true }, chosen: '2' },
  { what: 'a renewal, store gone', stores: [first, second], id: '3', options: { isRenewal: true }, chosen: '1' },
  { what: 'a renewal, no store yet', stores: [first, second], options: { isRenewal: true }, chosen: '1' },
  { what: 'Russia, not checked yet', stores: [first], market: russia, chosen: '1' },
  { what: 'Russia, the second is enrolled', stores: [inProgress, done], market: russia, chosen: '2' },
  { what: 'Russia, none is enrolled', stores: [inProgress], market: russia, chosen: undefined },
  {
    what: 'Russia, a renewal',
    stores: [done, inProgress],
    id: '1',
    options: { isRenewal: true },
    market: russia,
    chosen: '1',
  },
  { what: 'the same elsewhere', stores: [inProgress, done], chosen: '1' },
])('the default store: $what', ({ stores, chosen, id = null, market = elsewhere, ...params }) => {
  expect(refreshStores(stores, { ...params, currentStoreId: id, market })?.defaultStore.storeId).toBe(chosen);
});

// A single store replaces the current one even when false was asked, as there is nothing to choose
// from. Without a wish the result stays undefined and doesn't become false.
test.each([
  { stores: [first], asked: false, replaced: true },
  { stores: [first], asked: undefined, replaced: undefined },
  { stores: [first, second], asked: false, replaced: false },
  { stores: [first, second], asked: true, replaced: true },
])('$stores.length store(s), asked to replace the current one: $asked', ({ stores, asked, replaced }) => {
  const context = { options: { updateCurrentStore: asked }, currentStoreId: null, market: elsewhere };
  expect(refreshStores(stores, context)?.updateCurrentStore).toBe(replaced);
});

const blocks = { creditBlock: 'yes', salesBlockStatus: true };
const noBlocks = { creditBlock: 'no', salesBlockStatus: false };

// Blocks are lifted only when the mark has chosen among several stores. In the first row store 1
// is in use, but without a renewal or the survey that doesn't count, so it is still let off.
test.each([
  { what: 'the default one of several, until the user chooses', id: '1', lifted: true },
  { what: 'the only one', others: [], lifted: false },
  { what: 'the one in use after a renewal', id: '1', options: { isRenewal: true }, lifted: false },
  { what: 'the one in use after the survey', id: '1', useCurrentAsDefault: true, lifted: false },
  { what: 'the default one when that in use is gone', id: '3', options: { isRenewal: true }, lifted: true },
])('a blocked store is let off: $what, $lifted', ({ others = [second], id = null, lifted, ...params }) => {
  const blocked = { ...first, ...blocks, nickName: 'Corner' };
  const context = { ...params, currentStoreId: id, market: elsewhere };
  const refreshed = refreshStores([blocked, ...others], context);
  // Spreading false adds nothing, so a store that isn't let off must come back with its blocks.
  expect(refreshed?.defaultStore).toEqual({ ...blocked, ...(lifted && noBlocks) });
  // The list keeps the blocks in each case, and shows the nickname as the name; the default store
  // above is still named "First".
  expect(refreshed?.stores).toEqual([{ ...blocked, name: 'Corner' }, ...others]);
});

// Partners 83 and 82 narrow the categories to one; with another id the store keeps both of its
// own.
test.each([
  ['83', 'BEVERAGE'],
  ['82', 'SNACK'],
  ['7', 'SNACK,BEVERAGE'],
  ['none', 'SNACK,BEVERAGE'],
])('a Turkish away-from-home store whose partner is %s orders %s', (gtmuId, userCategoryType) => {
  const partner = { typeCode: 'Payer', erpId: '9', gtmuId };
  const store = { ...first, afhStore: true, userCategoryType: 'SNACK,BEVERAGE', relatedStore: [partner] };
  const turkey = { ...elsewhere, updateDOPermissionAFH: true };
  const rights = { permissions: 'DO', userCategoryType };
  const refreshed = refreshStores([store], { currentStoreId: null, market: turkey });
  // The store came in with the permissions "CE", so "DO" shows that the rights were replaced, in
  // the list and in the default store alike.
  expect(refreshed).toMatchObject({ stores: [rights], defaultStore: rights });
  // With the switch off the partner has no effect. As the only store it gets no lifted blocks
  // either, so it comes back equal to what went in.
  expect(refreshStores([store], { currentStoreId: null, market: elsewhere })?.defaultStore).toEqual(store);
});

// A store counts as gone only if one was in use and there are several others to choose from. With
// one store left, refreshStores can take that without asking.
test.each([
  { stores: [first, second], id: '2', isGone: false },
  { stores: [first, second], id: '3', isGone: true },
  { stores: [first, second], id: null, isGone: false },
  { stores: [first], id: '3', isGone: false },
])('store $id among $stores.length is gone: $isGone', ({ stores, id, isGone }) => {
  expect(isStoreGone({ stores, currentStoreId: id })).toBe(isGone);
});
